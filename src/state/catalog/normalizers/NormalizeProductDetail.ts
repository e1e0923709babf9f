import { isEqual } from '@/framework/utilities/isEqual';

import { getDetailPrice } from '../prices';
import type {
  CatalogProduct,
  CatalogSku,
  CatalogSkuSpecification,
  NormalizedProductDetail,
  SkuSpecification,
} from '../types';
import { asProduct } from './asProduct';
import { detailOffers } from './offers';
import {
  firstSeller,
  firstSellerStock,
  firstSku,
  imagesOf,
  maximumUnits,
  normalizeVariant,
  unitPriceOf,
} from './parts';

export { getDetailPrice as getFirstAvailablePriceAndListPrice };

/** A product with all that its own page shows. No entry where the platform knows of none. */
export function NormalizeProductDetail(told?: CatalogProduct | null): NormalizedProductDetail[] {
  if (!told) return [];
  const product = asProduct(told);
  const price = getDetailPrice(product);
  return [
    {
      id: firstSku(product)?.itemId ?? '',
      productReference: product.productReference,
      brand: product.brand,
      name: product.productName,
      path: product.link,
      slug: product.linkText,
      price,
      images: imagesOf(firstSku(product)),
      description: product.description,
      availableQuantityInfo: firstSellerStock(product),
      specifications: product.properties,
      characteristic: characteristicsOf(product),
      skuSpecifications: normalizeSkus(product.skuSpecifications, product.items),
      variants: normalizeVariant(product.items),
      payXGetYFlagItem: detailOffers(firstSeller(product)),
      items: product.items ?? [],
      categories: (product.categoryTree ?? []).flatMap(({ href }) => href ?? []),
      ...unitPriceOf(product, price),
      productClusters: product.productClusters,
      categoryId: product.categoryId,
      maximum_units_to_sell: maximumUnits(product),
    },
  ];
}

const characteristics = 'Caracteristicas del Producto';

/** The characteristics of a product: its first group of specifications, or the second one behind the filters. */
function characteristicsOf({ specificationGroups: [first, second] = [] }: CatalogProduct) {
  const group = first?.name === 'Filtros' ? second : first;
  return group?.name === characteristics ? group.specifications : undefined;
}

/** Colours are chosen by their pictures, which tell no stock. */
const colour = 'Color';

/** What the customer can choose, each thing once, with the stock behind each choice. */
export function normalizeSkus(
  specifications: CatalogSkuSpecification[] = [],
  skus: CatalogSku[] = [],
): SkuSpecification[] {
  const merged = new Map<string, SkuSpecification>();
  for (const { field, values } of specifications) {
    const { name } = field;
    const known = merged.get(name) ?? { id: name, displayName: name, values: [] };
    merged.set(name, known);
    for (const { name: label } of values) {
      const value = name === colour ? { label } : { label, quantity: stockOf(name, label, skus) };
      if (!known.values.some((earlier) => isEqual(earlier, value))) known.values.push(value);
    }
  }
  return [...merged.values()];
}

const stockOf = (field: string, label: string, skus: CatalogSku[]): number =>
  skus
    .filter(({ variations = [] }) =>
      variations.some(({ name, values }) => name === field && values?.[0] === label),
    )
    .flatMap(({ sellers = [] }) => sellers)
    .map(({ commertialOffer }) => Math.max(0, commertialOffer.AvailableQuantity ?? 0))
    .reduce((sum, stock) => sum + stock, 0);
