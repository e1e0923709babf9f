import { readFile } from 'node:fs/promises';

import type { Routes } from '../http/types';

const files = {
  500: require.resolve('@expo-google-fonts/montserrat/500Medium/Montserrat_500Medium.ttf'),
  700: require.resolve('@expo-google-fonts/montserrat/700Bold/Montserrat_700Bold.ttf'),
  800: require.resolve('@expo-google-fonts/montserrat/800ExtraBold/Montserrat_800ExtraBold.ttf'),
};

/** The app's typeface, for pages that stand inside it. */
export const typeface = Object.keys(files)
  .map(
    (weight) =>
      `@font-face { font-family: Montserrat; font-weight: ${weight}; src: url("/_fonts/${weight}.ttf"); }`,
  )
  .join('\n');

const sendFont = (file: string) => async () => ({
  headers: { 'Content-Type': 'font/ttf', 'Cache-Control': 'max-age=86400' },
  body: await readFile(file),
});

export const typefaceRoutes: Routes = Object.fromEntries(
  Object.entries(files).map(([weight, file]) => [`GET /_fonts/${weight}.ttf`, sendFont(file)]),
);
