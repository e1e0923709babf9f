/*
 * Draws signs such as checks, crosses, a plus and a warning. Most go through `lined` or `inked`
 * with a default colour and a size, and small makers give the same X or check in several sizes.
 * `QuestionIcon` is a component of its own because it has two colours that callers can set
 * separately.
 */
import { Circle, Rect, Svg } from '@/device/svg';
import type { IconProps } from '@/framework/documents';

import { Glyph, Line } from '../drawing';
import { inked, lined } from './inked';

/**
 * Drawn for a square of 24. Where `Glyph` enlarges it, its place keeps it centred: 15 + 42 / 2 is
 * 36, the middle of the 72 wide sign, and 5.5 + 32 / 2 is 21.5, the middle of the 43 wide one.
 */
const check = 'M5 12.75l4.75 4.75L19 7.25';
/**
 * Both strokes run from 7.75 to 16.25, so they cross at (12, 12), the centre of the circles around
 * them.
 */
const plus = 'M12 7.75v8.5M7.75 12h8.5';

/** Fills its surface, since callers ask for the size of the X itself. */
const exit = (size: number) =>
  lined('M2.25 2.25l11.5 11.5M13.75 2.25l-11.5 11.5', '#595959', {
    width: size,
    height: size,
    viewBox: '0 0 16 16',
  });

/**
 * It has path data of its own because its square is 16 wide, not 24; `size` changes how large it
 * is shown, not its coordinates.
 */
const smallCheck = (ownInk: string, size: number) =>
  lined('M2.5 8.5l3.75 3.75 7.25-8', ownInk, { width: size, height: size, viewBox: '0 0 16 16' });

interface QuestionProps extends IconProps {
  /** The colour of the whole disc, so that the sign is legible on every ground. */
  borderColor?: string;
  /**
   * Colours both the curve and the dot of the question mark.
   */
  questionSignColor?: string;
}

/**
 * The two colours are taken out here so that they don't reach `Svg` as props. The rest is spread
 * after the defaults, so a caller's width and height replace 24 while the view box still scales
 * the drawing.
 */
function QuestionIcon({
  borderColor = '#005CA9',
  questionSignColor = '#fff',
  ...surface
}: QuestionProps) {
  return (
    <Svg aria-hidden width={24} height={24} viewBox="0 0 24 24" {...surface}>
      <Circle cx={12} cy={12} r={11} fill={borderColor} stroke="none" />
      <Line
        d="M8.75 9.4a3.25 3.25 0 1 1 4.9 2.8c-1 .6-1.65 1.15-1.65 2.2"
        stroke={questionSignColor}
        strokeWidth={2}
      />
      <Circle cx={12} cy={17.6} r={1.25} fill={questionSignColor} stroke="none" />
    </Svg>
  );
}

/**
 * `AddOffering` names a view box of 24 because its shapes are drawn in those units but shown at
 * 32. `IconCheckAddress` and `IconError` are drawn directly in units of their full size.
 */
export const signs = {
  AddIcon: inked((ink) => (
    <>
      <Circle cx={12} cy={12} r={9} fill="none" stroke={ink} strokeWidth={1.75} />
      <Line d={plus} stroke={ink} />
    </>
  )),
  AddOffering: inked(
    (ink) => (
      <>
        <Circle cx={12} cy={12} r={11} fill={ink} stroke="none" />
        <Line d={plus} stroke="#fff" />
      </>
    ),
    '#005CA9',
    { width: 32, height: 32, viewBox: '0 0 24 24' },
  ),
  CheckBoxIcon: smallCheck('#fff', 14),
  ExitIcon: exit(15),
  ExitIconAddress: exit(14),
  ExitLastCravingIcon: exit(16),
  IconCheck: smallCheck('#175BA5', 12),
  IconCheckAddress: inked(
    (ink) => (
      <>
        <Circle cx={36} cy={36} r={36} fill={ink} fillOpacity={0.12} stroke="none" />
        <Circle cx={36} cy={36} r={26} fill={ink} stroke="none" />
        <Glyph d={check} size={42} x={15} y={15} thickness={4.5} stroke="#fff" />
      </>
    ),
    '#6EB717',
    { width: 72, height: 72 },
  ),
  IconError: inked(
    (ink) => (
      <>
        <Rect
          x={0.5}
          y={0.5}
          width={42}
          height={42}
          rx={10}
          fill={ink}
          fillOpacity={0.1}
          stroke="none"
        />
        <Rect x={2.5} y={2.5} width={38} height={38} rx={8} fill={ink} stroke="none" />
        <Glyph d={check} size={32} x={5.5} y={5.5} thickness={3} stroke="#fff" />
      </>
    ),
    '#6EB717',
    { width: 43, height: 43 },
  ),
  LightBulb: lined(
    'M9 17.25c0-1.6-.8-2.6-1.7-3.6a6.5 6.5 0 1 1 9.4 0c-.9 1-1.7 2-1.7 3.6ZM10 20.75h4',
  ),
  QuestionIcon,
  RadioSelectIcon: inked(
    (ink) => (
      <>
        <Circle cx={12} cy={12} r={9} fill="none" stroke={ink} strokeWidth={1.75} />
        <Circle cx={12} cy={12} r={4.75} fill={ink} stroke="none" />
      </>
    ),
    '#005CA9',
  ),
  SearchIcon: lined(
    'M10.75 17.5a6.75 6.75 0 1 0 0-13.5 6.75 6.75 0 0 0 0 13.5ZM15.6 15.6l4.9 4.9',
    '#fff',
  ),
  Warning: inked(
    (ink) => (
      <>
        <Circle cx={12} cy={12} r={11} fill={ink} stroke="none" />
        <Line d="M12 6.75v6.25" stroke="#fff" strokeWidth={2.25} />
        <Circle cx={12} cy={16.9} r={1.35} fill="#fff" stroke="none" />
      </>
    ),
    '#005CA9',
  ),
};
