import type { CatalogSearchParams } from './types';

export type ListPlace = Pick<
  CatalogSearchParams,
  'department' | 'category' | 'subCategory' | 'brand' | 'collection' | 'term'
>;

/** A collection's id may have its title behind it: "13361,Precios rojos", or "13361?name=Precios rojos". */
export const collectionId = (collection?: string | number): string | undefined =>
  String(collection ?? '').split(/[,?]/, 1)[0];

/** Which list of the catalogue a route leads to. */
export function readPlace(params: Record<string, any> = {}): ListPlace {
  const { department, category, subCategory, brand, collection, term } = params;
  return { department, category, subCategory, brand, collection: collectionId(collection), term };
}
