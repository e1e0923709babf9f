/*
 * Draws the pictures of the address screens as vectors, each turned into a component by `scaled`.
 * The two larger ones share the backdrop of `scene` and the outline `pin`; the two icons take
 * their colour from their props.
 */
import type { ReactNode } from 'react';

import { Circle, Ellipse, Path } from '@/device/svg';
import { Line, scaled } from '@/store/components/common/Icons/drawing';
import { colours } from '@/theme/looks';

/**
 * Later shapes cover earlier ones, so `things` come last. The shadow begins at y 98, just below
 * the tip of the pin at 96.
 */
const scene = (things: ReactNode) =>
  scaled(
    () => (
      <>
        <Circle cx={60} cy={60} r={56} fill="#EAF2F9" />
        <Ellipse cx={60} cy={101} rx={30} ry={3} fill="#BFD7EA" />
        {things}
      </>
    ),
    { width: 120, height: 120 },
  );

/**
 * Has to stand above the pictures that use it, because their elements are built as soon as the
 * module loads.
 */
const pin = 'M60 96c18-17 27-31 27-44a27 27 0 0 0-54 0c0 13 9 27 27 44Z';

/** Stands where no address is known yet. */
export const LocationPicture = scene(
  <>
    <Line d={pin} fill="#fff" stroke={colours.choice} strokeWidth={3} />
    <Line
      d="M48 52.500L60 42l12 10.500V64H48Z"
      fill="#FFD54A"
      stroke={colours.choice}
      strokeWidth={3}
    />
  </>,
);

/** A place that orders don't reach. */
export const NoCoveragePicture = scene(
  <>
    <Line d={pin} fill="#fff" stroke={colours.choice} strokeWidth={3} />
    <Line d="M51 43l18 18M69 43L51 61" stroke={colours.action} strokeWidth={4.5} />
  </>,
);

/** A pin with a plus. */
export const AddAddressPicture = scaled(({ color = '#fff' }) => (
  <Line
    d="M12 21.250c4.750-4.400 7.250-8 7.250-11.300a7.250 7.250 0 0 0-14.500 0c0 3.300 2.500 6.900 7.250 11.300ZM12 7v6M9 10h6"
    stroke={color}
    strokeWidth={2}
  />
));

/** A pencil on a sheet of paper. */
export const EditAddress = scaled(
  ({ color = '#000000', stroke = color, strokeWidth = 0 }) => (
    <Path
      d={paper + pencil}
      fill={color}
      fillRule="evenodd"
      stroke={stroke}
      strokeWidth={strokeWidth}
    />
  ),
  { width: 32, height: 32 },
);

/**
 * Read only inside the drawing function of `EditAddress`, so it may stand below it.
 */
const paper =
  'M17.5 6H8a3 3 0 0 0-3 3v15a3 3 0 0 0 3 3h15a3 3 0 0 0 3-3v-9.500l-2 2V24a1 1 0 0 1-1 1H8a1 1 0 0 1-1-1V9a1 1 0 0 1 1-1h7.500Z';
/**
 * With the `evenodd` fill the two inner outlines become holes in the pencil.
 */
const pencil =
  'M12 20v-4.250L22.900 4.850a2 2 0 0 1 2.850 0l1.400 1.400a2 2 0 0 1 0 2.850L16.250 20ZM14 18h1.400l7.600-7.600-1.400-1.400L14 16.600ZM23 7.600l1.400 1.400 1.350-1.350-1.400-1.400Z';
