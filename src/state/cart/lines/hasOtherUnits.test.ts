import { line } from '../testing/openCart';
import { hasOtherUnits } from './hasOtherUnits';

const rice = (quantity: number, facts?: object) => line('Arroz', `${quantity}`, quantity, facts);
const bag = line('Bolsa', 'B', 1, { name: 'Bolsa Compostable' });

test.each([
  ['the same on other lines', [rice(3)], [rice(1), rice(2)], false],
  ['more', [rice(3)], [rice(2)], true],
  ['fewer', [rice(1)], [rice(2)], true],
  ['something else', [rice(1), line('Té', 'T', 1)], [rice(1)], true],
  ['a gift and a bag', [rice(1), rice(2, { isGift: true }), bag], [rice(1)], false],
])('a customer sees some products, and the platform has %s', (_, platform, seen, isOther) => {
  expect(hasOtherUnits(platform, seen, new Map())).toBe(isOther);
});

test.each([
  ['fewer than were sent are told by the platform', 1, false],
  ['more are not', 3, true],
])('%s', (_, units, isOther) => {
  expect(hasOtherUnits([rice(units)], [rice(2)], new Map([['2', rice(2)]]))).toBe(isOther);
});
