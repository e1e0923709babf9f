import type { CartItem } from '../types';
import { mergeLines } from './mergeLines';

const line = (id: string, uniqueId: string, facts: Partial<CartItem> = {}): CartItem => ({
  id,
  uniqueId,
  quantity: 1,
  ...facts,
});

test('the answer replaces what it knows, and the device keeps what only it knows', () => {
  const stored = line('Pan', 'A', { name: 'Pan viejo', payXGetYFlag: { pay: 2 }, isGift: true });
  const answer = line('Pan', 'A', { name: 'Pan', isGift: false });
  const { items } = mergeLines([answer], { items: [stored], queuedItems: [] });
  expect(items).toMatchObject([{ name: 'Pan', payXGetYFlag: { pay: 2 }, isGift: false }]);
});

const pum = 'Gramo a $ 12';

test.each<[string, Partial<CartItem>, Partial<CartItem>, string | undefined]>([
  ['has kept its price', { price: { value: 60.07 } }, { unitPrice: 6007, basePrice: 6007 }, pum],
  ['was dearer by then', { price: { value: 60 } }, { unitPrice: 9000, basePrice: 9000 }, undefined],
  [
    'gets cheaper by the third',
    { unitPrice: 6000, basePrice: 6000 },
    { unitPrice: 4000, basePrice: 6000 },
    pum,
  ],
  [
    'gets dearer in the cart',
    { unitPrice: 4000, basePrice: 6000 },
    { unitPrice: 9000, basePrice: 9000 },
    undefined,
  ],
  [
    'an earlier version has put there',
    { unitPrice: 6000 },
    { unitPrice: 6000, basePrice: 7000 },
    pum,
  ],
])('the price of a gram belongs to that of the unit: one that %s', (_, before, now, text) => {
  const stored = line('Pan', 'A', { pum, ...before });
  const { items } = mergeLines([line('Pan', 'A', now)], { items: [stored], queuedItems: [] });
  expect(items[0]!.pum).toBe(text);
});

test('the lines of a SKU share the highest of their limits', () => {
  const limits = { A: '6', B: '12', C: undefined, D: '', E: 'sin límite' };
  const items = [
    ...Object.entries(limits).map(([name, limit]) =>
      line(name < 'D' ? 'Pan' : 'Queso', name, { maximum_units_to_sell: limit }),
    ),
  ];
  const merged = mergeLines(items, { items, queuedItems: [] });
  expect(merged.items.map((line) => line.maximum_units_to_sell)).toEqual([
    '12',
    '12',
    '12',
    '',
    'sin límite',
  ]);
});
