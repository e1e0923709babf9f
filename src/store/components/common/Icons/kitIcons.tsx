import { Line, scaled } from './drawing';

const glyph = (path: string) =>
  scaled(({ stroke = '#1D1D1B', strokeWidth = 2 }) => (
    <Line d={path} stroke={stroke} strokeWidth={strokeWidth} />
  ));

/** The icons of the smallest controls. Documents reach them too, before the other icons. */
export const Icons = {
  ArrowDown: glyph('M6 9.5l6 6 6-6'),
  ArrowRightSecondVariant: glyph('M9.5 6l6 6-6 6'),
  Check: glyph('M5.5 12.5l4.5 4.5 8.5-9.5'),
  Cross: glyph('M6 6l12 12M18 6 6 18'),
  Minus: glyph('M5 12h14'),
  Plus: glyph('M5 12h14M12 5v14'),
};
