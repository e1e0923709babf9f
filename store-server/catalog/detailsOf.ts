import { type Details, details } from './goods/details';
import type { Good } from './goods/readGoods';

/** What is told of a good: of itself, or else of its kind. Of most there is only a plain text. */
export function detailsOf({ slug, description, categories }: Good): Details {
  const names = [slug, ...categories.map(({ name }) => name).reverse()];
  const found = names.find((name) => Object.hasOwn(details, name));
  if (found === undefined) return { description };
  const told = details[found]!;
  return { ...told, description: told.description.replace('{text}', description) };
}
