import type { NormalizedProduct, ProductPrice } from './types';

/** Products as cards get them, for tests and the gallery. */

export const priceOf = (value: number, fields: Partial<ProductPrice> = {}): ProductPrice => ({
  itemId: '9001',
  value,
  listPrice: value,
  sellerName: 'Norvanta',
  sellerId: '1',
  AvailableQuantity: 7,
  discountPercentage: 0,
  tcDiscount: { id: 'tcnPrice', value },
  ...fields,
});

export const rice: NormalizedProduct = {
  id: '9001',
  brand: 'Granavera',
  name: 'Arroz blanco premium Granavera x 1 kg',
  slug: '/arroz-blanco-premium-granavera-x-1-kg/p',
  price: priceOf(5450),
  unitMeasurement: 'gr',
  pum: 5.45,
  variants: [
    {
      id: '9001',
      options: [
        { id: 'Color', displayName: 'Color', values: [{ label: '#000000' }, { label: '#fff' }] },
        { id: 'Talla', displayName: 'Talla', values: [{ label: 'M/L' }] },
      ],
      availableForSale: true,
      availableQuantity: 7,
    },
  ],
  availableQuantityInfo: 7,
  categories: ['/Supermercado/Despensa/Arroz/'],
};
