import { readFileSync } from 'node:fs';

/** A point of an outline: the line goes through it, or is only bent by it. */
export type Point = [x: number, y: number, isOnLine: boolean];

interface Letter {
  /** In units of which 1000 are the height of a line. */
  width: number;
  /** Its outline in the same units, with y upwards. */
  contours: Point[][];
}

/** Finds letters in a TrueType file. It reads as much of the format as the app's typeface uses. */
export function readTypeface(file: string): (character: string) => Letter {
  const data = readFileSync(file);
  const u16 = (at: number) => data.readUInt16BE(at);
  const i16 = (at: number) => data.readInt16BE(at);

  const tables: Record<string, number> = {};
  for (let entry = 12; entry < 12 + 16 * u16(4); entry += 16) {
    tables[data.toString('latin1', entry, entry + 4)] = data.readUInt32BE(entry + 8);
  }
  const { hhea = 0, hmtx = 0, loca = 0, glyf = 0, cmap = 0 } = tables;

  /** Characters lie in segments, whose ends, starts and shifts are listed one after another. */
  const segments = Array.from({ length: u16(cmap + 2) }, (_, index) => cmap + 8 + 8 * index)
    .map((entry) => cmap + data.readUInt32BE(entry))
    .find((table) => u16(table) === 4)!;
  const listLength = u16(segments + 6);

  function glyphOf(character: string): number {
    const code = character.charCodeAt(0);
    let end = segments + 14;
    while (u16(end) < code) end += 2;
    const start = end + listLength + 2;
    const shift = u16(start + listLength);
    const list = start + 2 * listLength;
    if (u16(start) > code) return 0;
    const glyph = u16(list) ? u16(list + u16(list) + 2 * (code - u16(start))) : code;
    return (glyph + shift) & 0xffff;
  }

  function contoursOf(glyph: number): Point[][] {
    const [start, end] = [glyph, glyph + 1].map((index) => glyf + 2 * u16(loca + 2 * index));
    if (start === end) return [];
    const count = i16(start!);
    return count < 0 ? readParts(start! + 10) : readContours(start! + 10, count);
  }

  function readContours(at: number, count: number): Point[][] {
    const ends = Array.from({ length: count }, (_, index) => u16(at + 2 * index) + 1);
    at += 2 * count;
    at += 2 + u16(at);
    const flags: number[] = [];
    while (flags.length < ends.at(-1)!) {
      const flag = data[at++]!;
      const repeats = flag & 8 ? data[at++]! : 0;
      for (let time = 0; time <= repeats; time++) flags.push(flag);
    }

    /** Each place is told by its distance from the last one: a byte and its sign, two bytes, or nothing. */
    const readAxis = (isByte: number, isPositiveOrSame: number) => {
      let place = 0;
      return flags.map((flag) => {
        if (flag & isByte) place += flag & isPositiveOrSame ? data[at++]! : -data[at++]!;
        else if (!(flag & isPositiveOrSame)) place += i16((at += 2) - 2);
        return place;
      });
    };
    const xs = readAxis(2, 16);
    const ys = readAxis(4, 32);
    const points = flags.map((flag, index): Point => [xs[index]!, ys[index]!, !!(flag & 1)]);
    return ends.map((end, index) => points.slice(ends[index - 1] ?? 0, end));
  }

  /** A letter with an accent is two others, each moved to its place. */
  function readParts(at: number): Point[][] {
    const flags = u16(at);
    const hasWords = flags & 1;
    const right = hasWords ? i16(at + 4) : data.readInt8(at + 4);
    const up = hasWords ? i16(at + 6) : data.readInt8(at + 5);
    const part = contoursOf(u16(at + 2)).map((contour) =>
      contour.map(([x, y, isOnLine]): Point => [x + right, y + up, isOnLine]),
    );
    const isLast = !(flags & 32);
    return isLast ? part : [...part, ...readParts(at + (hasWords ? 8 : 6))];
  }

  return (character) => {
    const glyph = glyphOf(character);
    const width = u16(hmtx + 4 * Math.min(glyph, u16(hhea + 34) - 1));
    return { width, contours: contoursOf(glyph) };
  };
}
