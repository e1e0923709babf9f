import { Dimensions, useWindowDimensions } from 'react-native';

/** On a wide window the app is a phone column in its middle; public/index.html draws it as wide. */
const columnWidth = 480;

const inColumn = <Size extends { width: number }>(size: Size): Size => ({
  ...size,
  width: Math.min(size.width, columnWidth),
});

export const windowSize = () => inColumn(Dimensions.get('window'));
export const useWindowSize = () => inColumn(useWindowDimensions());
