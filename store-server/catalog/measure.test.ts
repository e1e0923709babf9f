/*
 * Checks that sizes as written in price lists come out in the base unit used to compare prices,
 * and that an empty size gives no measure.
 */
import { measure } from './measure';

// Each row takes another path: a plain unit, a decimal comma (2.5 × 1000), packs (6 × 330), a
// weight looked up by its whole text (0.25 × 1000), and a word that is no known unit and so counts
// pieces.
it.each([
  ['500 g', 'Gramo', 500],
  ['2,5 kg', 'Gramo', 2500],
  ['6 latas de 330 ml', 'Mililitro', 1980],
  ['media libra', 'Gramo', 250],
  ['30 tabletas', 'Unidad', 30],
])('measures %s', (size, unit, amount) => {
  expect(measure(size)).toEqual({ unit, amount });
});

it('measures nothing where there is no size', () => {
  // An empty text is neither a known weight nor a match for the pattern, which needs an amount and
  // a unit.
  expect(measure('')).toBeUndefined();
});
