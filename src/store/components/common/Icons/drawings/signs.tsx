/*
 * Draws small signs for controls, toasts and messages. The two toast icons share a badge of two
 * nested squares and add only their colours and their sign; the rest are single drawings, some
 * stroked and some filled.
 */
import type { ReactNode } from 'react';

import { Circle, G, Path, Rect } from '@/device/svg';

import { drawn, Glyph, Line } from '../drawing';
import { cross, trash } from '../glyphs';

/** The mark that a toast begins with. */
const toastBadge = (colour: string, rim: string, sign: ReactNode) => (
  <>
    <Rect x={0.5} y={0.5} width={42} height={42} rx={10} fill={rim} stroke="none" />
    <Rect x={2.5} y={2.5} width={38} height={38} rx={8} fill={colour} stroke="none" />
    {sign}
  </>
);

/**
 * Leaves half a unit around the rim: the outer square runs from 0.5 to 42.5 and the inner one from
 * 2.5 to 40.5, so the rim shows 2 wide and the middle is at 21.5.
 */
const toastSize = { width: 43, height: 43 };

/**
 * Both strokes of the plus run from 13 to 30 and so cross at 21.5, the middle of the badge.
 */
const AddBadge = drawn(toastSize, () =>
  toastBadge(
    '#6eb717',
    'rgba(110,183,23,0.1)',
    <Line d="M21.5 13v17M13 21.5h17" stroke="#fff" strokeWidth={2.75} />,
  ),
);

/**
 * An area to be filled, not a line to be stroked: 1.8 thick around y = 8, with round ends that
 * reach from 2.1 to 13.9.
 */
const bar = 'M3 7.1h10a.9.9 0 0 1 0 1.8H3a.9.9 0 0 1 0-1.8Z';
const plus =
  'M8 2.1a.9.9 0 0 1 .9.9v4.1H13a.9.9 0 0 1 0 1.8H8.9V13a.9.9 0 0 1-1.8 0V8.9H3a.9.9 0 0 1 0-1.8h4.1V3a.9.9 0 0 1 .9-.9Z';

/** Twice as large as it is drawn: halving it also halves the outline of its callers, which would make it a blot. */
const filledCross =
  'M1.8 3.4a1.13 1.13 0 0 1 1.6-1.6L11 9.4l7.6-7.6a1.13 1.13 0 0 1 1.6 1.6L12.6 11l7.6 7.6a1.13 1.13 0 0 1-1.6 1.6L11 12.6l-7.6 7.6a1.13 1.13 0 0 1-1.6-1.6L9.4 11Z';

/**
 * CloseIcon lays its outline first and its area over it, so stroke and fill can differ and the
 * area hides the inner half of the outline. Decrement and Increment have no fallback for fill:
 * without one the path inherits none and nothing shows.
 */
export const signs = {
  CloseIcon: drawn({ width: 11, height: 11, fill: '#bfbfbf', stroke: '#bfbfbf' }, () => (
    <G transform="scale(0.5)">
      <Path d={filledCross} fill="none" />
      <Path d={filledCross} stroke="none" />
    </G>
  )),
  CloseModal: drawn({ width: 18, height: 18, stroke: '#9E9E9E' }, () => (
    <Glyph d={cross} size={20} x={-1} y={-1} />
  )),
  Decrement: drawn({ width: 16, height: 16 }, ({ fill }) => <Path d={bar} fill={fill} />),
  ErrorIcon: drawn({ width: 35, height: 37 }, ({ fill = '#EC1D30' }) => (
    <>
      <Circle cx={18} cy={19} r={16} fill={fill} stroke="none" />
      <Line d="M18 11v9.5M18 26.5v.01" stroke="#fff" strokeWidth={3} />
    </>
  )),
  /** Takes no props: its toast always looks the same. */
  IconAdd: () => <AddBadge />,
  Increment: drawn({ width: 16, height: 16 }, ({ fill }) => <Path d={plus} fill={fill} />),
  InfoDeleteIcon: drawn(toastSize, () =>
    toastBadge(
      '#2c91e5',
      'rgba(44,145,229,0.1)',
      <Path d={trash} transform="translate(12.13 10.97) scale(1.3)" fill="#fff" stroke="none" />,
    ),
  ),
  Menu: drawn({ width: 24, height: 16, stroke: '#fff' }, () => (
    <Line d="M2 2h20M2 8h20M2 14h20" strokeWidth={2} />
  )),
  ToolTipCheckoutIcon: drawn({ width: 16, height: 16, stroke: '#3b82f6' }, () => (
    <>
      <Circle cx={8} cy={8} r={6.75} strokeWidth={1.5} />
      <Line d="M8 7.5V11M8 5v.01" strokeWidth={1.5} />
    </>
  )),
};
