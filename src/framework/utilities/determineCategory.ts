type LinkCategory = 'collection' | 'product' | 'subcategories' | 'categories' | 'department';

/** What a link leads to, as the marketing events name it. */
export function determineCategory(link: string): LinkCategory {
  if (link.includes('?collection=')) return 'collection';
  if (link.includes('product/')) return 'product';
  switch (link.split('/').length) {
    case 4:
      return 'subcategories';
    case 3:
      return 'categories';
    default:
      return 'department';
  }
}
