import { product, seller, sku, teaser } from './catalogFixtures';
import {
  findHighValue,
  formatPrice,
  getDetailPrice,
  getFirstAvailablePriceAndListPrice,
  getRelatedPrice,
  getSuggestionPrice,
} from './prices';
import type { Teaser } from './types';

const off = (amount: number) => ({ PromotionalPriceTableItemsDiscount: String(amount) });
const share = (percent: string) => ({ PercentualDiscount: percent });
const own = 'tablapreciostcn';
const partner = 'tablaprecioscodensa';

type Outcome = [id: string, cardPrice: number | string, discountPercentage: number];

const priced = (Price: number, ListPrice: number, teasers?: Teaser[]) =>
  product([sku('1', seller({ Price, ListPrice, teasers }))]);
const outcome = (price?: ReturnType<typeof getDetailPrice | typeof getRelatedPrice>) =>
  price && [price.tcDiscount.id, price.tcDiscount.value, price.discountPercentage];

test.each<[string, number, number, Teaser[] | undefined, Outcome]>([
  ['a plain discount', 425, 500, undefined, ['tcnPrice', 500, 15]],
  ['a share just under a half', 171, 200, [], ['tcnPrice', 200, 14]],
  ['no discount', 500, 500, [], ['tcnPrice', 500, 0]],
  ['a share for the own card', 450, 500, [teaser(own, share('20'))], ['tcnPrice', 400, 20]],
  [
    'an amount for the partner card',
    450,
    500,
    [teaser(partner, off(75))],
    ['codensaPrice', 375, 25],
  ],
  [
    'a share for one card and an amount for the other',
    800,
    1000,
    [teaser(own, off(50)), teaser(partner, share('30'))],
    ['codensaPrice', 700, 30],
  ],
  [
    'the cheaper card, though the other one takes more off its own base',
    800,
    1000,
    [teaser(own, share('25')), teaser(partner, off(200))],
    ['codensaPrice', 600, 40],
  ],
  [
    'an appliance, which counts for both tables of the partner',
    500,
    500,
    [teaser(`${partner} electro`, share('10'))],
    ['codensaPrice', 450, 10],
  ],
  [
    'the other name of the own table, whose amount has no kind',
    450,
    500,
    [teaser('tablapreciotcn', off(75))],
    ['tcnPrice', 425, 15],
  ],
  [
    'the first of two equal teasers',
    450,
    500,
    [teaser(own, { ...off(25), ...share('0') }), teaser(own, share('25'))],
    ['tcnPrice', 425, 15],
  ],
  [
    'teasers without a name or effects',
    450,
    500,
    [{}, { name: own }, { effects: {} }],
    ['tcnPrice', 500, 10],
  ],
])('%s', (_, price, listPrice, teasers, expected) => {
  expect(outcome(getFirstAvailablePriceAndListPrice(priced(price, listPrice, teasers)))).toEqual(
    expected,
  );
});

test.each([
  ['half a kilo', 4900, 0.5, 2450],
  ['three tenths of a kilo', 4995, 0.3, 1498.5],
  ['500 grams', 4.9, 500, 2450],
  ['a piece', 4900, 1, 4900],
  ['what names no measure', 4900, undefined, 4900],
])('%s costs its part of the price for the unit of measure', (_, Price, unitMultiplier, value) => {
  const teasers = [teaser(own, share('20'))];
  const bought = { ...sku('1', seller({ Price, ListPrice: Price, teasers })), unitMultiplier };
  const rules = [getFirstAvailablePriceAndListPrice, getSuggestionPrice, getRelatedPrice];
  const prices = [
    ...rules.map((rule) => rule(product([bought]))),
    getDetailPrice(product([bought])),
  ];
  for (const price of prices) {
    expect(price).toMatchObject({ value, listPrice: value, discountPercentage: 20 });
    expect(Number(price!.tcDiscount.value)).toBeCloseTo(value * 0.8, -0.5);
  }
});

test('without a list price there is no discount that a reader would show', () => {
  const { discountPercentage } = getFirstAvailablePriceAndListPrice(priced(450, 0))!;
  expect(discountPercentage > 0).toBe(false);
});

test('related products count each discount from the selling price', () => {
  const related = (teasers?: Teaser[]) => outcome(getRelatedPrice(priced(450, 500, teasers)));
  expect(related([teaser(own, share('20'))])).toEqual(['tcnPrice', 360, 28]);
  expect(related([teaser(partner, off(75))])).toEqual(['codensaPrice', 375, 25]);
  expect(related()).toEqual(['tcnPrice', 450, 10]);
});

test('a product page writes the card price as whole pesos', () => {
  const cheaper = priced(750, 750.6, [teaser(own, { PromotionalPriceTableItemsDiscount: '0.4' })]);
  expect(getDetailPrice(cheaper)?.tcDiscount).toEqual({ id: 'tcnPrice', value: '749' });
});

test('which SKU and seller are shown', () => {
  const soldOut = seller({ AvailableQuantity: 0 }, 'Agotados');
  const other = seller({ AvailableQuantity: 2 }, 'Vecina');
  const prices = (skus: Parameters<typeof product>[0]) =>
    [getFirstAvailablePriceAndListPrice, getSuggestionPrice, getDetailPrice].map((rule) => {
      const price = rule(product(skus));
      return price && `${price.itemId} ${price.sellerName}`;
    });

  expect(prices([sku('1', soldOut), sku('2'), sku('3', soldOut, other)])).toEqual([
    '3 Vecina',
    '3 Vecina',
    '1 Agotados',
  ]);
  expect(prices([sku('1', soldOut, soldOut), sku('2', soldOut)])).toEqual([
    '1 Agotados',
    undefined,
    '1 Agotados',
  ]);
  expect(prices([sku('1'), sku('2', soldOut)])).toEqual([undefined, undefined, '2 Agotados']);
  expect(prices([])).toEqual([undefined, undefined, undefined]);
});

test('the highest teaser is told by the digits that its first value begins with', () => {
  const teasers = ['9 %', ' 12,5', '', 'x99', '12'].map((value) => teaser(value, { any: value }));
  expect(findHighValue(teasers)?.name).toBe(' 12,5');
  expect(findHighValue(teasers.slice(2, 4))).toBeUndefined();
});

test.each([
  [998.4, '$\u00a0998'],
  [998.999, '$\u00a0999'],
  ['12345.5', '$\u00a012.345'],
  [4599900, '$\u00a04.599.900'],
])('%p pesos are written %s', (amount, text) => {
  expect(formatPrice(amount)).toBe(text);
});
