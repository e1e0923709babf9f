import { hash } from '../hash';
import { drawIcon } from './drawIcon';
import type { Box } from './shapes';

interface Label {
  /** The colour behind it. */
  ground: string;
  brand: string;
  size: string;
  icon?: string;
}

/** The letterings of the brands' names. Each brand has one of them. */
const letterings = [
  `font-family="Arial,Helvetica,sans-serif" font-weight="900"`,
  `font-family="Arial,Helvetica,sans-serif" font-weight="900" font-style="italic"`,
  `font-family="Georgia,Times New Roman,serif" font-weight="700"`,
  `font-family="Georgia,Times New Roman,serif" font-weight="700" font-style="italic"`,
];

/** The brand above; below it the drawing and the size, side by side where the label is wide. */
export function drawLabel(area: Box, { ground, brand, size, icon }: Label): string {
  const { x, y, width, height } = area;
  const ink = `fill="${isLight(ground) ? '#1d1d1b' : '#fff'}"`;
  const lettering = letterings[hash(brand) % letterings.length]!;
  const isWide = width > height * 1.3;

  const brandHeight = height * (isWide ? 0.4 : 0.24);
  const sizeHeight = size ? height * (isWide ? 0.34 : 0.17) : 0;
  const side = icon ? Math.min(width, height - brandHeight - (isWide ? 0 : sizeHeight)) - 4 : 0;
  const top = y + brandHeight;
  const sizeBox = isWide
    ? { x: x + side, y: top, width: width - side, height: sizeHeight }
    : { x, y: y + height - sizeHeight, width, height: sizeHeight };

  return (
    writeText(brand, { ...area, height: brandHeight }, `${ink} ${lettering}`) +
    (icon ? drawSeal(icon, isWide ? x + 4 : x + (width - side) / 2, top, side) : '') +
    writeText(size, sizeBox, `${ink} ${letterings[0]}`)
  );
}

/** The drawing on a white disc, so that it shows on every colour. */
function drawSeal(icon: string, x: number, y: number, side: number) {
  const radius = side / 2;
  const edge = side * 0.12;
  const inner = side - 2 * edge;
  return (
    `<circle cx="${x + radius}" cy="${y + radius}" r="${radius}" fill="#fff" fill-opacity=".92"/>` +
    drawIcon(icon, { x: x + edge, y: y + edge, width: inner, height: inner })
  );
}

/** Writes a text in the middle of a box, as large as that allows. */
export function writeText(text: string, { x, y, width, height }: Box, style: string): string {
  if (!text) return '';
  const size = Math.min(height * 0.85, (width * 0.94) / (text.length * 0.58));
  const [centre, baseline] = [x + width / 2, y + height / 2 + size * 0.36];
  return `<text x="${centre}" y="${baseline}" font-size="${size}" text-anchor="middle" ${style}>${text}</text>`;
}

function isLight(colour: string) {
  const [r = 0, g = 0, b = 0] = [1, 3, 5].map((at) => parseInt(colour.slice(at, at + 2), 16));
  return r * 0.3 + g * 0.59 + b * 0.11 > 165;
}
