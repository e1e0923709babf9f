import { Path } from 'react-native-svg';

import { scaled } from '@/store/components/common/Icons/drawing';

/** A pencil on a sheet of paper. */
export const EditAddress = scaled(
  ({ color = '#000000', stroke = color, strokeWidth = 0 }) => (
    <Path d={outline} fill={color} fillRule="evenodd" stroke={stroke} strokeWidth={strokeWidth} />
  ),
  { width: 32, height: 32 },
);

const paper =
  'M17.5 6H8a3 3 0 0 0-3 3v15a3 3 0 0 0 3 3h15a3 3 0 0 0 3-3v-9.500l-2 2V24a1 1 0 0 1-1 1H8a1 1 0 0 1-1-1V9a1 1 0 0 1 1-1h7.500Z';
const pencil =
  'M12 20v-4.250L22.900 4.850a2 2 0 0 1 2.850 0l1.400 1.400a2 2 0 0 1 0 2.850L16.250 20ZM14 18h1.400l7.600-7.600-1.400-1.400L14 16.600ZM23 7.600l1.400 1.400 1.350-1.350-1.400-1.400Z';
const outline = paper + pencil;
