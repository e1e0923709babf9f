import { isSoldIn } from '../catalog/isSoldIn';
import type { Catalog, Category } from '../catalog/types';

/** The app's menu: whatever the store of a sales channel has goods in, three levels deep. */
export function buildMenu(
  { departments, products }: Catalog,
  salesChannel: string,
  pictureOf: (name: string) => string,
) {
  const sold = new Set(
    products
      .filter((product) => isSoldIn(product, salesChannel))
      .flatMap(({ categories }) => categories.map(({ id }) => id)),
  );
  const inside = ({ children }: Category) => children.filter(({ id }) => sold.has(id));

  const entry = (...path: Category[]) => {
    const slugs = path.map(({ slug }) => slug);
    const [department, category, subCategory] = slugs;
    return {
      name: path.at(-1)!.name,
      status: true,
      type: subCategory ? 'subcategories' : 'categories',
      path: `plp-search/${slugs.join('/')}`,
      department,
      category,
      subCategory,
    };
  };

  /** Without subcategories it leads to its list. */
  const card = (department: Category, category: Category) => ({
    ...entry(department, category),
    index: category.id,
    image: pictureOf(category.slug),
    typeAdd: 'subcategories',
    levelType: 'listshowcase',
    children: inside(category).map((shelf) => entry(department, category, shelf)),
  });

  return {
    departments: departments
      .filter(({ id }) => sold.has(id))
      .map((department) => {
        const { name, slug } = department;
        const categories = inside(department);
        const head = { name, status: true, type: 'department', image: pictureOf(slug) };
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
              children: categories.map((category) => entry(department, category)),
            };
      }),
  };
}
