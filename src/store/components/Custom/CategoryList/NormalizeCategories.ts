interface Category {
  id: number | string;
  name: string;
  slug: string;
}

export interface CategoryNode extends Category {
  hasChildren?: boolean;
  /** The lower levels are as the platform sends them. */
  children?: (Category & { children?: Category[] })[];
}

/** The departments, named in capitals, with all that lies under them. */
const NormalizeCategories = (departments: CategoryNode[]): CategoryNode[] =>
  departments.map(({ id, name, slug, hasChildren, children }) => ({
    id,
    name: name.toUpperCase(),
    slug,
    hasChildren,
    children,
  }));

export default NormalizeCategories;
