import type { CatalogProduct, CatalogSeller, CatalogSku, CommercialOffer, Teaser } from './types';

/** Small products of the catalogue, for tests. */

export const seller = (
  offer: Partial<CommercialOffer> = {},
  sellerName = 'Norvanta',
): CatalogSeller => ({
  sellerId: sellerName.toLowerCase(),
  sellerName,
  commertialOffer: { Price: 450, ListPrice: 500, AvailableQuantity: 7, ...offer },
});

export const sku = (itemId: string, ...sellers: CatalogSeller[]): CatalogSku => ({
  itemId,
  images: [{ imageUrl: `https://example.co/${itemId}.png`, imageId: itemId }],
  sellers,
});

export const product = (
  items: CatalogSku[],
  fields: Partial<CatalogProduct> = {},
): CatalogProduct => ({
  productId: '300',
  productName: 'Arroz',
  link: '/arroz/p',
  linkText: 'arroz',
  items,
  ...fields,
});

export const teaser = (name: string, effects: Record<string, string>): Teaser => ({
  name,
  effects: { parameters: Object.entries(effects).map(([name, value]) => ({ name, value })) },
});
