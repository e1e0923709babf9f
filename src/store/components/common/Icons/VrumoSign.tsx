import { Path } from '@/device/svg';

import { scaled } from './drawing';

/** The express store's sign: the main store's, turned over and on its way. */
export const VrumoSign = scaled(
  ({ color = '#fff' }) => (
    <>
      <Path
        d="M17 10l10 27 13-27M4 17h8M3 27h12"
        fill="none"
        stroke={color}
        strokeWidth={7}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path d="M23 13c0-5 3-8 8-8 0 5-3 8-8 8Z" fill="#FFD54A" stroke="none" />
    </>
  ),
  { viewBox: '0 0 48 48' },
);
