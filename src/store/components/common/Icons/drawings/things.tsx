/*
 * Draws everyday objects such as a heart, an eye, a lock and an envelope. Most have a fixed stroke
 * colour set around their shapes, while Heart, ListIcon and Offers take the caller's colour. Heart
 * and BrokenHeartIcon share one path.
 */
import { Path } from '@/device/svg';
import type { IconProps } from '@/framework/documents';

import { drawn, Glyph, Line } from '../drawing';

/**
 * Symmetrical about x = 11, from the tip at the bottom up the left side and back down the right.
 * It spans 1.25 to 20.75, which fits a box 22 wide without a transform.
 */
const heart =
  'M11 18.75C4.6 14.7 1.25 10.9 1.25 6.9A5.4 5.4 0 0 1 11 3.65a5.4 5.4 0 0 1 9.75 3.25c0 4-3.35 7.8-9.75 11.85Z';

const ink = '#1D2734';

/**
 * Has no fallback colour, so the outline stays unseen until a caller gives one. The very short
 * last stroke is the hole of the tag.
 */
const Tag = drawn({ width: 24, height: 24 }, ({ color }) => (
  <Line
    d="M13.1 3.75h5.9a1.25 1.25 0 0 1 1.25 1.25v5.9a1.75 1.75 0 0 1-.5 1.25l-7.6 7.6a1.75 1.75 0 0 1-2.5 0l-5.4-5.4a1.75 1.75 0 0 1 0-2.5l7.6-7.6a1.75 1.75 0 0 1 1.25-.5ZM16 8v.01"
    stroke={color}
  />
));

/**
 * In BrokenHeartIcon the scale of 1.5 turns the stroke of 1.33 into about 2, the width of the
 * crack, and the shift puts the heart's middle at 11 * 1.5 + 3.5 = 20, half of 40. Eye and
 * EyeCancelled share their outline, so a change to one needs the same in the other; the second has
 * a slash in place of the pupil. Their colour ends in CC, an opacity of 80 percent.
 */
export const things = {
  BrokenHeartIcon: drawn({ width: 40, height: 40, stroke: '#000' }, () => (
    <>
      <Line d={heart} transform="translate(3.5 4.5) scale(1.5)" strokeWidth={1.33} />
      <Line d="M20 10l-4 6 7 4.5-4 6" strokeWidth={2} />
    </>
  )),
  EmailIcon: drawn({ width: 20, height: 20, stroke: ink }, () => (
    <Glyph
      d="M5 5h14a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2ZM3.75 7.25 12 13l8.25-5.75"
      size={20}
    />
  )),
  Eye: drawn({ width: 22, height: 15, stroke: '#FFFFFFCC' }, () => (
    <Line d="M1.5 7.5C3.5 3.7 6.9 1.5 11 1.5s7.5 2.2 9.5 6c-2 3.8-5.4 6-9.5 6s-7.5-2.2-9.5-6ZM11 10.4a2.9 2.9 0 1 0 0-5.8 2.9 2.9 0 0 0 0 5.8Z" />
  )),
  EyeCancelled: drawn({ width: 22, height: 15, stroke: '#FFFFFFCC' }, () => (
    <Line d="M1.5 7.5C3.5 3.7 6.9 1.5 11 1.5s7.5 2.2 9.5 6c-2 3.8-5.4 6-9.5 6s-7.5-2.2-9.5-6ZM4 14 18 1" />
  )),
  Flag: drawn({ width: 32, height: 32, stroke: '#EC1D30' }, () => (
    <Line d="M26.35 20.29A5 5 0 0 1 20.29 26.35 5 5 0 0 1 11.71 26.35 5 5 0 0 1 5.65 20.29 5 5 0 0 1 5.65 11.71 5 5 0 0 1 11.71 5.65 5 5 0 0 1 20.29 5.65 5 5 0 0 1 26.35 11.71 5 5 0 0 1 26.35 20.29ZM12.75 19.25l6.5-6.5M12.75 13v.01M19.25 19v.01" />
  )),
  Heart: drawn({ width: 22, height: 20 }, ({ color }) => <Path d={heart} fill={color} />),
  ListIcon: drawn({ width: 25, height: 25 }, ({ color = '#939393' }) => (
    <Glyph
      d="M9.25 6.5h10.75M9.25 12h10.75M9.25 17.5h10.75M4.85 6.5a.35.35 0 1 1-.7 0 .35.35 0 0 1 .7 0ZM4.5 6.5h.01M4.85 12a.35.35 0 1 1-.7 0 .35.35 0 0 1 .7 0ZM4.5 12h.01M4.85 17.5a.35.35 0 1 1-.7 0 .35.35 0 0 1 .7 0ZM4.5 17.5h.01"
      size={25}
      stroke={color}
    />
  )),
  LockIcon: drawn({ width: 20, height: 18, stroke: ink }, () => (
    <Line d="M5.5 7.75h9a1.75 1.75 0 0 1 1.75 1.75v5.75a1.75 1.75 0 0 1-1.75 1.75h-9a1.75 1.75 0 0 1-1.75-1.75V9.5A1.75 1.75 0 0 1 5.5 7.75ZM6.5 7.5V4.5a3.5 3.5 0 0 1 7 0v3M10 11.5v1.75" />
  )),
  /** Reads nothing but its colour. */
  Offers: ({ color }: IconProps) => <Tag color={color} />,
  ShareIcon: drawn({ width: 20, height: 20, stroke: '#000' }, () => (
    <Glyph
      d="M17.5 8a2.75 2.75 0 1 0 0-5.5 2.75 2.75 0 0 0 0 5.5ZM6 14.75a2.75 2.75 0 1 0 0-5.5 2.75 2.75 0 0 0 0 5.5ZM17.5 21.5a2.75 2.75 0 1 0 0-5.5 2.75 2.75 0 0 0 0 5.5ZM8.5 10.6l6.5-3.9M8.5 13.4l6.5 3.9"
      size={20}
    />
  )),
};
