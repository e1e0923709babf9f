/*
 * Draws the signs for gathered points, expiring points and benefits. The first two are white
 * unless the caller names a colour, and combine a stroked outline with small details that are both
 * filled and stroked in that same ink.
 */
import { Line } from '../drawing';
import { gift } from '../glyphs';
import { inked, lined } from './inked';

/** On the coloured cards of the points. */
const onCard = { width: 32, height: 32, viewBox: '0 0 24 24' };

/**
 * The 24 wide viewBox shown at 32 enlarges everything by a third, so the star's stroke of 0.75
 * comes out 1 wide.
 */
export const loyalty = {
  AccumulatedPoints: inked(
    (ink) => (
      <>
        <Line
          d="M9.25 20.75a6.5 6.5 0 1 0 0-13 6.5 6.5 0 0 0 0 13ZM10.5 4.4a6.5 6.5 0 1 1 8 9.7"
          stroke={ink}
        />
        <Line
          d="M9.25 11.25l.95 1.95 2.15.3-1.55 1.5.35 2.15-1.9-1-1.9 1 .35-2.15-1.55-1.5 2.15-.3Z"
          stroke={ink}
          fill={ink}
          strokeWidth={0.75}
        />
      </>
    ),
    '#fff',
    onCard,
  ),
  ExpiringPoints: inked(
    (ink) => (
      <>
        <Line
          d="M5.75 3.25h12.5M5.75 20.75h12.5M7.25 3.25v3c0 3 4.75 3.75 4.75 5.75s-4.75 2.75-4.75 5.75v3M16.75 3.25v3c0 3-4.75 3.75-4.75 5.75s4.75 2.75 4.75 5.75v3"
          stroke={ink}
        />
        <Line
          d="M9.75 18.25c.3-1.3 1.4-2 2.25-2.6.85.6 1.95 1.3 2.25 2.6ZM10.25 7h3.5"
          stroke={ink}
          fill={ink}
          strokeWidth={1.25}
        />
      </>
    ),
    '#fff',
    onCard,
  ),
  MyBenefitsQP: lined(gift, '#005CA9'),
};
