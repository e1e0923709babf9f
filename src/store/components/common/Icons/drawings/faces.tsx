/*
 * Draws five rating faces, each in a coloured and a grey form. A step holds the measurements and
 * features, and face turns it into an icon by laying a disc first and the features over it.
 */
import { Ellipse, Path } from '@/device/svg';

import { drawn, Line } from '../drawing';

const grey = '#e7e7e7';
/**
 * Two closed ellipses, 4.8 wide and 6.8 high, with their middles at (17, 20.4) and (32, 20.4).
 */
const openEyes =
  'M17 17a2.4 3.4 0 1 1 0 6.8 2.4 3.4 0 0 1 0-6.8ZM32 17a2.4 3.4 0 1 1 0 6.8 2.4 3.4 0 0 1 0-6.8Z';

/**
 * The open mouth is used twice by the very good face: filled as an area, and again at the end of
 * its lines for a thick outline.
 */
const laugh = 'M15.25 28.25h18.5c0 5.25-3.75 8.5-9.25 8.5s-9.25-3.25-9.25-8.5Z';

/** Five steps from very bad to very good: the size of each, and what is filled and what is drawn of its features. */
const steps = {
  veryBad: {
    width: 49,
    height: 49.187,
    filled: openEyes,
    lines: 'M12.5 11.5l6 2.75M36.5 11.5l-6 2.75M16.5 35.5c1.5-3.9 4.4-6 8-6s6.5 2.1 8 6',
  },
  bad: {
    width: 48.826,
    height: 48.667,
    filled: openEyes,
    lines: 'M17.5 33.5c1.7-2.1 4.1-3.25 7-3.25s5.3 1.15 7 3.25',
  },
  neutral: { width: 49.479, height: 48.754, filled: openEyes, lines: 'M17 32h15' },
  good: {
    width: 49,
    height: 49,
    filled: openEyes,
    lines: 'M16.5 29.5c1.5 3.6 4.4 5.5 8 5.5s6.5-1.9 8-5.5',
  },
  veryGood: {
    width: 48.875,
    height: 49.471,
    filled: laugh,
    lines: `M13 21c.9-2.6 2.2-3.8 4-3.8s3.1 1.2 4 3.8M28 21c.9-2.6 2.2-3.8 4-3.8s3.1 1.2 4 3.8${laugh}`,
  },
};

/**
 * The disc fills the whole box, so its radii are half the width and height: 49 by 49.187 gives
 * 24.5 and 24.5935. The filled features inherit the fill of the svg and the lines take the same
 * fill as their stroke, so a caller's fill recolours the features and leaves the disc alone.
 */
const face = ({ width, height, filled, lines }: (typeof steps)[keyof typeof steps], disc: string) =>
  drawn({ width, height, fill: '#000' }, ({ fill = '#000' }) => (
    <>
      <Ellipse
        cx={width / 2}
        cy={height / 2}
        rx={width / 2}
        ry={height / 2}
        fill={disc}
        stroke="none"
      />
      <Path d={filled} stroke="none" />
      <Line d={lines} stroke={fill} strokeWidth={2.5} />
    </>
  ));

export const faces = {
  VeryBadIcon: face(steps.veryBad, '#f33a0d'),
  VeryBadBwIcon: face(steps.veryBad, grey),
  BadIcon: face(steps.bad, '#fe7800'),
  BadBwIcon: face(steps.bad, grey),
  NeutralIcon: face(steps.neutral, '#ffcf14'),
  NeutralBwIcon: face(steps.neutral, grey),
  GoodIcon: face(steps.good, '#85cd00'),
  GoodBwIcon: face(steps.good, grey),
  VeryGoodIcon: face(steps.veryGood, '#0fbc02'),
  VeryGoodBwIcon: face(steps.veryGood, grey),
};
