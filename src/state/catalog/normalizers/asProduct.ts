import { ofShape, type Shape } from '@/framework/utilities/ofShape';

import type { CatalogProduct, CatalogSku } from '../types';

const property = { name: 'text', originalName: 'text', values: ['text'] } as const;

const skuShape: Shape<CatalogSku> = {
  get kitItems() {
    return [partShape] as const;
  },
  itemId: 'text',
  name: 'text',
  nameComplete: 'text',
  measurementUnit: 'text',
  unitMultiplier: 'number',
  images: [{ imageUrl: 'text' }],
  variations: [{ name: 'text', values: ['text'] }],
  sellers: [
    {
      sellerId: 'text',
      sellerName: 'text',
      commertialOffer: {
        Price: 'number',
        ListPrice: 'number',
        AvailableQuantity: 'number',
        teasers: [{ name: 'text', effects: { parameters: [{ name: 'text', value: 'text' }] } }],
        discountHighlights: [{ name: 'text' }],
      },
    },
  ],
};

const productShape: Shape<CatalogProduct> = {
  productId: 'text',
  productName: 'text',
  productReference: 'text',
  brand: 'text',
  link: 'text',
  linkText: 'text',
  description: 'text',
  categoryId: 'text',
  categories: ['text'],
  categoryTree: [{ href: 'text' }],
  productClusters: [{ id: 'text', name: 'text' }],
  skuSpecifications: [{ field: { name: 'text' }, values: [{ name: 'text' }] }],
  specificationGroups: [{ name: 'text', specifications: [property] }],
  properties: [property],
  items: [skuShape],
};

const partShape: Shape<NonNullable<CatalogSku['kitItems']>[number]> = {
  // A part may be a kit itself.
  get sku() {
    return skuShape;
  },
  get product() {
    return productShape;
  },
};

/**
 * A product of the catalogue as its readers can trust it. Left out are SKUs without an id and sellers without a price,
 * as nothing can be bought there.
 */
export function asProduct(told: CatalogProduct): CatalogProduct {
  const product = ofShape(productShape, told);
  if (!product) throw new TypeError('It is no product');
  return {
    ...product,
    skuSpecifications: product.skuSpecifications?.filter(({ field, values }) => field && values),
    items: product.items?.filter(({ itemId }) => itemId).map(withOffers),
  };
}

const withOffers = (sku: CatalogSku): CatalogSku => ({
  ...sku,
  variations: sku.variations?.filter(({ values }) => values),
  kitItems: sku.kitItems?.map((part) => ({ ...part, sku: part.sku && withOffers(part.sku) })),
  sellers: sku.sellers?.flatMap((seller) => {
    const { Price, ListPrice: told = 0 } = seller.commertialOffer ?? {};
    if (Price === undefined) return [];
    // It may be missing, or be left behind when the price goes up. A lower one would pass for the price with a card.
    const ListPrice = Math.max(Price, told);
    return { ...seller, commertialOffer: { ...seller.commertialOffer, Price, ListPrice } };
  }),
});
