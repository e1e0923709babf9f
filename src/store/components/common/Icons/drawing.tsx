import type { ComponentType, ReactNode } from 'react';

import { Path, type PathProps, Svg } from '@/device/svg';
import type { IconProps } from '@/framework/documents';

/**
 * An icon drawn from shapes that lie in points of its own size. Whatever its caller passes takes the place of
 * the root's attributes; without a `viewBox` another size shows more or less of the drawing, not a larger one.
 * Screen readers pass over it: what it means, the control around it says.
 */
export const drawn = (root: IconProps, shapes: (props: IconProps) => ReactNode) =>
  function Icon(props: IconProps) {
    return (
      <Svg aria-hidden fill="none" {...root} {...given(props)}>
        {shapes(props)}
      </Svg>
    );
  } as ComponentType<IconProps>;

/** Leaves out undefined props, which would wipe out the icon's own colour or size. */
const given = (props: IconProps): IconProps =>
  Object.fromEntries(Object.entries(props).filter(([, value]) => value !== undefined));

/** An icon on the 24 grid that grows and shrinks with its size. */
export const scaled = (
  shapes: (props: IconProps) => ReactNode,
  { width = 24, height = 24, viewBox = `0 0 ${width} ${height}` }: IconProps = {},
) => drawn({ width, height, viewBox }, shapes);

/** The line that the icons of this family are drawn with. */
export const Line = (props: PathProps) => (
  <Path fill="none" strokeWidth={1.75} strokeLinecap="round" strokeLinejoin="round" {...props} />
);

interface GlyphProps extends Omit<PathProps, 'x' | 'y' | 'transform'> {
  /** Points that the 24 units of the grid take. */
  size: number;
  x?: number;
  y?: number;
  thickness?: number;
}

/** A line drawing of the 24 grid, set into an icon at another size with a line as thick as everywhere. */
export const Glyph = ({ size, x = 0, y = 0, thickness = 1.75, ...line }: GlyphProps) => (
  <Line
    transform={`translate(${x} ${y}) scale(${size / 24})`}
    strokeWidth={(thickness * 24) / size}
    {...line}
  />
);
