/*
 * Makes the icons of the account area, each by giving drawn a size, mostly a stroke colour of its
 * own, and a function that returns the shapes. AccountIcon and ProfileIcon read the caller's
 * colour in that function; the others read no props there and rely on the stroke set around them
 * or on fixed fills. Enabled and disabled QR icons share one drawing and differ in colour alone.
 */
import { Circle, Path } from '@/device/svg';

import { drawn, Glyph } from '../drawing';
import { gift, person, qr } from '../glyphs';

const blue = '#005ca9';
const grey = '#a7a7a7';

/**
 * The glyph is larger than its box and shifted to stay centred: 23 wide from -1.5 reaches 21.5, so
 * its middle lies at 10, half of 20.
 */
const code = (colour: string) =>
  drawn({ width: 20, height: 20, stroke: colour }, () => (
    <Glyph d={qr} size={23} x={-1.5} y={-1.5} />
  ));

/**
 * ProfileIcon has no fallback colour, unlike AccountIcon, so without one its outline is not drawn.
 * The blue fill in TutorialIcon is written out because a stroke colour does not reach a fill.
 */
export const account = {
  AccountIcon: drawn({ width: 25, height: 25 }, ({ color = '#939393' }) => (
    <Glyph d={person} size={25} stroke={color} />
  )),
  LegalInfoIcon: drawn({ width: 15.242, height: 20, stroke: blue }, () => (
    <>
      <Path
        d="M2.6 1h6.9l4.75 4.75V17.4A1.6 1.6 0 0 1 12.65 19H2.6A1.6 1.6 0 0 1 1 17.4V2.6A1.6 1.6 0 0 1 2.6 1Z"
        fill="#fff"
        strokeWidth={1.5}
        strokeLinejoin="round"
      />
      <Path
        d="M9.25 1.25V4.75a1.25 1.25 0 0 0 1.25 1.25H14M4.25 10h6.7M4.25 13.25h6.7M4.25 6.75h1.75"
        strokeWidth={1.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>
  )),
  LogOutIcon: drawn({ width: 20, height: 20, stroke: blue }, () => (
    <Glyph
      d="M10 3.5H5.75A1.75 1.75 0 0 0 4 5.25v13.5a1.75 1.75 0 0 0 1.75 1.75H10M9.5 12H20.5M16.25 7.75 20.5 12l-4.25 4.25"
      size={20}
    />
  )),
  MyBenefitsQPDisabled: drawn({ width: 22.944, height: 22, stroke: grey }, () => (
    <Glyph d={gift} size={24} x={-0.528} y={-0.9} />
  )),
  MyProfileIcon: drawn({ width: 22, height: 22, stroke: blue }, () => (
    <Glyph
      d="M12 21.5a9.5 9.5 0 1 0 0-19 9.5 9.5 0 0 0 0 19ZM12 12.75a3.25 3.25 0 1 0 0-6.5 3.25 3.25 0 0 0 0 6.5ZM5.75 19c.9-2.2 3.3-3.5 6.25-3.5s5.35 1.3 6.25 3.5"
      size={22}
    />
  )),
  MyProfileQR: code(blue),
  MyProfileQRDisabled: code(grey),
  ProfileIcon: drawn({ width: 26, height: 26 }, ({ color }) => (
    <Glyph d={person} size={26} stroke={color} />
  )),
  TutorialIcon: drawn({ width: 18, height: 20, stroke: blue }, () => (
    <>
      <Circle cx={9} cy={10} r={7.75} strokeWidth={1.75} />
      <Path d="M7.4 7.3v5.4l4.4-2.7Z" fill={blue} strokeWidth={1.2} strokeLinejoin="round" />
    </>
  )),
};
