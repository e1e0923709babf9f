import { assortmentsOf } from '../catalog/assortmentsOf';
import type { SalesChannel } from '../catalog/types';
import { smallCatalog } from '../testing/smallCatalog';
import { addToCart } from './addToCart';
import { openCart } from './openCart';
import { splitOffers } from './splitOffers';
import { totalOf } from './totalOf';
import type { Cart, Change, ItemInput } from './types';
import { updateItems } from './updateItems';

const assortments = assortmentsOf(smallCatalog);
const skus: Record<string, string> = {
  rice: '9001', // 40 in stock, of which one customer may have 6
  coffee: '9002', // 8
  television: '9003', // none
  shirt: '9005', // 3, in the main store alone
};

/** Reads "rice 1, coffee 2". The line of a SKU is called after it. */
const wishes = (text: string): ItemInput[] =>
  text
    .split(', ')
    .filter(Boolean)
    .map((part) => {
      const [name = '', quantity] = part.split(' ');
      const id = skus[name] ?? name;
      return { id, quantity: Number(quantity), seller: '1', uniqueId: `LINE ${id}` };
    });

const cartWith = (text: string, salesChannel: SalesChannel = '1'): Cart => ({
  ...openCart(salesChannel),
  lines: wishes(text).map(({ id, quantity, uniqueId }) => ({
    uniqueId: uniqueId!,
    sku: id,
    seller: '1',
    quantity,
    services: [],
  })),
});

const unitsOf = ({ cart }: Change) =>
  cart.lines
    .map(({ sku, quantity }) => {
      const name = Object.keys(skus).find((name) => skus[name] === sku);
      return `${name} ${quantity}`;
    })
    .join(', ');
const textsOf = ({ messages }: Change) => messages.map(({ code, text }) => `${code}: ${text}`);

test.each([
  ['goes to the end', 'rice 1', 'coffee 2', 'rice 1, coffee 2'],
  ['joins the line of its SKU', 'rice 1, coffee 1', 'rice 2', 'rice 3, coffee 1'],
  ['joins one that came with it', '', 'rice 1, rice 2', 'rice 3'],
  [
    'is cut to the stock',
    'coffee 5',
    'coffee 4',
    'coffee 8',
    'itemQuantityNotAvailable: Solo puedes llevar 8 de Café molido 250 g',
  ],
  [
    'is cut to what one customer may have',
    '',
    'rice 7',
    'rice 6',
    'itemQuantityNotAvailable: Solo puedes llevar 6 de Arroz blanco 500 g',
  ],
  [
    'of what is sold out gets no line, and the others theirs',
    '',
    'television 1, rice 1',
    'rice 1',
    'withoutStock: No hay unidades disponibles de Televisor 55 pulgadas',
  ],
  [
    'ends the line of what has run out since',
    'television 2',
    'television 1',
    '',
    'withoutStock: No hay unidades disponibles de Televisor 55 pulgadas',
  ],
  [
    'of what nobody knows gets no line',
    '',
    '1 1',
    '',
    'withoutStock: No hay unidades disponibles de 1',
  ],
])('an addition %s', (_, held, added, units, ...texts) => {
  const change = addToCart(cartWith(held), wishes(added), assortments);
  expect(unitsOf(change)).toBe(units);
  expect(textsOf(change)).toEqual(texts);
});

test('a new line gets a name of its own, whatever came with it', () => {
  const { cart } = addToCart(cartWith('rice 1'), wishes('rice 1, coffee 1'), assortments);
  expect(cart.lines.map(({ uniqueId }) => uniqueId)).toEqual([
    'LINE 9001',
    expect.stringMatching(/^[0-9A-F]{32}$/),
  ]);
});

test('what the chain has run out of is bought from the partner who has it', () => {
  const [, , television] = smallCatalog.products;
  const partner = {
    sellerId: 'electro',
    sellerName: 'Electro',
    offer: { price: 1799900, listPrice: 1799900, stock: 2 },
  };
  const skus = television!.skus.map((sku) => ({ ...sku, partner }));
  const sold = assortmentsOf({ ...smallCatalog, products: [{ ...television!, skus }] });

  const [wish] = wishes('television 3');
  const change = addToCart(openCart('1'), [wish!, { ...wish!, seller: 'electro' }], sold);
  expect(change.cart.lines).toEqual([
    expect.objectContaining({ sku: '9003', seller: 'electro', quantity: 2 }),
  ]);
  expect(textsOf(change)).toEqual([
    'withoutStock: No hay unidades disponibles de Televisor 55 pulgadas',
    'itemQuantityNotAvailable: Solo puedes llevar 2 de Televisor 55 pulgadas',
  ]);
});

test('the express store adds only what it sells, and from its own stock', () => {
  const change = addToCart(cartWith('', '5'), wishes('shirt 1, rice 6'), assortments);
  expect(unitsOf(change)).toBe('rice 4');
  expect(textsOf(change)).toEqual([
    'withoutStock: No hay unidades disponibles de Camiseta básica',
    'itemQuantityNotAvailable: Solo puedes llevar 4 de Arroz blanco 500 g',
  ]);
  const updated = updateItems(cartWith('rice 1', '5'), wishes('rice 5'), assortments);
  expect(unitsOf(updated)).toBe('rice 4');
});

test.each([
  ['sets the quantity', 'rice 1, coffee 5', 'rice 3', 'rice 3, coffee 5'],
  ['to 0 removes the line', 'rice 1, coffee 5', 'rice 0', 'coffee 5'],
  ['removes what has run out without a word', 'television 2', 'television 0', ''],
  [
    'is cut to the stock',
    'shirt 1',
    'shirt 4',
    'shirt 3',
    'itemQuantityNotAvailable: Solo puedes llevar 3 de Camiseta básica',
  ],
  [
    'ends the line of what has run out since',
    'television 2, rice 1',
    'television 1',
    'rice 1',
    'withoutStock: No hay unidades disponibles de Televisor 55 pulgadas',
  ],
])('an update %s', (_, held, wished, units, ...texts) => {
  const change = updateItems(cartWith(held), wishes(wished), assortments);
  expect(unitsOf(change)).toBe(units);
  expect(textsOf(change)).toEqual(texts);
});

const third = { pay: 2, get: 3 };
const halfPriced = { ...third, percent: 50 };

test.each([
  ['2 coffees', third, '2', 2000_00],
  ['3', third, '2 + 1', 2000_00],
  ['5', third, '4 + 1', 4000_00],
  ['7', third, '5 + 2', 5000_00],
  ['4 with half off the third', halfPriced, '3 + 1', 3500_00],
])('%s that have the offer stand on lines of their own', (name, payLess, units, total) => {
  const [rice500, coffee250] = smallCatalog.products;
  const offer = { price: 1000, listPrice: 1000, payLess, stock: 9 };
  const sku = { ...coffee250!.skus[0]!, offer };
  const { shelf } = assortmentsOf({
    ...smallCatalog,
    products: [rice500!, { ...coffee250!, skus: [sku] }],
  })['1'];
  const { lines } = cartWith(`coffee ${parseInt(name, 10)}, rice 9`);
  const split = splitOffers(lines, shelf);
  const coffees = split.filter((line) => line.sku === skus.coffee);
  expect(coffees.map(({ quantity }) => quantity).join(' + ')).toBe(units);
  expect(coffees.reduce((sum, line) => sum + totalOf(line, offer), 0)).toBe(total);
  expect(split.at(-1)).toBe(lines.at(-1));
  expect(new Set(split.map(({ uniqueId }) => uniqueId)).size).toBe(split.length);
});

test('what an offer has split is changed and cut as one product', () => {
  const { shelf } = assortments['1'];
  const [paid, free] = splitOffers(cartWith('coffee 6').lines, shelf);
  const cart = { ...openCart('1'), lines: [paid!, free!] };
  // Whoever gives the first line all units and the other none gets what they wish for.
  const set = (units: number) =>
    [paid!, free!].map(({ uniqueId, sku: id }, place) => ({
      id,
      uniqueId,
      seller: '1',
      quantity: place ? 0 : units,
    }));
  const unitsAfter = ({ cart: { lines } }: Change) =>
    splitOffers(lines, shelf).map(({ quantity }) => quantity);
  expect(unitsAfter(updateItems(cart, set(7), assortments))).toEqual([5, 2]);
  expect(unitsAfter(updateItems(cart, set(0), assortments))).toEqual([]);
  // Whoever knows of the first line alone leaves the other as it is.
  expect(unitsAfter(updateItems(cart, set(5).slice(0, 1), assortments))).toEqual([5, 2]);
  const added = addToCart(cart, wishes('coffee 3'), assortments);
  expect(unitsAfter(added)).toEqual([6, 2]);
  expect(textsOf(added)).toEqual([
    'itemQuantityNotAvailable: Solo puedes llevar 8 de Café molido 250 g',
  ]);
});
