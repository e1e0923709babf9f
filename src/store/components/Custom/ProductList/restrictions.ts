import type { MegaMenu, MegaMenuEntry } from '@/state/machines/cmsManager/types';

import type { RestrictedMessages } from './types';

type Place = Partial<Record<'collection' | 'category' | 'subCategory', string>>;

export interface Restrictions {
  isCigarettesRestricted?: boolean;
  isEnergyDrinksRestricted?: boolean;
}

/** An address has the name of a category or its slug. */
const plain = (name = '') => name.toLowerCase().replaceAll('-', ' ');

/** What the categories of a list say about its goods. */
export function readRestrictions({ category, subCategory }: Place = {}): Restrictions {
  const names = [plain(category), plain(subCategory)];
  return {
    isCigarettesRestricted: names[0] === 'cigarrillos y vaporizadores',
    isEnergyDrinksRestricted: names.some((name) => name.endsWith('energizantes')),
  };
}

/** Where the menu keeps the departments whose collections are of liquor. */
const liquorDepartments = [2, 10];
const energyDrinksCollection = '25239';

export const liquorCollections = (menu?: Partial<MegaMenu>): string[] =>
  liquorDepartments.flatMap((place) =>
    extractCollections(menu?.departments?.[place]?.children ?? []),
  );

function extractCollections(entries: MegaMenuEntry[]): string[] {
  if (!Array.isArray(entries)) {
    console.warn('⚠️ extractCollections recibió un valor no iterable:', entries);
    return [];
  }
  return entries.flatMap(({ collection, children }) => [
    ...(collection ? [collection] : []),
    ...extractCollections(children ?? []),
  ]);
}

/** The one notice that a list shows. */
export function findNotice(
  { energyDrinks, cigarettes, liquor }: RestrictedMessages = {},
  { collection, category }: Place = {},
  liquors: string[],
  { isCigarettesRestricted, isEnergyDrinksRestricted }: Restrictions,
): string | undefined {
  const number = /\d+/.exec(collection ?? '')?.[0];
  const isLiquor = plain(category) === 'licores' || (!!number && liquors.includes(number));
  const notices = [
    isEnergyDrinksRestricted || number === energyDrinksCollection ? energyDrinks : undefined,
    isCigarettesRestricted ? cigarettes : undefined,
    isLiquor ? liquor : undefined,
  ];
  return notices.find((notice) => notice?.showRestriction)?.message;
}
