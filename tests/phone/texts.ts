import type { View } from './system/types';
import { typeface } from './typefaces';
import { isText } from './views';

interface Look {
  fontSize: number;
  fontFamily?: string;
  lineHeight?: number;
  letterSpacing?: number;
  color?: unknown;
  textDecorationLine?: string;
  textTransform?: string;
  allowFontScaling?: boolean;
  maxFontSizeMultiplier?: number;
}

/** A piece of a text that looks the same throughout. */
interface Run {
  text: string;
  look: Look;
}

const usual: Look = { fontSize: 14 };
const looks = [
  'fontSize',
  'fontFamily',
  'lineHeight',
  'letterSpacing',
  'color',
  'textDecorationLine',
  'textTransform',
  'allowFontScaling',
  'maxFontSizeMultiplier',
] as const;

const isPiece = ({ viewName }: View) => /^RCT(Raw|Virtual)Text$/.test(viewName);

/**
 * Enlarges a text for somebody who wants larger letters. The cap holds for the letters, not for the height of lines.
 */
function enlarge(look: Look, scale: number): Look {
  if (look.allowFontScaling === false) return look;
  const cap = look.maxFontSizeMultiplier! >= 1 ? look.maxFontSizeMultiplier! : Infinity;
  const lineHeight = look.lineHeight && look.lineHeight * scale;
  return { ...look, fontSize: look.fontSize * Math.min(scale, cap), lineHeight };
}

const lookOf = ({ props }: View, around: Look): Look => {
  const own = looks.filter((name) => props[name] !== undefined && props[name] !== null);
  return { ...around, ...Object.fromEntries(own.map((name) => [name, props[name]])) };
};

export function runsOf(view: View, scale = 1, around = usual): Run[] {
  if (view.viewName === 'RCTRawText') {
    return [{ text: view.props.text ?? '', look: enlarge(around, scale) }];
  }
  const look = lookOf(view, around);
  return view.children.filter(isPiece).flatMap((piece) => runsOf(piece, scale, look));
}

export const textOf = (view: View): string =>
  isText(view)
    ? runsOf(view)
        .map(({ text }) => text)
        .join('')
    : '';

/** How much room a line takes. */
const lineOf = ({ lineHeight, fontSize, fontFamily }: Look): number =>
  lineHeight ?? fontSize * typeface(fontFamily).lineHeight;

function widthOf(text: string, { fontSize, fontFamily, letterSpacing = 0 }: Look): number {
  const { widthOf: width } = typeface(fontFamily);
  return [...text].reduce((sum, letter) => sum + width(letter) * fontSize + letterSpacing, 0);
}

/** How much room a text takes when its lines may be so wide. */
export function measureText(view: View, room: number, scale: number) {
  const runs = runsOf(view, scale);
  let [lines, x, widest] = [1, 0, 0];
  for (const { text, look } of runs) {
    for (const [index, paragraph] of text.split('\n').entries()) {
      if (index > 0) [lines, x] = [lines + 1, 0];
      for (const word of paragraph.split(/(?<=\s)/)) {
        if (x > 0 && x + widthOf(word.trimEnd(), look) > room + 0.5) [lines, x] = [lines + 1, 0];
        x += widthOf(word, look);
        widest = Math.max(widest, x);
      }
    }
  }
  const most = view.props.numberOfLines || Infinity;
  const high = Math.max(
    ...(runs.length > 0 ? runs : [{ look: usual }]).map(({ look }) => lineOf(look)),
  );
  return {
    width: Math.ceil(lines > 1 && room < Infinity ? room : Math.min(widest, room)),
    height: Math.ceil(high * Math.min(lines, most)),
  };
}

/** How what is written into a field looks. */
export const fieldLook = (view: View, scale: number): Look => enlarge(lookOf(view, usual), scale);

/** The height of a field with one line. */
export const fieldHeight = (view: View, scale: number): number =>
  Math.ceil(lineOf(fieldLook(view, scale)));
