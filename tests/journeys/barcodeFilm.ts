import { writeFileSync } from 'node:fs';

/** How many modules wide each digit's bars and gaps are, as they stand on the right; left they swap colours. */
const widths = '3211 2221 2122 1411 1132 1231 1114 1312 1213 3112'.split(' ');
/** For each first digit, which has no bars of its own: which of the six left digits are mirrored. */
const mirrored = '000000 001011 001101 001110 010011 011001 011100 010101 010110 011010'.split(' ');

/** The bars (1) and gaps (0) of an EAN-13, one sign for each module. */
function barsOf(code: string): string {
  const [first, ...digits] = Array.from(code, Number);
  const draw = (digit: number, startsDark: boolean, isMirrored = false) => {
    const parts = Array.from(widths[digit]!, Number);
    if (isMirrored) parts.reverse();
    return parts
      .map((width, at) => String(+(startsDark === (at % 2 === 0))).repeat(width))
      .join('');
  };
  const left = digits
    .slice(0, 6)
    .map((digit, at) => draw(digit, false, mirrored[first!]![at] === '1'));
  const right = digits.slice(6).map((digit) => draw(digit, true));
  return ['101', ...left, '01010', ...right, '101'].join('');
}

/** Writes a film of a barcode on a white package, in the format that Chromium takes for a camera's. */
export function writeBarcodeFilm(path: string, code: string): void {
  const [width, height, module] = [640, 480, 2];
  const bars = barsOf(code);
  const left = (width - bars.length * module) / 2;
  const row = Buffer.alloc(width, 235);
  for (const [at, bar] of [...bars].entries()) {
    if (bar === '1') row.fill(16, left + at * module, left + (at + 1) * module);
  }
  const paper = Buffer.alloc(width, 235);
  const light = Array.from({ length: height }, (_, y) => (y > 180 && y < 300 ? row : paper));
  const noColour = Buffer.alloc((width * height) / 2, 128);
  const frame = [Buffer.from('FRAME\n'), ...light, noColour];
  const head = Buffer.from(`YUV4MPEG2 W${width} H${height} F10:1 Ip A1:1 C420jpeg\n`);
  writeFileSync(path, Buffer.concat([head, ...frame, ...frame]));
}
