import { Path } from '@/device/svg';

import { drawn } from './drawing';
import { chevron } from './glyphs';

/** The arrow of selectors that fold out. Its callers draw it small, by a view box. */
export const ArrowDownCategory = drawn(
  { width: 24, height: 24, stroke: '#005CA9' },
  ({ color = '#005CA9' }) => (
    <Path d={chevron} transform="translate(3.95 8) scale(1.15)" fill={color} strokeWidth={0.8} />
  ),
);
