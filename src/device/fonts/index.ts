import { useFonts } from 'expo-font';

import { fontFiles } from './fontFiles';

/** True once the app's fonts can be drawn with, or have failed to load. */
export function useAppFonts(): boolean {
  const [loaded, error] = useFonts(fontFiles);
  return loaded || error !== null;
}
