import { Dimensions } from 'react-native';

export const windowSize = () => Dimensions.get('window');
