import { getSortVariables } from './getSortVariables';

export interface SearchInput {
  search?: string;
  /** A collection to search in. */
  categoryId?: string;
  /** The vendor's name as `vendorKey` writes it. */
  brandId?: string;
  sort?: string;
  locale?: string;
}

/** What the storefront's search documents take. */
export function getSearchVariables({ search, categoryId, brandId, sort, locale }: SearchInput) {
  const conditions = [
    search && `product_type:${search} OR title:${search} OR tag:${search} `,
    brandId && `vendor:${brandId}`,
  ];
  return {
    categoryId,
    query: conditions.filter(Boolean).join('AND '),
    ...getSortVariables(sort, Boolean(categoryId)),
    ...(locale && { locale }),
  };
}
