/*
 * Turns the category tree into nested menu entries, keeping only categories that some product
 * carries. The ids gathered from the products decide what stays at each level, and the paths are
 * joined from the slugs on the way down. A department's entries take one of two forms, depending
 * on whether anything sold lies at the third level.
 */
import type { Category, Product } from '../catalog/types';

/** The app's menu of one store: whatever it has goods in, three levels deep. */
export function buildMenu(
  departments: Category[],
  products: Product[],
  pictureOf: (name: string) => string,
) {
  // Products list their categories from the department down, so a sold leaf brings its ancestors
  // into the set as well.
  const sold = new Set(products.flatMap(({ categories }) => categories.map(({ id }) => id)));
  const inside = ({ children }: Category) => children.filter(({ id }) => sold.has(id));

  const pathOf = (...place: Category[]) =>
    ['plp-search', ...place.map(({ slug }) => slug)].join('/');

  const shelf = (...place: Category[]) => {
    // With two places subCategory stays undefined.
    const [department, category, subCategory] = place.map(({ slug }) => slug);
    const { name } = place.at(-1)!;
    return { name, status: true, path: pathOf(...place), department, category, subCategory };
  };

  /** Without subcategories it leads to its list. */
  const card = (department: Category, category: Category) => ({
    name: category.name,
    status: true,
    type: 'categories',
    typeAdd: 'subcategories',
    index: category.id,
    image: pictureOf(category.slug),
    path: pathOf(department, category),
    children: inside(category).map((each) => shelf(department, category, each)),
  });

  return {
    departments: departments
      .filter(({ id }) => sold.has(id))
      .map((department) => {
        const { name, slug } = department;
        const categories = inside(department);
        const head = { name, status: true, type: 'department', image: pictureOf(slug) };
        // One category with sold subcategories is enough to give the whole department cards; its
        // other categories then become cards with empty children.
        return categories.some((category) => inside(category).length > 0)
          ? {
              ...head,
              typeAdd: 'categories',
              levelType: 'sublevels',
              children: categories.map((category) => card(department, category)),
            }
          : {
              ...head,
              typeAdd: 'subcategories',
              levelType: 'listshowcase',
              children: categories.map((category) => shelf(department, category)),
            };
      }),
  };
}
