import type { MegaMenu, MegaMenuEntry } from '@/state/machines/cmsManager/types';

import {
  normalizeCategoryName,
  normalizeDepartmentName,
  normalizeSubCategoryName,
} from './categoryNames';

/** A level of the menu. */
export interface MenuPage {
  section: 'departments' | 'Categorías' | 'SubCategorias';
  values: MegaMenuEntry[];
  /** The name of the entry that opened the level; empty at the top. */
  name: string;
  /** The name of the level from which it was opened. */
  lastName: string;
}

/** Whatever lies under a hidden entry can't be reached either. */
const shown = (entries?: MegaMenuEntry[]) => entries?.filter(({ status }) => status === true) ?? [];

export const topPage = (menu?: MegaMenu): MenuPage => ({
  section: 'departments',
  values: shown(menu?.departments),
  name: '',
  lastName: '',
});

/** The level that an entry of another one opens. */
export function nextPage(from: MenuPage, entry: MegaMenuEntry) {
  const hasCategories =
    from.section === 'departments' &&
    entry.levelType !== 'listshowcase' &&
    entry.typeAdd !== 'subcategories';
  return {
    section: hasCategories ? 'Categorías' : 'SubCategorias',
    values: shown(entry.children),
    name: entry.name ?? '',
    lastName: from.name,
  } satisfies MenuPage;
}

/** The list that an entry's shelf begins. One whose place in the catalogue isn't told is searched for. */
export function listOf({ path, name = '', collection, ...entry }: MegaMenuEntry): string {
  if (path?.trim()) return path.trim();
  const place = [entry.department, entry.category, entry.subCategory].filter(Boolean).join('/');
  if (collection) return `plp-search/${place}?collection=${collection}`;
  return `plp-search/${place || `?term=${encodeURIComponent(name)}`}`;
}

/** What the shelf of recommendations above a column of shelves is chosen by. */
export function recommenderFilter({ values: [first], lastName }: MenuPage) {
  const isUnderCategory = lastName !== '';
  return {
    filterLevel: isUnderCategory ? ('L3' as const) : ('L2' as const),
    department: normalizeDepartmentName(first?.department),
    category: normalizeCategoryName(first?.category),
    subCategory: normalizeSubCategoryName(isUnderCategory ? first?.subCategory : ''),
  };
}
