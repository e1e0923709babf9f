import { bestOffer } from '../catalog/offersOf';
import { slugOf } from '../catalog/slugOf';
import type { Product } from '../catalog/types';
import { Refusal } from '../http/Refusal';
import { perMeasure, skusToChoose } from './presentProduct';

export interface Facet {
  key: string;
  value: string;
}

export interface ProductSearch {
  selectedFacets?: Facet[];
  /** The values of further facets between slashes, and their keys in `map` between commas. */
  query?: string;
  map?: string;
  fullText?: string;
  collection?: string;
  priceRange?: string;
  hideUnavailableItems?: boolean;
  orderBy?: string;
}

/** Categories by their names or slugs, from the department down. */
export const categoryPath = (names: string[]): Facet[] =>
  names.map((value, depth) => ({ key: `category-${depth + 1}`, value }));

/** All products that match, in the order that was asked for. */
export function searchProducts(products: Product[], search: ProductSearch): Product[] {
  const wanted = facetsOf(search).map(({ key, value }) => {
    const isInFacet = facets[key];
    if (!isInFacet) throw new Refusal(400, `The catalogue has no facet "${key}"`);
    return (product: Product) => isInFacet(product, value);
  });
  const order = orders[search.orderBy || 'OrderByScoreDESC'];
  if (!order) throw new Refusal(400, `The catalogue has no order "${search.orderBy}"`);

  const found = products
    .filter(
      (product) =>
        (!search.hideUnavailableItems || shownOffer(product).stock > 0) &&
        wanted.every((isInFacet) => isInFacet(product)),
    )
    .sort(order);
  const { fullText } = search;
  return fullText && order === orders.OrderByScoreDESC ? putMeantFirst(found, fullText) : found;
}

/** Who searches for coffee means coffee, then coffee machines, and a cream with caffeine last. */
function putMeantFirst(found: Product[], text: string): Product[] {
  const term = plain(text).replace(/(es|s)\b/g, '($1)?');
  const begins = [new RegExp(`^${term}\\b`), new RegExp(`^${term}`), /^/];
  const rankOf = ({ name }: Product) => begins.findIndex((begin) => begin.test(plain(name)));
  return begins.flatMap((_, rank) => found.filter((product) => rankOf(product) === rank));
}

/** The search as one list of facets, whatever way each was written. */
function facetsOf({ selectedFacets, query, map, ...search }: ProductSearch): Facet[] {
  const keys = map?.split(',') ?? [];
  const values = query?.split('/').filter(Boolean) ?? [];
  return [
    ...(selectedFacets ?? []),
    ...values.map((value, index) => ({ key: keys[index] ?? 'c', value })),
    // A text with a colon narrows nothing down.
    ...(search.fullText && !search.fullText.includes(':')
      ? [{ key: 'ft', value: search.fullText }]
      : []),
    ...(search.collection ? [{ key: 'productClusterIds', value: search.collection }] : []),
    ...(search.priceRange ? [{ key: 'priceRange', value: search.priceRange }] : []),
  ];
}

const facets: Record<string, (product: Product, value: string) => boolean> = {
  c: ({ categories }, value) => categories.some((category) => isCalled(value, category)),
  'category-1': ({ categories }, value) => isCalled(value, categories[0]),
  'category-2': ({ categories }, value) => isCalled(value, categories[1]),
  'category-3': ({ categories }, value) => isCalled(value, categories[2]),
  brand: ({ brand }, value) => isCalled(value, brand),
  // Each category is a collection too: promotions lead to those.
  productClusterIds: ({ collections, categories }, value) =>
    [...collections, ...categories].some(({ id }) => id === value),
  priceRange: (product, value) => {
    const [from = 0, to = Infinity] = value.split(' TO ').map(Number);
    const { price } = shownOffer(product);
    return price >= from && price <= to;
  },
  // Every region has all the goods.
  'region-id': () => true,
  // Each word begins a word that the product is called by, or its barcode.
  ft: ({ name, brand, categories, skus }, value) => {
    const names = [name, brand.name, ...categories.map((category) => category.name)];
    const text = ` ${plain([...names, ...skus.map((sku) => sku.ean)].join(' '))} `;
    const words = plain(value).split(' ');
    return words[0] !== '' && words.every((word) => says(text, word));
  },
};

const orders: Record<string, (one: Product, other: Product) => number> = {
  OrderByScoreDESC: (one, other) => other.rank - one.rank,
  OrderByTopSaleDESC: (one, other) => other.rank - one.rank,
  OrderByPriceASC: (one, other) => shownOffer(one).price - shownOffer(other).price,
  OrderByPriceDESC: (one, other) => shownOffer(other).price - shownOffer(one).price,
  OrderByNameASC: (one, other) => one.name.localeCompare(other.name, 'es'),
  OrderByNameDESC: (one, other) => other.name.localeCompare(one.name, 'es'),
  OrderByReleaseDateDESC: (one, other) => other.releaseDate.localeCompare(one.releaseDate),
  OrderByBestDiscountDESC: (one, other) => discount(other) - discount(one),
};

/** The offer that stands on the product's card, at the catalogue's price. */
function shownOffer(product: Product) {
  const [sku] = skusToChoose(product);
  return perMeasure(sku!, bestOffer(sku!));
}

function discount(product: Product) {
  const { price, listPrice } = shownOffer(product);
  return 1 - price / listPrice;
}

const isCalled = (value: string, thing?: { id: string; name: string; slug?: string }) =>
  !!thing && [thing.id, thing.name, thing.slug ?? ''].some((name) => plain(name) === plain(value));

/** People look for "limones" and "naranjas", and names say "limón" and "naranja". */
const says = (text: string, word: string) =>
  text.includes(` ${word}`) ||
  [/s$/, /es$/].some((end) => text.includes(` ${word.replace(end, '')} `));

/** A name and its slug are the same text without accents, case and punctuation. */
const plain = (text: string) => slugOf(text).replaceAll('-', ' ');
