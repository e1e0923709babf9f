import { Asset } from 'expo-asset';

import { fontFiles } from './fontFiles';

// A browser fetches a declared font once a text is drawn with it: not all weights, and no screen waits.
for (const [name, file] of Object.entries(fontFiles)) {
  const face = new FontFace(name, `url("${Asset.fromModule(file).uri}")`);
  (document.fonts as unknown as Set<FontFace>).add(face);
}

export const useAppFonts = (): boolean => true;
