/*
 * Sets the store's sign on a rounded plate that takes the caller's colour, and passes the logo on
 * unchanged.
 */
import { G, Rect } from '@/device/svg';

import { Logo, Sign } from '../Logo';
import { inked } from './inked';

export const brand = {
  IconNorvanta: inked(
    (ink) => (
      <>
        <Rect width={48} height={48} rx={11} fill={ink} stroke="none" />
        <G transform="translate(6 5.5) scale(.75)">
          <Sign />
        </G>
      </>
    ),
    '#E30613',
    { width: 48, height: 48 },
  ),
  Logo,
};
