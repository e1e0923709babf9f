import { Asset } from 'expo-asset';

import { fontFiles } from './fontFiles';

const fonts = document.fonts as unknown as Set<FontFace>;
const pause = 5000;

/** A browser fetches a declared font once a text is drawn with it: not all weights, and no screen waits. */
function declare(name: string, url: string) {
  const face = new FontFace(name, `url("${url}")`);
  fonts.add(face);
  // One that didn't arrive would never be asked for again.
  face.loaded.catch(() => {
    setTimeout(() => {
      fonts.delete(face);
      declare(name, url);
    }, pause);
  });
}

for (const [name, file] of Object.entries(fontFiles)) declare(name, Asset.fromModule(file).uri);

export const useAppFonts = (): boolean => true;
