/*
 * Turns path strings into icon components that share one grid, line width and line style. The
 * viewBox is fixed, so a drawing scales with the size it is given: at 48 by 48 its line is 3.5
 * wide.
 */
import type { ComponentType } from 'react';
import Svg, { Path } from 'react-native-svg';

import type { IconProps } from '@/framework/documents';

/** A line drawing on the 24 grid. */
const drawn = (path: string): ComponentType<IconProps> =>
  function Icon({ width = 24, height = 24, color, fill }) {
    // A caller's fill colours the line and wins over color, while the area stays empty. Only null
    // and undefined fall through to the next choice, and the dark default comes last.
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
export const icons = {
  HomeIcon: drawn('M4 10.5 12 4l8 6.5V19a1 1 0 0 1-1 1h-4.5v-5.5h-5V20H5a1 1 0 0 1-1-1v-8.5Z'),
  CategoriesIcon: drawn(
    'M4.5 4.5h5.5v5.5H4.5zM14 4.5h5.5v5.5H14zM4.5 14h5.5v5.5H4.5zM14 14h5.5v5.5H14z',
  ),
  AccountIcon: drawn('M12 12a4 4 0 1 0 0-8 4 4 0 0 0 0 8ZM4.5 20c.8-3.4 3.8-5 7.5-5s6.7 1.6 7.5 5'),
  OrdersIcon: drawn(
    'M5.5 4h13v16l-2.2-1.500L14.2 20 12 18.5 9.8 20l-2.1-1.500L5.5 20V4ZM9 8.500h6M9 12.500h6',
  ),
  ListIcon: drawn(
    'M9 6.500h10.500M9 12h10.500M9 17.500h10.500M4.5 6.500h.1M4.5 12h.1M4.5 17.500h.1',
  ),
  BackIcon: drawn('M19.5 12h-15M10.5 5.5 4 12l6.5 6.5'),
  ExitIcon: drawn('M6 6l12 12M18 6 6 18'),
} satisfies Record<string, ComponentType<IconProps>>;
