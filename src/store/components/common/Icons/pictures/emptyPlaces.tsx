import { Circle, G, Path, Rect } from 'react-native-svg';

import { Line } from '../drawing';
import { inked } from './inked';

export const emptyPlaces = {};
