/*
 * Feeds `asLine` goods by weight and lines with gaps, and checks which value steps in for one that
 * is missing or has the wrong type.
 */
import type { OrderFormLine } from '../types';
import { asLine } from './asLine';

const line = { id: '9001', uniqueId: 'A', quantity: 3, sellingPrice: 2400, listPrice: 3000 };
const priceDefinition = { calculatedSellingPrice: 2300, sellingPrices: [{ quantity: 2 }] };

test('goods by weight, whose prices are for a kilo, cost as much for a unit as they did before offers', () => {
  // Half a kilo at 4000 a kilo costs 2000. `sellingPrice` is for the unit already and isn't
  // multiplied.
  const papaya = { ...line, unitMultiplier: 0.5, sellingPrice: 2000, price: 4000, listPrice: 4000 };
  const told = asLine(papaya as unknown as OrderFormLine);
  expect(told).toMatchObject({ sellingPrice: 2000, price: 2000, listPrice: 2000 });
  // The result no longer has `unitMultiplier`, so a second pass multiplies by 1 and changes
  // nothing.
  expect(asLine(told)).toEqual(told);
});

// "tres" is no number, so the 2 priced units count; without those the quantity is 1. A missing
// price is 2300 from `priceDefinition`, or else the list price of 3000.
test.each([
  ['its name in the platform', { uniqueId: undefined }, { uniqueId: '9001' }],
  ['its units', { quantity: 'tres', priceDefinition }, { quantity: 2 }],
  ['all that tells its units', { quantity: undefined }, { quantity: 1 }],
  ['its price', { sellingPrice: undefined, priceDefinition }, { sellingPrice: 2300 }],
  ['every price but one', { sellingPrice: undefined }, { sellingPrice: 3000 }],
  [
    'the price of a service',
    {
      offerings: [
        { id: '77', name: 'Instalación' },
        { id: '78', name: 'Soporte', price: 5 },
      ],
    },
    { offerings: [{ id: '78', name: 'Soporte', price: 5 }] },
  ],
])('a line that lacks %s is still one', (_, told, known) => {
  const odd = { ...line, ...told } as unknown as OrderFormLine;
  expect(asLine(odd)).toMatchObject({ id: '9001', ...known });
});
