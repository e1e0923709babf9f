/*
 * Draws arrows and chevrons, most of the chevrons from one shared path that is scaled, moved and
 * turned by a transform. The down and right ones come from two small factories, so that the
 * enabled and disabled forms differ only in colour.
 */
import { Path } from '@/device/svg';

import { drawn, Glyph } from '../drawing';
import { chevron } from '../glyphs';

const blue = '#005ca9';
const grey = '#a7a7a7';

/**
 * The path is filled, and a thin stroke in the same colour thickens it a little. The stroke is
 * scaled too: 0.4 becomes 0.34.
 */
const down = (colour: string) =>
  drawn({ width: 14.5, height: 8.136, stroke: colour }, () => (
    <Path
      d={chevron}
      transform="translate(1.1 0.975) scale(0.85)"
      fill={colour}
      strokeWidth={0.4}
    />
  ));

/**
 * Transforms apply from right to left: the point (10, 0) scales to (8.5, 0), turns to (0, -8.5)
 * and moves to (0.975, 4.5). Without the shift by 13 the turned chevron would lie above the box.
 */
const right = (colour: string) =>
  drawn({ width: 8.136, height: 14.5, stroke: colour }, () => (
    <Path
      d={chevron}
      transform="translate(0.975 13) rotate(-90) scale(0.85)"
      fill={colour}
      strokeWidth={0.4}
    />
  ));

/**
 * ChevronUpProfile fills with currentColor, which resolves to the inherited color, so its
 * definition has to set color beside stroke.
 */
export const arrows = {
  ArrowDown: drawn({ width: 11, height: 8 }, ({ color = '#fff' }) => (
    <Path d={chevron} transform="translate(1.3 1.9) scale(0.6)" fill={color} stroke={color} />
  )),
  ArrowSendIcon: drawn({ width: 24, height: 24 }, ({ color = blue }) => (
    <Path
      d="M4.3 4.05a1 1 0 0 1 1.4-1.15l15.6 8.2a1 1 0 0 1 0 1.8L5.7 21.1a1 1 0 0 1-1.4-1.15L6.3 13.25 13.5 12 6.3 10.75Z"
      fill={color}
    />
  )),
  ChevronDownProfile: down(blue),
  ChevronDownProfileDisabled: down(grey),
  ChevronRightProfile: right(blue),
  ChevronRightProfileDisabled: right(grey),
  ChevronUpProfile: drawn({ width: 14, height: 14, color: '#005CA9', stroke: '#005CA9' }, () => (
    <Path
      d={chevron}
      transform="translate(13 9.8) rotate(180) scale(0.857)"
      fill="currentColor"
      strokeWidth={0.4}
    />
  )),
  IconArrowRightWhite: drawn({ width: 19, height: 18, stroke: '#fff' }, () => (
    <Glyph d="M4 12h16M13.5 5.5 20 12l-6.5 6.5" size={18} x={0.5} />
  )),
  RefreshIcon: drawn({ width: 18, height: 20, stroke: '#1A1919' }, () => (
    <Glyph d="M19.25 14.25a7.5 7.5 0 1 1-1.9-7.55L19.75 9M19.75 4.25V9H15" size={20} x={-1} />
  )),
};
