import { readFile } from 'node:fs/promises';

import type { Routes } from '../http/types';

const weights = [500, 700, 800];

/** The app's typeface, for pages that stand inside it. */
export const typeface = weights
  .map(
    (weight) =>
      `@font-face { font-family: Montserrat; font-weight: ${weight}; src: url("/_fonts/${weight}.woff2"); }`,
  )
  .join('\n');

const sendFont = (weight: number) => async () => ({
  headers: { 'Content-Type': 'font/woff2', 'Cache-Control': 'max-age=86400' },
  body: await readFile(
    require.resolve(`@fontsource/montserrat/files/montserrat-latin-${weight}-normal.woff2`),
  ),
});

export const typefaceRoutes: Routes = Object.fromEntries(
  weights.map((weight) => [`GET /_fonts/${weight}.woff2`, sendFont(weight)]),
);
