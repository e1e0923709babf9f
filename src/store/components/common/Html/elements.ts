import type { Attributes } from './readTokens';
import type { Piece } from './types';

/** How an element has the texts within it look. */
export interface Look extends Omit<Piece, 'text'> {
  level?: number;
  isCentred?: boolean;
  /** Small digits over or under the line, as in "m²". */
  digits?: string;
  /** Line breaks and blanks count as they were typed. */
  isTyped?: boolean;
  isHidden?: boolean;
}

const bold = { isBold: true };
const italic = { isItalic: true };
const underlined = { isUnderlined: true };
const struck = { isStruck: true };
/** For elements that the app doesn't show: media, drawings and fields. */
const hidden = { isHidden: true };

const looks: Record<string, Look> = {
  b: bold,
  strong: bold,
  dt: bold,
  i: italic,
  em: italic,
  u: underlined,
  ins: underlined,
  s: struck,
  strike: struck,
  del: struck,
  sup: { digits: '⁰¹²³⁴⁵⁶⁷⁸⁹' },
  sub: { digits: '₀₁₂₃₄₅₆₇₈₉' },
  center: { isCentred: true },
  pre: { isTyped: true },
  h1: { level: 1 },
  h2: { level: 2 },
  h3: { level: 3 },
  h4: { level: 4 },
  h5: { level: 5 },
  h6: { level: 6 },
  video: hidden,
  audio: hidden,
  object: hidden,
  svg: hidden,
  math: hidden,
  canvas: hidden,
  template: hidden,
  button: hidden,
  select: hidden,
  datalist: hidden,
  xml: hidden,
};

const styles: [RegExp, Look][] = [
  [/font-weight:\s*(?:bold|[6-9]00)/i, { isBold: true }],
  [/font-weight:\s*(?:normal|[1-5]00)/i, { isBold: false }],
  [/font-style:\s*italic/i, italic],
  [/(?:^|;)\s*text-decoration[^;]*underline/i, underlined],
  [/(?:^|;)\s*text-decoration[^;]*line-through/i, struck],
  [/text-align:\s*center/i, { isCentred: true }],
  [/text-align:\s*(?:left|start|justify)/i, { isCentred: false }],
  [/display:\s*none|visibility:\s*hidden/i, hidden],
];

/**
 * The look that an element has. Of what authors set, the app keeps what has a meaning: colours, sizes and places are
 * its own.
 */
export function lookOf(name: string, attributes: Attributes): Look {
  const style = attributes.get('style');
  return Object.assign(
    {},
    Object.hasOwn(looks, name) && looks[name],
    attributes.get('align')?.toLowerCase() === 'center' && { isCentred: true },
    attributes.has('hidden') && hidden,
    ...(style ? styles.filter(([rule]) => rule.test(style)).map(([, look]) => look) : []),
  );
}

const words = (text: string) => new Set(text.split(' '));

const headings = 'h1 h2 h3 h4 h5 h6';

/** What stands below each other with room between. */
const blocks = words(
  `p ${headings} ul ol li dl table caption thead tbody tfoot tr td th blockquote pre figure hr`,
);
/** What begins a new line. */
const lines = words(
  'div section article header footer main nav aside address center dt dd figcaption form fieldset details summary',
);

/** How an element parts its text from what stands before and behind it. */
export const breakOf = (name: string, look?: Look): 'block' | 'line' | undefined =>
  blocks.has(name) || (lines.has(name) && look?.isCentred !== undefined)
    ? 'block'
    : lines.has(name)
      ? 'line'
      : undefined;

/** Whether an element has no content, and so no end. */
export const isEmpty = (name: string): boolean => empty.has(name);
const empty = words('br img hr input embed source track link meta base area col param wbr');

/** Which open element ends: the nearest one of `ends`, unless one of `within` is nearer. */
export interface Ending {
  ends: Set<string>;
  within: Set<string>;
}

const ending = (ends: string, within: string): Ending => ({
  ends: words(ends),
  within: words(within),
});

const cells = 'td th';
const paragraph = ending('p', `li ${cells}`);
const item = ending('li', `ul ol ${cells}`);
const row = ending('tr', 'table');

const heading = ending(`${headings} p`, `li ${cells}`);

const endings: Record<string, Ending> = {
  a: ending('a', cells),
  li: item,
  dt: ending('dt dd', 'dl'),
  dd: ending('dt dd', 'dl'),
  td: ending(cells, 'tr table'),
  th: ending(cells, 'tr table'),
  tr: row,
  thead: row,
  tbody: row,
  tfoot: row,
  ...Object.fromEntries(headings.split(' ').map((name) => [name, heading])),
};

/** The elements that end where another one begins, though nobody wrote their end. */
export const endedBy = (name: string): Ending | undefined =>
  Object.hasOwn(endings, name) ? endings[name] : breakOf(name) ? paragraph : undefined;

const inCell = words(cells);

/** The elements that the end of an element ends. Only that of a table reaches out of a cell. */
export const endedByEndOf = (name: string): Ending => ({
  ends: new Set([name]),
  within:
    name === 'table'
      ? new Set()
      : /^(?:li|t[drh]|thead|tbody|tfoot)$/.test(name)
        ? endings[name]!.within
        : inCell,
});
