import { Asset } from 'expo-asset';

import { fontFiles } from './fontFiles';

const fonts = document.fonts as unknown as Set<FontFace>;
const pause = 5000;

/** What the system has anyway, about as wide: nobody waits for words, and few lines break anew when the font comes. */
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
  // One that didn't arrive would never be asked for again.
  face.loaded.catch(() => {
    setTimeout(() => {
      fonts.delete(face);
      declare(name, url);
    }, pause);
  });
}

for (const [name, file] of Object.entries(fontFiles)) {
  // Of two with one name the later is drawn, once it is there.
  declareStandIn(name);
  declare(name, Asset.fromModule(file).uri);
}

export const useAppFonts = (): boolean => true;
