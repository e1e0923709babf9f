/*
 * Checks that the pictures fit the catalogue: whatever name a SKU or a category gives must lead to
 * a complete SVG. One catalogue is built when the tests load and is shared by them, which works
 * because they only read it.
 */
import { buildCatalog } from './buildCatalog';
import { drawPicture } from './drawPicture';
import type { Category } from './types';

/**
 * The seed is fixed, so a failure comes back on the next run.
 */
const { products, departments } = buildCatalog(1);

it('draws every picture that the catalogue names', () => {
  const names = products.flatMap(({ skus }) => skus.flatMap(({ pictures }) => pictures));
  for (const name of names) {
    const picture = drawPicture(name);
    // The s flag lets the dot run across line breaks, which the SVG text contains.
    expect(picture).toMatch(/^<svg xmlns=.*<\/svg>$/s);
    // A missing colour or measure wouldn't throw in a template string, but would end up in the
    // text as one of these words.
    expect(picture).not.toMatch(/undefined|NaN/);
  }
});

it('draws every category, each thing in its own colours', () => {
  // Gives a category's own slug and then those of all its descendants, so that lower levels are
  // drawn too.
  const slugs = ({ slug, children }: Category): string[] => [slug, ...children.flatMap(slugs)];
  for (const slug of departments.flatMap(slugs)) {
    // The back reference makes a linear gradient end at its own closing tag and not at that of a
    // radial one.
    const gradients = drawPicture(slug)!.match(/<(\w+Gradient)\b.*?<\/\1>/gs)!;
    const ids = new Set(gradients.map((gradient) => / id="(.+?)"/.exec(gradient)![1]));
    // An id may recur with an identical gradient, as when one thing is shown twice. Two different
    // gradients under one id would leave fewer ids than gradients, and one thing would take the
    // other's colours. The slug stands on both sides so that a failure tells which category it
    // was.
    expect([slug, ids.size]).toEqual([slug, new Set(gradients).size]);
  }
});

it('has nothing for an unknown name', () => {
  // The second name is one that plain objects inherit, so a lookup without Object.hasOwn would
  // find something.
  for (const name of ['nada', 'constructor']) expect(drawPicture(name)).toBeUndefined();
});
