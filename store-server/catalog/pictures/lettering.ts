import { type Point, readTypeface } from './readTypeface';
import type { Box } from './shapes';

const fileOf = (weight: string) =>
  require.resolve(`@expo-google-fonts/montserrat/${weight}/Montserrat_${weight}.ttf`);

/** The app's typeface. A picture can't use the fonts of the page that shows it, so its words are outlines. */
const typefaces = {
  medium: readTypeface(fileOf('500Medium')),
  bold: readTypeface(fileOf('800ExtraBold')),
};

interface Style {
  size: number;
  weight: keyof typeof typefaces;
  ink: string;
}

/** How wide words are for each point of their size. */
export const widthOf = (words: string, weight: Style['weight']): number =>
  [...words].reduce((width, character) => width + typefaces[weight](character).width, 0) / 1000;

/** A line of words that begins at a place. */
export function write(words: string, x: number, y: number, { size, weight, ink }: Style): string {
  let place = 0;
  const outlines = [...words].map((character) => {
    const { width, contours } = typefaces[weight](character);
    const outline = contours.map((contour) => draw(contour, place)).join('');
    place += width;
    return outline;
  });
  const scale = size / 1000;
  return (
    `<path fill="${ink}" transform="translate(${x} ${y}) scale(${scale} ${-scale})"` +
    ` d="${outlines.join('')}"/>`
  );
}

/** Writes words in the middle of a box, as large as that allows. */
export function writeWithin(words: string, { x, y, width, height }: Box, ink = '#fff'): string {
  const weight = 'bold';
  const wide = widthOf(words, weight);
  const size = Math.min(height * 0.85, (width * 0.94) / wide);
  const left = x + (width - wide * size) / 2;
  return write(words, left, y + height / 2 + size * 0.35, { size, weight, ink });
}

function draw(contour: Point[], shift: number): string {
  // Halfway between two points that only bend the line lies one that it goes through.
  const points = contour.flatMap((point, index): Point[] => {
    const next = contour[(index + 1) % contour.length]!;
    if (point[2] || next[2]) return [point];
    return [point, [(point[0] + next[0]) / 2, (point[1] + next[1]) / 2, true]];
  });
  const start = points.findIndex(([, , isOnLine]) => isOnLine);
  const round = [...points.slice(start), ...points.slice(0, start + 1)];
  const steps = round.map(([x, y, isOnLine], index) => {
    const endsBend = index > 0 && !round[index - 1]![2];
    const command = index === 0 ? 'M' : endsBend ? ' ' : isOnLine ? 'L' : 'Q';
    return `${command}${x + shift} ${y}`;
  });
  return `${steps.join('')}Z`;
}
