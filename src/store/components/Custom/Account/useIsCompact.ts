import { PixelRatio, useWindowDimensions } from 'react-native';

/** Whether the account's lines must do with less height. */
export const useIsCompact = (): boolean =>
  useWindowDimensions().height <= 650 || PixelRatio.get() >= 4;
