import { rice } from '../catalog/cardFixtures';
import { draftOf } from './CartItemDraft';

const skuSpecifications = [{}];
const size = [{ displayName: 'Talla', value: 'S' }];
const own = [
  { displayName: 'Talla', value: 'M/L' },
  { displayName: 'Color', value: '#000000' },
];

test('a product becomes one unit of its SKU', () => {
  expect(draftOf({ ...rice, id: 'product', maximum_units_to_sell: '12' })).toMatchObject({
    id: '9001',
    path: '/arroz-blanco-premium-granavera-x-1-kg/p',
    pum: 'gr a $ 5,45',
    quantity: 1,
    maximum_units_to_sell: '12',
    price: rice.price,
  });
  expect(draftOf({ ...rice, pum: 0 }).pum).toBeUndefined();
  expect(draftOf({ ...rice, unitMeasurement: undefined }).pum).toBeUndefined();
});

test.each([
  ['its own SKU on cards', { skuSpecifications }, true, own],
  ['the choice of the page', { skuSpecifications }, false, size],
  ['nothing to choose', {}, true, size],
  ['no such variant', { skuSpecifications, variants: [] }, true, size],
])('%s', (_, fields, defaultMode, expected) => {
  const draft = draftOf({ ...rice, ...fields }, { selectedSku: size, defaultMode });
  expect(draft.selectedSku).toEqual(expected);
});
