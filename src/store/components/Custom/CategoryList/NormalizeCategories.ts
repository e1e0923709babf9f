import { ofShape, type Shape } from '@/framework/utilities/ofShape';
import { readEach } from '@/framework/utilities/readEach';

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

const category = { name: 'text', slug: 'text' } as const;
const shape: Shape<CategoryNode[]> = [
  { ...category, children: [{ ...category, children: [category] }] },
];

/** The departments, named in capitals, with all that lies under them. */
const NormalizeCategories = (departments: CategoryNode[]): CategoryNode[] =>
  readEach(ofShape(shape, departments) ?? [], ({ id, name, slug, hasChildren, children }) => ({
    id,
    name: name.toUpperCase(),
    slug,
    hasChildren,
    children,
  }));

export default NormalizeCategories;
