import { Rect, G } from 'react-native-svg';

export const brand = {};
