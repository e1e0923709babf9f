import { settings } from '@/device/settings';
import { readEach } from '@/framework/utilities/readEach';

import type {
  CatalogAnswer,
  CatalogProduct,
  CatalogProperty,
  CatalogSku,
  ProductImage,
  ProductPrice,
  ProductVariant,
} from '../types';
import { pictureUrl } from '../pictureUrl';
import { shownChoice } from '../prices';
import { asProduct } from './asProduct';
import { listOffers } from './offers';

/** What the forms of a product have in common. */

export const firstSku = ({ items }: CatalogProduct) => items?.[0];
export const firstSeller = (product: CatalogProduct) => firstSku(product)?.sellers?.[0];
export const firstSellerStock = (product: CatalogProduct) =>
  firstSeller(product)?.commertialOffer.AvailableQuantity || 0;

export const imagesOf = (sku?: CatalogSku): ProductImage[] | undefined =>
  sku?.images?.length
    ? sku.images.map(({ imageUrl, ...image }) => ({ ...image, url: pictureUrl(imageUrl ?? '') }))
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

/** How many of a unit of measure a kilo has. */
const inKilo: Record<string, number> = { gramo: 1000, gr: 1000, g: 1000, kilogramo: 1, kg: 1 };

type MeasuredProduct = Pick<CatalogProduct, 'properties' | 'items' | 'skuSpecifications'>;

/** The unit in which its price can be compared with others', and that price. */
export function unitPriceOf(product: MeasuredProduct, price?: ProductPrice) {
  const amount = price && measureOf(product, price.itemId);
  return {
    unitMeasurement: propertyOf(product, 'measurement_unit'),
    pum: amount ? price.value / amount : undefined,
  };
}

/**
 * How much of its unit of measure a SKU has. The product tells it, unless it is weighed: then each SKU has a weight of
 * its own, and that of one that is sold by the piece isn't known.
 */
function measureOf(product: MeasuredProduct, skuId: string): number | undefined {
  const unit = propertyOf(product, 'measurement_unit')?.toLowerCase() ?? '';
  const sku = product.items?.find(({ itemId }) => itemId === skuId);
  if (sku && isWeighed(sku) && inKilo[unit]) return kilosOf(sku) * inKilo[unit];
  if (sku && isPieceBesideWeights(sku, product)) return undefined;
  // Somebody has typed it, and writes a litre and a half "1,5".
  return Number.parseFloat(propertyOf(product, 'unit_multiplier')?.replace(',', '.') ?? '');
}

const kilosOf = ({ measurementUnit = '', unitMultiplier = 0 }: CatalogSku): number =>
  unitMultiplier / (inKilo[measurementUnit.toLowerCase()] ?? Infinity);

/** Nobody sells a single gram: what is marked so is a package. */
const isWeighed = (sku: CatalogSku): boolean => kilosOf(sku) > 0.001;

function isPieceBesideWeights(sku: CatalogSku, product: MeasuredProduct): boolean {
  const { items = [], skuSpecifications = [] } = product;
  if (isWeighed(sku)) return false;
  if (items.some(isWeighed)) return true;
  // Lists lack SKUs that are sold out, but still name them among the choices.
  const choices = skuSpecifications.flatMap(({ values }) => values.map(({ name }) => name));
  return (
    !!sku.variations?.some(({ values }) => /^unidad$/i.test(values[0] ?? '')) &&
    choices.some((name) => /^(libra|kilogramo)$/i.test(name))
  );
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

/** What lists, shelves and suggestions show alike. The picture and the offer are of what the button adds. */
export function listFields(product: CatalogProduct, price?: ProductPrice) {
  const shown = shownChoice(product);
  return {
    brand: brandOf(product),
    name: product.productName,
    path: product.link,
    description: product.description,
    slug: pathInStore(product.link),
    price,
    images: imagesOf(shown?.sku) ?? imagesOf(firstSku(product)),
    payXGetYFlagItem: listOffers(shown?.seller),
    skuSpecifications: product.skuSpecifications,
    productClusters: product.productClusters,
    categoryId: product.categoryId,
    categories: product.categories,
    maximum_units_to_sell: maximumUnits(product),
    ...unitPriceOf(product, price),
  };
}

/** A product for a list. One whose sellers name no price can't be shown there. */
function asOffered(told: CatalogProduct): CatalogProduct {
  const product = asProduct(told);
  const hasSellers = ({ items }: CatalogProduct) => items?.some(({ sellers }) => sellers?.length);
  if (hasSellers(told) && !hasSellers(product)) throw new TypeError('It has no offer');
  return product;
}

/** One page of normalized products, whichever of its two shapes the answer has. */
export function toPage<Product>(
  answer: CatalogAnswer | null | undefined,
  normalize: (product: CatalogProduct) => Product,
): [{ recordsFiltered?: number; products?: Product[] }] {
  if (!answer) return [{ recordsFiltered: undefined, products: undefined }];
  if (typeof answer !== 'object') throw new TypeError('It is no page');
  const { recordsFiltered, products = [] } = Array.isArray(answer) ? { products: answer } : answer;
  return [
    { recordsFiltered, products: readEach(products, (product) => normalize(asOffered(product))) },
  ];
}
