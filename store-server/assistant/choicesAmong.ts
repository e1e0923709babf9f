import type { Product } from '../catalog/types';
import type { Choice } from './types';
import { wordsOf } from './wordsOf';

const most = 4;

/** What customers can choose from among products: their kinds or else their brands. Nothing where all are alike. */
export function choicesAmong(products: Product[]): Choice[] {
  const kinds = groupBy(products, ({ categories }) => categories.at(-1)!.name);
  const choices = kinds.length > 1 ? kinds : groupBy(products, ({ brand }) => brand.name);
  return choices.length > 1 ? choices.slice(0, most) : [];
}

/** Groups products by a name, the largest group first. */
function groupBy(products: Product[], nameOf: (product: Product) => string): Choice[] {
  const groups = new Map<string, Product[]>();
  for (const product of products) {
    const name = nameOf(product);
    // Fruit and vegetables have no brand.
    if (name) groups.set(name, [...(groups.get(name) ?? []), product]);
  }
  return [...groups]
    .map(([name, products]) => ({ name, words: wordsOf(name), products }))
    .sort((one, other) => other.products.length - one.products.length);
}
