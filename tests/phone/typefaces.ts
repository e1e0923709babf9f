/*
 * Finds out from the Montserrat font files how high a line is and how wide each letter is.
 * `typeface` turns a family into a path through `fontFile` and keeps what `readTypeface` has read,
 * so a file is read once for each family name. To get a width, a letter is first turned into the
 * number of its shape, and that number then leads to an entry in the table of widths. All results
 * are shares of the font size, to be multiplied by it.
 */
import { readFileSync, readdirSync } from 'node:fs';
import { join } from 'node:path';

/** How large letters are, as shares of the size that they are written in. */
interface Typeface {
  lineHeight: number;
  widthOf: (letter: string) => number;
}

/**
 * Relative to the working directory, so the tests must be started where `node_modules` lies. The
 * next line reads the folder on import and throws if it isn't there.
 */
const folder = join('node_modules', '@expo-google-fonts', 'montserrat');
const weights = readdirSync(folder).filter((name) => /^\d+[a-zA-Z]+$/.test(name));

/** The file with the letters of a family such as `Montserrat-Bold`. */
export function fontFile(family = 'Montserrat-Regular'): string {
  const [, wanted = 'Regular'] = family.split('-');
  // Compares the whole name after the digits, so `Bold` finds `700Bold` but not `800ExtraBold`. An
  // unknown weight falls back to the regular one.
  const weight = weights.find((name) => name.replace(/^\d+/, '') === wanted) ?? '400Regular';
  return join(folder, weight, `Montserrat_${weight}.ttf`);
}

/** The tables of a TrueType file, each by its name and with the place where it begins. */
function tablesOf(file: Buffer): Record<string, number> {
  // The number of tables is at byte 4. Their entries follow a header of 12 bytes and take 16 each,
  // so the third begins at 44.
  const entries = Array.from({ length: file.readUInt16BE(4) }, (_, index) => 12 + index * 16);
  return Object.fromEntries(
    entries.map((at) => [file.toString('latin1', at, at + 4), file.readUInt32BE(at + 8)]),
  );
}

/** The shape of each letter, by the letter's number. */
function shapesOf(file: Buffer, table: number): Map<number, number> {
  const shapes = new Map<number, number>();
  const parts = Array.from({ length: file.readUInt16BE(table + 2) }, (_, index) => index);
  const places = parts.map((index) => table + file.readUInt32BE(table + 8 + index * 8));
  // Only the format with ranges of 16-bit letters is read, and the font must have such a part.
  const at = places.find((place) => file.readUInt16BE(place) === 4)!;
  const count = file.readUInt16BE(at + 6) / 2;
  for (let range = 0; range < count; range++) {
    // Four lists of `count` numbers follow one another, with two unused bytes after the first,
    // hence the extra 1. With three ranges, the second has its end at `at + 16` and its start at
    // `at + 24`.
    const column = (number: number) =>
      at + 14 + 2 * (number * count + range + (number > 0 ? 1 : 0));
    const [last, first] = [file.readUInt16BE(column(0)), file.readUInt16BE(column(1))];
    const [shift, offset] = [file.readUInt16BE(column(2)), file.readUInt16BE(column(3))];
    for (let letter = first; letter <= last && letter < 0xffff; letter++) {
      const inList = column(3) + offset + (letter - first) * 2;
      // Without an offset, the shift is added and wraps at 65536: letter 65 with shift 65500 gives
      // shape 29. An offset counts from the place where it is itself written.
      shapes.set(letter, offset ? file.readUInt16BE(inList) : (letter + shift) & 0xffff);
    }
  }
  return shapes;
}

function readTypeface(path: string): Typeface {
  const file = readFileSync(path);
  const { head, hhea, hmtx, cmap } = tablesOf(file) as Record<string, number>;
  const unit = file.readUInt16BE(head! + 18);
  const [above, below, gap] = [4, 6, 8].map((at) => file.readInt16BE(hhea! + at)) as number[];
  // Shapes after the last listed width share it, so `widthOf` caps the number there.
  const lastWidth = file.readUInt16BE(hhea! + 34) - 1;
  const shapes = shapesOf(file, cmap!);
  return {
    lineHeight: (above! - below! + gap!) / unit,
    widthOf(letter) {
      // A letter that the font lacks gets the width of shape 0, the font's sign for unknown
      // letters.
      const shape = shapes.get(letter.codePointAt(0)!) ?? 0;
      return file.readUInt16BE(hmtx! + Math.min(shape, lastWidth) * 4) / unit;
    },
  };
}

const typefaces = new Map<string | undefined, Typeface>();

export function typeface(family?: string): Typeface {
  const found = typefaces.get(family) ?? readTypeface(fontFile(family));
  typefaces.set(family, found);
  return found;
}
