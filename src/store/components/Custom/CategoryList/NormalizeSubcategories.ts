import { withoutAccents } from '@/framework/utilities/withoutAccents';

import type { CategoryNode } from './NormalizeCategories';

interface ListPlace {
  department?: string;
  category?: string;
  subCategory?: string;
}

/**
 * A name as it can be compared: links hold slugs ("frutas-y-verduras") or names ("Frutas y Verduras"), and both come
 * out the same.
 */
export const plainName = (name = '') =>
  withoutAccents(name)
    .replace(/[^a-z0-9]+/g, ' ')
    .trim();

const find = <Node extends { name: string }>(nodes: Node[] | undefined, name?: string) =>
  nodes?.find((node) => plainName(node.name) === plainName(name));

/** The categories one level below a list's department or category, and where the list is. */
export function NormalizeSubcategories(tree: CategoryNode[], place: ListPlace) {
  const { department, category, subCategory } = place;
  const slugs = [department, category, subCategory];
  const end = slugs.findIndex((slug) => !slug);
  const path = slugs.slice(0, end < 0 ? undefined : end).join('/');

  const { children } = find(tree, department) ?? {};
  return { data: category ? find(children, category)?.children : children, path };
}
