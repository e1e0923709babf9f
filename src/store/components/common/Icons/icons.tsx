import type { ComponentType } from 'react';
import Svg, { Path } from 'react-native-svg';

import type { IconProps } from '@/framework/documents';

/** A line drawing on the 24 grid. */
const drawn = (path: string): ComponentType<IconProps> =>
  function Icon({ width = 24, height = 24, color, fill }) {
    return (
      <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
        <Path
          d={path}
          stroke={fill ?? color ?? '#1D1D1B'}
          strokeWidth={1.75}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    );
  };

/** The icons that documents can name. */
export const icons: Record<string, ComponentType<IconProps>> = {
  HomeIcon: drawn('M4 10.5 12 4l8 6.5V19a1 1 0 0 1-1 1h-4.5v-5.5h-5V20H5a1 1 0 0 1-1-1v-8.5Z'),
  CategoriesIcon: drawn(
    'M4.5 4.5h5.5v5.5H4.5zM14 4.5h5.5v5.5H14zM4.5 14h5.5v5.5H4.5zM14 14h5.5v5.5H14z',
  ),
  AccountIcon: drawn(
    'M12 12a4 4 0 1 0 0-8 4 4 0 0 0 0 8ZM4.5 20c.8-3.4 3.8-5 7.5-5s6.700 1.600 7.500 5',
  ),
  ExitIcon: drawn('M6 6l12 12M18 6 6 18'),
};
