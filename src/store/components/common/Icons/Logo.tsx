import type { ColorValue } from 'react-native';

import { Path } from '@/device/svg';

import { scaled } from './drawing';

/** The store's sign: an arch like an n, with a leaf in its door. */
export const Logo = scaled(({ color }) => <Sign color={color} />, { viewBox: '0 0 48 48' });

/** The shapes of the store's sign, 48 by 48, for drawings that hold it. */
export const Sign = ({
  color = '#fff',
  leaf = '#FFD54A',
}: {
  color?: ColorValue;
  leaf?: ColorValue;
}) => (
  <>
    <Path
      d="M11 39V23a13 13 0 0 1 26 0v16"
      fill="none"
      stroke={color}
      strokeWidth={8}
      strokeLinecap="round"
    />
    <Path d="M20 37c0-5 3-8 8-8 0 5-3 8-8 8Z" fill={leaf} stroke="none" />
  </>
);
