import { fstatSync, openSync, readSync } from 'node:fs';

let set: number | undefined;
const portion = 2 ** 15;

/**
 * The SVG text of a drawing out of the icon set. Its file has 100 MB, which would take seconds to parse,
 * but the names stand in order: they can be looked up as in a dictionary.
 */
export function findIcon(name: string): string {
  set ??= openSync(require.resolve('@iconify-json/fluent-emoji/icons.json'), 'r');

  let [from, to] = [0, fstatSync(set).size];
  while (to - from > portion) {
    const middle = Math.floor((from + to) / 2);
    const next = readOn(set, middle, /\n\t\t"(.+?)"/);
    if (next && next <= name) from = middle;
    else to = middle;
  }
  const icon = readOn(set, from, new RegExp(`\n\t\t"${name}": ({.*?\n\t\t})`, 's'));
  if (!icon) throw new Error(`The icon set has no "${name}"`);
  return JSON.parse(icon).body;
}

/** What the pattern captures after a position; reads no further than it must. */
function readOn(file: number, position: number, pattern: RegExp): string | undefined {
  const bytes = Buffer.allocUnsafe(portion);
  let text = '';
  for (;;) {
    const length = readSync(file, bytes, 0, portion, position + text.length);
    text += bytes.toString('latin1', 0, length);
    const match = pattern.exec(text);
    if (match || length === 0) return match?.[1];
  }
}
