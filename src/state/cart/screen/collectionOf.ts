import type { CartItem } from '../types';

/** The first of these categories that the cart has something of decides. */
const collections = [
  { category: 'Supermercado', id: 10591 },
  { category: 'Medicamentos', id: 169 },
];

/** The collection from which something else would go with the cart; an empty text where none does. */
export const collectionOf = (items: CartItem[]): number | '' =>
  collections.find(({ category }) =>
    items.some(({ categories }) => categories?.some((path) => path.includes(category))),
  )?.id ?? '';
