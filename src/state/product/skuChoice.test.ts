/*
 * Checks which SKU a page begins with and which SKU a set of choices leads to. The cases build
 * small products with `productWith`, which takes the names of the fields and then, under the id of
 * each SKU, its values and stock. They compare the `itemId` that `startingSku` or `findSku` gives
 * back, and share nothing but the `shirt`, which none of them changes.
 */
import { seller } from '../catalog/catalogFixtures';
import { productWith } from './productFixtures';
import { choicesOf, findSku, startingSku } from './skuChoice';

/**
 * `s-blue` comes first but is sold out, so the fallback `m-blue` shows that the first SKU in stock
 * is meant, not the first of all.
 */
const shirt = productWith(['Talla', 'Color'], {
  's-blue': { values: ['S', 'Azul'], stock: 0 },
  'm-blue': { values: ['M', 'Azul'], stock: 5 },
  'm-red': { values: ['M', 'Rojo'], stock: 5 },
  'l-red': { values: ['L', 'Rojo'], stock: 0 },
});

test.each([
  ['the SKU of the tapped card', { itemId: 'm-red' }, 'm-red'],
  ['it also against a link', { itemId: 'm-red', link: 'Talla:M&Color:Azul' }, 'm-red'],
  ['another one than a card that is sold out', { itemId: 'l-red' }, 'm-blue'],
  ['another one than a card of nothing', { itemId: 'x' }, 'm-blue'],
  ['what a link names', { link: 'Color:Rojo&Talla:M&quantity:5' }, 'm-red'],
  ['it without its stock', { link: 'Talla:M&Color:rojo' }, 'm-red'],
  ['nothing that a link names without stock', { link: 'Talla:M&Color:Rojo&quantity:0' }, 'm-blue'],
  ['another one than a link that is sold out', { link: 'Talla:L&Color:Rojo' }, 'm-blue'],
  ['another one than a link of nothing', { link: 'Talla:L&Color:Azul' }, 'm-blue'],
  ['the SKU of a line of the cart, sold out or not', { lineSku: 'l-red' }, 'l-red'],
  ['another one than a line of nothing', { lineSku: 'x' }, 'm-blue'],
  ['what is in stock', {}, 'm-blue'],
])('a page begins with %s', (_, start, id) => {
  expect(startingSku(shirt, start)?.itemId).toBe(id);
});

// `findAvailable` takes a kilo without a look at its own stock. A sold-out one is turned down only
// afterwards, by the stock check in `startingSku`.
test.each([
  ['a kilo', { Libra: 5, Kilogramo: 5 }, 'Kilogramo'],
  ['a pound when there are no kilos', { Unidad: 0, Libra: 5, Kilogramo: 0 }, 'Libra'],
  ['the first when all is sold out', { Libra: 0, Kilogramo: 0 }, 'Libra'],
])('goods by weight begin with %s', (_, stocks, id) => {
  const skus = Object.entries(stocks).map(([name, stock]) => [name, { values: [name], stock }]);
  expect(startingSku(productWith(['Peso'], Object.fromEntries(skus)), {})?.itemId).toBe(id);
});

// The pound comes first and is in stock, so falling back to the first SKU in stock would give the
// wrong one. An unknown id has to lead on to `findAvailable`.
test('goods by weight begin with a kilo also where a link names a SKU that is gone', () => {
  const papaya = productWith(['Peso'], {
    pound: { values: ['Libra'], stock: 5 },
    kilo: { values: ['Kilogramo'], stock: 5 },
  });
  expect(startingSku(papaya, { itemId: 'gone' })?.itemId).toBe('kilo');
});

test('a number is a size like any other', () => {
  const shoe = productWith(['Talla'], {
    '37': { values: ['37'], stock: 1 },
    '38': { values: ['38'], stock: 1 },
  });
  expect(startingSku(shoe, { link: 'Talla:38' })?.itemId).toBe('38');
});

// Both links are cut at each "&" and sorted, so a value with such a sign is cut alike on both
// sides: "Azul & blanco" becomes "azul " and " blanco" in each, and they still match.
test.each(['Azul & blanco', 'Medida: única', 'A&B:C'])('a link finds "%s"', (value) => {
  const coat = productWith(['Talla', 'Color: tono'], {
    plain: { values: ['M', 'Azul'], stock: 5 },
    named: { values: ['M', value], stock: 5 },
  });
  const link = `Talla:M&Color: tono:${value}&quantity:5`;
  expect(startingSku(coat, { link })?.itemId).toBe('named');
});

test('of two SKUs with the same values the one that costs something is sold', () => {
  const twice = productWith(['Talla'], {
    free: { values: ['M'], stock: 5, sellers: [seller({ Price: 0 })] },
    sold: { values: ['M'], stock: 5 },
  });
  expect(findSku(twice, [{ displayName: 'Talla', value: 'M' }])?.itemId).toBe('sold');
});

test('a SKU that lacks one of the fields is chosen by the others', () => {
  const values = ['Azul', '128 GB'];
  const phone = productWith(['Color', 'Memoria'], {
    whole: { values, stock: 1 },
    plain: { values, stock: 1, variations: [{ name: 'Color', values: ['Azul'] }] },
  });
  // `plain` gives one choice, its colour. `whole` has that colour too, but two choices of its own,
  // so the unequal count rules it out.
  const choices = choicesOf(startingSku(phone, { itemId: 'plain' })!);
  expect(findSku(phone, choices)?.itemId).toBe('plain');
});

// Both SKUs have the values 30 and 32, so comparing values without the names of their fields would
// find `a` as well as `b`.
test('equal values of two fields are told apart, and half a choice is none', () => {
  const trousers = productWith(['Cintura', 'Largo'], {
    a: { values: ['30', '32'], stock: 1 },
    b: { values: ['32', '30'], stock: 1 },
  });
  const waist = { displayName: 'Cintura', value: '32' };
  expect(findSku(trousers, [{ displayName: 'Largo', value: '30' }, waist])?.itemId).toBe('b');
  expect(findSku(trousers, [{ displayName: 'Largo', value: '32' }, waist])).toBeUndefined();
  expect(findSku(trousers, [waist])).toBeUndefined();
});
