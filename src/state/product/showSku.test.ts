import { seller } from '../catalog/catalogFixtures';
import { productWith } from './productFixtures';
import { showSku } from './showSku';

const fact = (name: string, value: string) => ({ name, values: [value] });
const papaya = productWith(
  ['Peso'],
  {
    pound: { values: ['Libra'], stock: 9, measurementUnit: 'kg', unitMultiplier: 0.5 },
    kilo: {
      values: ['Kilogramo'],
      stock: 9,
      measurementUnit: 'kg',
      unitMultiplier: 1,
      sellers: [
        seller({ AvailableQuantity: 0 }),
        seller(
          { Price: 1000, AvailableQuantity: 4, teasers: [{ name: 'Paga 2 - Lleva 3' }] },
          'Vecina',
        ),
      ],
    },
    piece: { values: ['Unidad'], stock: 0, measurementUnit: 'un', unitMultiplier: 1 },
  },
  { properties: [fact('unit_multiplier', '500'), fact('measurement_unit', 'Gramo')] },
);
const shown = (id: string) =>
  showSku(
    papaya,
    papaya.items.find(({ itemId }) => itemId === id),
  );

test('a SKU has a price of its own, also by the gram', () => {
  expect(shown('pound')).toMatchObject({ id: 'pound', price: { value: 225 }, pum: 0.45 });
  expect(shown('kilo').pum).toBe(1);
  expect(shown('piece').pum).toBeFalsy();
});

test('it is that of the first seller who has it, with what that one offers', () => {
  expect(shown('kilo')).toMatchObject({
    images: [{ url: 'https://example.co/kilo.png' }],
    price: { itemId: 'kilo', value: 1000, AvailableQuantity: 4, sellerId: 'vecina' },
    payXGetYFlagItem: { moreForLess: { payX: '2', getY: '3' } },
  });
  expect(shown('piece').price).toMatchObject({ sellerId: 'norvanta', AvailableQuantity: 0 });
});

test('of a choice that nobody sells there is a picture, and nothing to buy', () => {
  const { id, price, pum, images } = shown('ton');
  expect({ id, price, pum }).toEqual({ id: '', price: undefined, pum: undefined });
  expect(images).toEqual(papaya.images);
});
