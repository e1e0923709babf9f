import { settings } from '@/device/settings';

import type {
  CatalogAnswer,
  CatalogProduct,
  CatalogProperty,
  CatalogSku,
  ProductImage,
  ProductPrice,
  ProductVariant,
} from '../types';
import { listOffers } from './offers';

/** What the forms of a product have in common. */

export const firstSku = ({ items }: CatalogProduct) => items?.[0];
export const firstSeller = (product: CatalogProduct) => firstSku(product)?.sellers?.[0];
export const firstSellerStock = (product: CatalogProduct) =>
  firstSeller(product)?.commertialOffer.AvailableQuantity || 0;

export const imagesOf = (sku?: CatalogSku): ProductImage[] | undefined =>
  sku?.images?.length
    ? sku.images.map(({ imageUrl, ...image }) => ({ ...image, url: imageUrl }))
    : undefined;

/** Some brands begin with the markup of their logo. */
const brandOf = ({ brand }: CatalogProduct) => brand?.replace(/<image[^>]*>/i, '').trim();

/** A product's path in the store: links may name the platform's own portal. */
export const pathInStore = (link: string | undefined) =>
  link?.replace(settings.NORVANTA_PORTAL ?? '', '');

export const propertyOf = (
  { properties }: Pick<CatalogProduct, 'properties'>,
  name: string,
  key: keyof Pick<CatalogProperty, 'name' | 'originalName'> = 'name',
) => properties?.find((property) => property[key] === name)?.values?.[0];

export const maximumUnits = (product: CatalogProduct) =>
  propertyOf(product, 'Maximum_units_to_sell', 'originalName');

/** The unit in which its price can be compared with others', and that price. */
export function unitPriceOf(product: Pick<CatalogProduct, 'properties'>, price?: ProductPrice) {
  const multiplier = Number.parseFloat(propertyOf(product, 'unit_multiplier') ?? '');
  return {
    unitMeasurement: propertyOf(product, 'measurement_unit'),
    pum: price && multiplier ? price.value / multiplier : undefined,
  };
}

export const normalizeVariant = (skus: CatalogSku[] = []): ProductVariant[] =>
  skus.map((sku) => {
    const stock = sku.sellers?.[0]?.commertialOffer.AvailableQuantity;
    return {
      id: sku.itemId,
      name: sku.name,
      images: imagesOf(sku),
      options: (sku.variations ?? []).map(({ name, values = [] }) => ({
        id: name,
        displayName: name,
        values: values.map((label) =>
          label.startsWith('#') ? { label, hexColors: label } : { label },
        ),
      })),
      availableForSale: (stock ?? 0) > 0,
      availableQuantity: stock,
    };
  });

export const variantsWithoutImages = (skus?: CatalogSku[]): ProductVariant[] =>
  normalizeVariant(skus).map(({ images, ...variant }) => variant);

/** What lists, shelves and suggestions show alike. */
export const listFields = (product: CatalogProduct, price?: ProductPrice) => ({
  brand: brandOf(product),
  name: product.productName,
  path: product.link,
  description: product.description,
  slug: pathInStore(product.link),
  price,
  images: imagesOf(firstSku(product)),
  payXGetYFlagItem: listOffers(firstSeller(product)),
  skuSpecifications: product.skuSpecifications,
  productClusters: product.productClusters,
  categoryId: product.categoryId,
  categories: product.categories,
  maximum_units_to_sell: maximumUnits(product),
  ...unitPriceOf(product, price),
});

/** One page of normalized products, whichever of its two shapes the answer has. */
export function toPage<Product>(
  answer: CatalogAnswer | null | undefined,
  normalize: (product: CatalogProduct) => Product,
): [{ recordsFiltered?: number; products?: Product[] }] {
  if (!answer) return [{ recordsFiltered: undefined, products: undefined }];
  const { recordsFiltered, products = [] } = Array.isArray(answer) ? { products: answer } : answer;
  return [{ recordsFiltered, products: (products ?? []).map(normalize) }];
}
