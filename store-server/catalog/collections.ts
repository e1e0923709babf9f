/*
 * Decides in which of the chain's lists a product stands. Each entry of the table pairs a
 * collection with a rule, and a product gets the collections of all rules that hold, so it can be
 * in several or in none. The rules read brand, categories and the first SKU's offer, and their
 * type leaves out the collections, which are still to be worked out.
 */
import type { Collection, Product } from './types';

type Uncollected = Omit<Product, 'collections'>;

/**
 * Takes the names first and returns the rule for a product. Names are compared exactly, accents
 * included, at any level of the categories, so renaming a category in the goods empties its list
 * silently.
 */
const isIn =
  (...names: string[]) =>
  ({ categories }: Uncollected) =>
    categories.some(({ name }) => names.includes(name));

/**
 * The share taken off the list price, by the first SKU alone; discounts of other variants don't
 * count. With a price of 7500 and a list price of 10000 it is 1 - 0.75 = 0.25, which puts the
 * product into both "¡Super ofertas!" and "Precios rojos". Equal prices give 0 and neither.
 */
function discountOf({ skus }: Uncollected) {
  const { price, listPrice } = skus[0]!.offer;
  return 1 - price / listPrice;
}

/** The lists that the chain's people keep, each with the rule by which they choose. */
const lists: [Collection, holds: (product: Uncollected) => boolean][] = [
  [{ id: '13361', name: '¡Super ofertas!' }, (product) => discountOf(product) > 0],
  [{ id: '24251', name: 'Precios rojos' }, (product) => discountOf(product) > 0.18],
  [{ id: '28831', name: 'Paga 2 lleva 3' }, ({ skus }) => !!skus[0]!.offer.payLess],
  [
    { id: '10591', name: 'Nuestras marcas' },
    ({ brand }) => ['Norvanta', 'Doña Norva'].includes(brand.name),
  ],
  [
    { id: '29238', name: 'Lonchera' },
    isIn('Pasabocas', 'Dulces y Chocolatinas', 'Jugos y Refrescos', 'Galletas'),
  ],
  [
    { id: '19279', name: 'Huevos, Lácteos y Derivados' },
    isIn('Lácteos', 'Huevos y Derivados Lácteos'),
  ],
  [{ id: '19280', name: 'Congelados' }, isIn('Congelados', 'Helados y Paletas')],
  [{ id: '161', name: 'Premium' }, isIn('Whisky', 'Vinos', 'Delicatessen', 'Pescadería')],
  [{ id: '169', name: 'Medicamentos' }, isIn('Medicamentos')],
];

/**
 * Keeps the order of the table, and collectionsOf hands out these same objects.
 */
export const collections = lists.map(([collection]) => collection);

/**
 * The result follows the order of the table, not how well a rule fits, and is empty when no rule
 * holds.
 */
export const collectionsOf = (product: Uncollected): Collection[] =>
  lists.filter(([, holds]) => holds(product)).map(([collection]) => collection);
