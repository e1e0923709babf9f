/*
 * Checks how the platform's answer becomes the one entry of a `ProductsCart`: its lines are
 * described with their pictures, and its total is worked out from the totalizers rather than from
 * the lines.
 */
import { NormalizeCartProducts, normalizerIds } from './NormalizeCartProducts';

const items = { id: 'Items', name: 'Productos', value: 10000 };
const discounts = { id: 'Discounts', name: 'Descuentos', value: -1500 };

test('keeps the lines and totals of the cart as the platform has them', () => {
  // The category numbers are out of order on purpose: they are read as 7, 73, 731, which puts
  // "Despensa" before "Granos" and "Arroz". Of the two sizes only the first is kept, and the price
  // of 0 makes the line free.
  const line = {
    id: '7',
    name: 'Arroz',
    quantity: 2,
    uniqueId: 'A1',
    availability: 'available',
    additionalInfo: { brandName: 'Diana' },
    productCategories: { 731: 'Arroz', 7: 'Despensa', 73: 'Granos' },
    skuSpecifications: [{ fieldName: 'Tamaño', fieldValues: ['1 kg', '2 kg'] }],
    detailUrl: '/arroz/p',
    sellingPrice: 0,
    isGift: true,
    imageUrls: { at3x: 'https://pictures.example/3.png' },
  };
  const cart = { items: [line, { ...line, imageUrls: null }], totalizers: [items, discounts] };
  const [{ products, total, totalizers }] = NormalizeCartProducts(cart as never);
  expect(products).toEqual([
    {
      id: '7',
      name: 'Arroz',
      brand: 'Diana',
      categories: ['/Despensa/', '/Despensa/Granos/', '/Despensa/Granos/Arroz/'],
      quantity: 2,
      selectedSku: [{ displayName: 'Tamaño', value: '1 kg' }],
      selectedSkuImage: '',
      uniqueId: 'A1',
      availability: 'available',
      path: '/arroz/p',
      isFree: true,
      isGift: true,
      images: [{ imageId: '1', url: 'https://pictures.example/3.png' }],
    },
    expect.objectContaining({ id: '7', images: [] }),
  ]);
  expect([total, totalizers]).toEqual([8500, [items, discounts]]);
});

// Ids count in either case, and a discount is subtracted whatever its sign: 10000 less 1500 is
// 8500 with -1500 as well as with 1500. A missing totalizer counts as 0.
test.each([
  [
    [
      { ...items, id: 'ITEMS' },
      { ...discounts, value: 1500 },
    ],
    8500,
  ],
  [[items], 10000],
  [[], 0],
  [undefined, 0],
])('the total of %j is %d', (totalizers, total) => {
  // Without `items` the entry's `products` is undefined, which `toEqual` treats like a missing
  // key.
  expect(NormalizeCartProducts({ totalizers })).toEqual([{ total, totalizers }]);
});

test('tells the numbers of products as texts', () => {
  expect(normalizerIds([{ id: 12 }, { id: '34' }])).toEqual(['12', '34']);
});
