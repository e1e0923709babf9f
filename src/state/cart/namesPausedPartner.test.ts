/*
 * Tries `namesPausedPartner` with carts that name one seller, varying the lines that are left and
 * those that were refused.
 */
import { namesPausedPartner } from './namesPausedPartner';
import { line } from './testing/openCart';

/**
 * The bicycle has its seller in `price.sellerId`, which counts first for refused lines; the helmet
 * has it in `seller`, the one field read for lines still there.
 */
const bicycle = line('Bicicleta', 'A', 1, { price: { value: 1, sellerId: 'ruedas' } });
const helmet = line('Casco', 'B', 1, { seller: 'ruedas' });
const rice = line('Arroz', 'C', 1, { seller: 'norvantaswl7' });

test.each([
  ['a refused product alone', ['ruedas'], [rice], [bicycle], true],
  ['another line too', ['ruedas'], [rice, helmet], [bicycle], false],
  ['no refused product', ['ruedas'], [rice], [], false],
  ['a refused product, and is not named', ['norvantaswl7'], [rice], [bicycle], false],
  ['the chain’s own name', ['1'], [rice], [line('Té', 'T', 1)], false],
])('a seller with %s', (_, named, lines, refused, isPaused) => {
  const sellers = named.map((id) => ({ id, name: id }));
  expect(namesPausedPartner({ sellers, lines }, refused)).toBe(isPaused);
});
