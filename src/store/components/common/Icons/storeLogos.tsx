import { Circle, G } from '@/device/svg';

import { Line, scaled } from './drawing';
import { Sign } from './Logo';

/** The names of the two stores, written with one line like the sign's arch: small letters are 12 units high. */
const Letters = ({ d }: { d: string }) => <Line d={d} stroke="#fff" strokeWidth={3.4} />;

export const NorvantaLogo = scaled(
  () => (
    <>
      <G transform="translate(-3.5 -2) scale(.62)">
        <Sign />
      </G>
      <G transform="translate(30 9.6)">
        <Letters d="M0 12V0M0 5a5 5 0 0 1 10 0v7M15.4 6a6 6 0 1 0 12 0a6 6 0 1 0-12 0M32.8 12V0M32.8 5.5a5.5 5.5 0 0 1 5-5.4M42.6 0l5.5 12L53.6 0M57 6a6 6 0 1 0 12 0a6 6 0 1 0-12 0M69 0v12M74.4 12V0M74.4 5a5 5 0 0 1 10 0v7M92.6-4.6V8a4 4 0 0 0 4 4M89.6 0h7M100.6 6a6 6 0 1 0 12 0a6 6 0 1 0-12 0M112.6 0v12" />
      </G>
    </>
  ),
  { width: 145, height: 25 },
);

export const VrumoLogo = scaled(
  () => (
    <G transform="translate(5 2) skewX(-10)">
      <Letters d="M0 0l5.5 12L11 0M16.2 12V0M16.2 5.5a5.5 5.5 0 0 1 5-5.4M26.4 0v7a5 5 0 0 0 10 0V0M36.4 0v12M41.8 12V0M41.8 4.5a4.5 4.5 0 0 1 9 0V12M50.8 4.5a4.5 4.5 0 0 1 9 0V12M65.2 6a6 6 0 1 0 12 0a6 6 0 1 0-12 0" />
      <Circle cx={71.2} cy={6} r={1.8} fill="#FFD54A" stroke="none" />
    </G>
  ),
  { width: 85, height: 16 },
);

/** The express store's first letter on its way, where the whole name has no room. */
export const VrumoSign = scaled(({ color = '#fff' }) => (
  <Line d="M11 5.5 14 18.5 22 5.5M2.5 9h4.5M1.5 15h6.5" stroke={color} strokeWidth={3} />
));
