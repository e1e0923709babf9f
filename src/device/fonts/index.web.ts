import { Asset } from 'expo-asset';

import { fontFiles } from './fontFiles';

const fonts = document.fonts as unknown as Set<FontFace>;
const pause = 5000;

/** Draws with a system font of about the same width until the font has loaded, so that few lines break anew then. */
function declareStandIn(name: string) {
  const weight = /Bold|Black/.test(name) ? ' Bold' : '';
  const files = ['Roboto', 'Arial', 'Helvetica Neue', 'Liberation Sans', 'DejaVu Sans']
    .flatMap((family) => [family + weight, family])
    .map((file) => `local("${file}")`);
  fonts.add(new FontFace(name, files.join(), { sizeAdjust: '112%' } as FontFaceDescriptors));
}

/** A browser fetches a declared font once a text is drawn with it: not all weights, and no screen waits. */
function declare(name: string, url: string) {
  const face = new FontFace(name, `url("${url}")`, { display: 'swap' });
  fonts.add(face);
  // A browser never asks again for a font that has failed to load.
  face.loaded.catch(() => {
    setTimeout(() => {
      fonts.delete(face);
      declare(name, url);
    }, pause);
  });
}

for (const [name, file] of Object.entries(fontFiles)) {
  // Of two fonts with one name a browser draws the later one, once it has loaded.
  declareStandIn(name);
  declare(name, Asset.fromModule(file).uri);
}

export const useAppFonts = (): boolean => true;
