import { readFileSync } from 'node:fs';
import { TextDecoder } from 'node:util';

import { render, screen } from '@testing-library/react-native';
import { prepareZXingModule, readBarcodes } from 'zxing-wasm/reader';

import { Path, Svg } from '@/device/svg';

import { barcode, type Code, qrCode } from './codes';
import { memberCardNumber } from './memberCardNumber';
import { ScannableCode } from './ScannableCode';

beforeAll(() => {
  // The scanner needs Node's decoder: that of the test environment knows too few encodings.
  Object.assign(globalThis, { TextDecoder });
  const wasmBinary = Uint8Array.from(
    readFileSync(require.resolve('zxing-wasm/reader/zxing_reader.wasm')),
  ).buffer;
  prepareZXingModule({ overrides: { wasmBinary } });
});

test.each([
  ['six digits', '123456', '800320010000123456'],
  ['ten digits', '1023456789', '800320011023456789'],
  ['eleven digits', '10234567890', '8003200110234567890'],
  ['letters, as foreigners have', 'AB123456', '8003200100AB123456'],
  ['dots', '1.020.456.789', '800320011020456789'],
  ['blanks', ' 1020 456 ', '800320010001020456'],
  ['a check digit', '900123456-1', '80032001900123456-1'],
])('scanners read the card of a document with %s', async (_, document, number) => {
  expect(memberCardNumber(document)).toBe(number);
  expect(await scan('QRCode', qrCode(number))).toBe(number);
  expect(await scan('Code128', barcode(number))).toBe(number);
});

test.each([undefined, '', ' ', '-', 'n/a', 'profile.document'])(
  'a document that says "%s" has no card number',
  (document) => expect(memberCardNumber(document)).toBeUndefined(),
);

test('an iPhone that inverts colours leaves a code dark on light', () => {
  render(<ScannableCode code={qrCode('1')} label="Código" width={200} height={200} />);
  expect(screen.getByLabelText('Código')).toHaveProp('accessibilityIgnoresInvertColors', true);
});

async function scan(format: 'QRCode' | 'Code128', code: Code) {
  const [read] = await readBarcodes(photograph(code), { formats: [format] });
  return read?.text;
}

/** The drawing as a camera sees it, on a black ground: the light around the code must be its own. */
function photograph(code: Code): ImageData {
  const drawing = render(<ScannableCode code={code} label="Código" width={200} height={200} />);
  const [columns = 0, lines = 0] = drawing
    .UNSAFE_getByType(Svg)
    .props.viewBox!.split(' ')
    .slice(2)
    .map(Number);
  const [ground, squares] = drawing.UNSAFE_getAllByType(Path).map(({ props }) => props.d!);
  expect(ground).toBe(`M0 0h${columns}v${lines}H0z`);

  const scale = 4;
  // A barcode's one line is as high as its place.
  const height = lines === 1 ? 100 : lines * scale;
  const width = (columns + 2) * scale;
  const pixels = new Uint8ClampedArray(width * height * 4);
  const paint = (fromX: number, toX: number, fromY: number, toY: number, light: number) => {
    for (let y = fromY; y < toY; y++) {
      pixels.fill(light, (y * width + fromX) * 4, (y * width + toX) * 4);
    }
  };
  paint(scale, width - scale, 0, height, 255);
  const lineHeight = height / lines;
  for (const [, x, y, length] of squares!.matchAll(/M(\d+) (\d+)h(\d+)v1h-\d+z/g)) {
    const left = (Number(x) + 1) * scale;
    const top = Number(y) * lineHeight;
    paint(left, left + Number(length) * scale, top, top + lineHeight, 0);
  }
  for (let alpha = 3; alpha < pixels.length; alpha += 4) pixels[alpha] = 255;
  return { data: pixels, width, height, colorSpace: 'srgb' } as ImageData;
}
