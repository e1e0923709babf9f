import type { CartItem } from '../types';
import { mergeLines } from './mergeLines';

const line = (id: string, uniqueId: string, facts: Partial<CartItem> = {}): CartItem => ({
  id,
  uniqueId,
  quantity: 1,
  ...facts,
});

test('the answer replaces what it knows, and the device keeps what only it knows', () => {
  const stored = line('Pan', 'A', {
    name: 'Pan viejo',
    pum: 'Gramo a $ 12',
    payXGetYFlag: { pay: 2 },
    isGift: true,
    idGiftList: 'g1',
  });
  const changed = line('Pan', 'A', { name: 'Pan', idGiftList: '' });
  const merge = (answer: CartItem) =>
    mergeLines([answer], { items: [stored], queuedItems: [] }).items[0];
  const device = { name: 'Pan', pum: 'Gramo a $ 12', payXGetYFlag: { pay: 2 } };
  expect(merge(changed)).toMatchObject({ ...device, isGift: true, idGiftList: 'g1' });
  expect(merge({ ...changed, isGift: false })).toMatchObject({
    ...device,
    isGift: false,
    idGiftList: '',
  });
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
