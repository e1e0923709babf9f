import { updateQuantitiesAndFindMissing } from './updateQuantitiesAndFindMissing';

const rice = { id: '1', quantity: 3, name: 'Arroz' };
const coffee = { id: '2', quantity: 1, name: 'Café' };

test.each([
  ['no cart', undefined, [rice, coffee], [], [rice, coffee]],
  [
    'a cart with one of them',
    [{ id: '1', quantity: 2, uniqueId: 'a' }],
    [rice, coffee],
    [{ ...rice, quantity: 5, uniqueId: 'a' }],
    [coffee],
  ],
  ['a SKU on two lines', [], [rice, coffee, rice], [], [{ ...rice, quantity: 6 }, coffee]],
  [
    'such a SKU in the cart',
    [{ id: '1', quantity: 2, uniqueId: 'a' }],
    [rice, rice],
    [{ ...rice, quantity: 8, uniqueId: 'a' }],
    [],
  ],
])('%s', (_, inCart, ordered, updatedProducts, missingProducts) => {
  const split = updateQuantitiesAndFindMissing(inCart, ordered);
  expect(split).toEqual({ updatedProducts, missingProducts });
});
