/*
 * Draws bags, carts and bins from shared glyph paths, at a size and in a colour that suit each
 * use.
 */
import { Path } from '@/device/svg';

import { drawn, Glyph } from '../drawing';
import { bag, cart, trash } from '../glyphs';

/**
 * Delete alone sets a viewBox, so it grows with its width and height. Its stroke falls back to the
 * colour, which must therefore be destructured first, and a stroke width of 0 hides the outline
 * until a caller asks for one.
 */
export const cartThings = {
  AlternativeBagIcon: drawn({ width: 30, height: 30, stroke: '#424242' }, () => (
    <Glyph d={bag} size={30} thickness={2} />
  )),
  BagIcon: drawn({ width: 24, height: 24 }, ({ color = '#200E32' }) => (
    <Glyph d={bag} size={24} stroke={color} />
  )),
  CartIcon: drawn({ width: 25, height: 25 }, ({ color = '#757575' }) => (
    <Glyph d={cart} size={25} stroke={color} />
  )),
  Delete: drawn(
    { width: 14.414, height: 16.2, viewBox: '0 0 14.414 16.2' },
    ({ color = '#808080', stroke = color, strokeWidth = 0 }) => (
      <Path d={trash} fill={color} stroke={stroke} strokeWidth={strokeWidth} />
    ),
  ),
  DisabledCartIcon: drawn({ width: 16, height: 16, stroke: '#b8b8b8' }, () => (
    <Glyph d={cart} size={16} thickness={1.4} />
  )),
  TrashIcon: drawn({ width: 18, height: 20, stroke: 'gray' }, ({ color = '#7E7E7E' }) => (
    <Path d={trash} transform="translate(1.25 1.25) scale(1.075)" fill={color} strokeWidth={0.2} />
  )),
};
