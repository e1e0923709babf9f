import { widthOf, write } from './lettering';
import { type Box, roundLight } from './shapes';

export interface Banner {
  format: keyof typeof formats;
  colours: keyof typeof schemes;
  title: string[];
  text?: string;
  /** A category, for some of its goods, or a drawing of the icon set. */
  shows: string;
}

/** The sizes of their places on a phone of 360 points. Where a place has another form, the edges are cut. */
const formats = {
  ribbon: [360, 69],
  strip: [360, 100],
  wide: [360, 180],
  header: [360, 202.5],
  square: [360, 340],
  card: [235, 282],
  side: [110, 180],
  brand: [155, 68],
  poster: [336, 518],
  popUp: [336, 465],
} as const;

interface Inks {
  title: string;
  text: string;
}

/** Red and blue are the bars at the top of the homes too: what lies next to these has another colour. */
const schemes = {
  red: { ground: '#e30613', title: '#fff', text: '#fff' },
  blue: { ground: '#005ca9', title: '#fff', text: '#fff' },
  rose: { ground: '#fde3e5', title: '#c9040f', text: '#1d1d1b' },
  sky: { ground: '#dcebf7', title: '#005ca9', text: '#1d1d1b' },
  sun: { ground: '#ffd75e', title: '#1d1d1b', text: '#1d1d1b' },
  mint: { ground: '#d2f0df', title: '#0b5d3b', text: '#1d1d1b' },
};

/** A campaign in the chain's colours: words on the ground, goods before a white disc. */
export function drawBanner({ format, colours, title, text = '' }: Banner, goods: string[]): string {
  const [width, height] = formats[format];
  const { ground, ...inks } = schemes[colours];
  const isTall = height > width;
  const isLow = height < width / 3;
  const part = (x: number, y: number, wide: number, high: number): Box => ({
    x: x * width,
    y: y * height,
    width: wide * width,
    height: high * height,
  });
  const { words, stage } = isTall
    ? { words: part(0.14, 0.1, 0.72, 0.25), stage: part(0.14, 0.46, 0.72, 0.46) }
    : isLow
      ? { words: part(0.07, 0.15, 0.5, 0.7), stage: part(0.64, 0.1, 0.28, 0.8) }
      : { words: part(0.07, 0.18, 0.41, 0.64), stage: part(0.58, 0.1, 0.36, 0.8) };
  const middle = `cx="${stage.x + stage.width / 2}" cy="${stage.y + stage.height / 2}"`;
  const radius = stage.width * (isTall ? 0.56 : 0.6);

  return (
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" preserveAspectRatio="xMidYMid slice">` +
    `${roundLight}<path fill="${ground}" d="M0 0h${width}v${height}H0z"/>` +
    `<circle ${middle} r="${radius * 1.15}" fill="#fff" fill-opacity=".3"/>` +
    `<circle ${middle} r="${radius}" fill="#fff"/>` +
    writeLines(words, title, text, inks) +
    gather(goods, stage) +
    '</svg>'
  );
}

/** The title as large as its longest line allows, and the text below it. */
function writeLines({ x, y, width, height }: Box, title: string[], text: string, inks: Inks) {
  const longest = Math.max(...title.map((line) => widthOf(line, 'bold')));
  const size = Math.min(width / longest, height / (title.length + 0.7));
  const small = Math.min(width / widthOf(text || ' ', 'medium'), size * 0.6);
  const top = y + (height - size * title.length - small * 1.3) / 2;
  const lines = title.map((line, index) =>
    write(line, x, top + size * (index + 0.8), { size, weight: 'bold', ink: inks.title }),
  );
  const below = top + size * title.length + small;
  return lines.join('') + write(text, x, below, { size: small, weight: 'medium', ink: inks.text });
}

/** The first one in front, the others half behind it. */
function gather([first = '', ...others]: string[], { x, y, width, height }: Box) {
  const side = Math.min(height, width / (others.length ? 1.75 : 1.3));
  const middle = x + width / 2;
  const bottom = y + (height + side) / 2;
  const put = (thing: string, centre: number, size: number) =>
    `<g transform="translate(${centre - size / 2} ${bottom - size}) scale(${size / 320})">${thing}</g>`;
  return (
    others.map((thing, index) => put(thing, middle + side * (index - 0.5), side * 0.8)).join('') +
    put(first, middle, side)
  );
}
