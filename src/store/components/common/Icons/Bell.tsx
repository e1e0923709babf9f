/*
 * Draws a bell on the 24 grid, white by default.
 */
import { Line, scaled } from './drawing';

export const Bell = scaled(({ color = '#fff' }) => (
  <Line
    d="M6.5 16.5V11a5.5 5.5 0 0 1 11 0v5.5l1.75 1.75H4.75ZM12 3.5v2M10.25 20.75h3.5"
    stroke={color}
  />
));
