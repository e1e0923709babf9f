import { Dimensions } from 'react-native';

/** On a wide window the app is a phone column in its middle; public/index.html draws it as wide. */
const columnWidth = 480;

export function windowSize() {
  const size = Dimensions.get('window');
  return { ...size, width: Math.min(size.width, columnWidth) };
}
