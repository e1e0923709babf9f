import { slugOf } from '../catalog/slugOf';
import type { Product } from '../catalog/types';
import { searchProducts } from '../platform/searchProducts';

/** What the shop's search finds for all of the words, or else for the one with the fewest results. */
export function findProducts(products: Product[], words: string[]): Product[] {
  if (!words.length) return [];
  const found = searchProducts(products, { fullText: words.join(' ') });
  if (found.length || words.length === 1) return meant(found, words);
  const [fewest = []] = words
    .filter((word) => !/^\d+$/.test(word))
    .map((word) => findProducts(products, [word]))
    .filter(({ length }) => length > 0)
    .sort((one, other) => one.length - other.length);
  return fewest;
}

/** Leaves out "panela" for who looks for "pan", unless there is nothing else. */
function meant(found: Product[], words: string[]): Product[] {
  const whole = words.map((word) => new RegExp(`\\b${word}(e?s|e)?\\b`));
  const exact = found.filter(({ name, brand, categories }) => {
    const names = [name, brand.name, ...categories.map((category) => category.name)];
    const text = slugOf(names.join(' '));
    return whole.every((word) => word.test(text));
  });
  return exact.length ? exact : found;
}
