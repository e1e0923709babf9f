/*
 * Counts how many of the found products share each department, category, subcategory and brand,
 * and marks the values that are already selected.
 */
import type { Product } from '../catalog/types';
import type { Facet } from './searchProducts';

/**
 * A selected facet is matched by these keys together with the value's name, not its id.
 */
const groups = [
  { name: 'Departamento', key: 'category-1', valueOf: ({ categories }: Product) => categories[0] },
  { name: 'Categoría', key: 'category-2', valueOf: ({ categories }: Product) => categories[1] },
  { name: 'Subcategoría', key: 'category-3', valueOf: ({ categories }: Product) => categories[2] },
  { name: 'Marca', key: 'brand', valueOf: ({ brand }: Product) => brand },
];

/** What a found list can be narrowed down to, and how much would remain. */
export const countFacets = (products: Product[], selected: Facet[]) =>
  groups.map(({ name, key, valueOf }) => {
    // A Map keeps the order in which values first turn up among the products.
    const values = new Map<string, { id: string; name: string; quantity: number }>();
    for (const product of products) {
      const value = valueOf(product);
      // A product without a third category, for instance, is not counted under Subcategoría.
      if (!value) continue;
      const quantity = (values.get(value.id)?.quantity ?? 0) + 1;
      values.set(value.id, { id: value.id, name: value.name, quantity });
    }
    return {
      name,
      values: [...values.values()].map((value) => ({
        ...value,
        key,
        value: value.name,
        selected: selected.some((facet) => facet.key === key && facet.value === value.name),
      })),
    };
  });
