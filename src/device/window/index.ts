import { Dimensions } from 'react-native';

export const windowSize = () => Dimensions.get('window');
export { useWindowDimensions as useWindowSize } from 'react-native';
