import type { Category } from '../catalog/types';

/** A category as the platform answers it, below the categories that it stands in. */
export function presentCategory(category: Category, above: Category[] = []): object {
  const { id, name, slug, children } = category;
  const path = [...above, category];
  return {
    cacheId: id,
    id,
    name,
    slug,
    href: path.map((step) => `/${step.slug}`).join(''),
    titleTag: name,
    metaTagDescription: name,
    hasChildren: children.length > 0,
    children: () => children.map((child) => presentCategory(child, path)),
  };
}
