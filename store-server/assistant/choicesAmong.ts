import type { Product } from '../catalog/types';
import type { Choice } from './types';
import { wordsOf } from './wordsOf';

const most = 4;

/** What she can ask back with: the kinds that were found, or else the brands; nothing where all are alike. */
export function choicesAmong(products: Product[]): Choice[] {
  const kinds = groupBy(products, ({ categories }) => categories.at(-1)!.name);
  const choices = kinds.length > 1 ? kinds : groupBy(products, ({ brand }) => brand.name);
  return choices.length > 1 ? choices.slice(0, most) : [];
}

/** Those with the most products first. */
function groupBy(products: Product[], nameOf: (product: Product) => string): Choice[] {
  const groups = new Map<string, Product[]>();
  for (const product of products) {
    const name = nameOf(product);
    // What comes from a market has no brand.
    if (name) groups.set(name, [...(groups.get(name) ?? []), product]);
  }
  return [...groups]
    .map(([name, products]) => ({ name, words: wordsOf(name), products }))
    .sort((one, other) => other.products.length - one.products.length);
}
