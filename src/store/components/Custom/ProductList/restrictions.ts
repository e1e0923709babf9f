import { withoutAccents } from '@/framework/utilities/withoutAccents';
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

const energyDrinksCollection = '25239';

/** Not "Bebidas no alcohólicas", and not "Copas para vino". */
const liquor =
  /licor|vinos|^vino|cerveza|aguardiente|whiske?y|\bron(es)?\b|vodka|tequila|ginebra|champa[gn]|espumoso|brandy|cocteles|bebidas alcoholicas/;

/** The collections that the menu has under a name of liquor, wherever the content team has put it. */
export const liquorCollections = (menu?: Partial<MegaMenu>): string[] =>
  extractCollections(menu?.departments ?? []);

function extractCollections(entries: MegaMenuEntry[], isWithinLiquor = false): string[] {
  if (!Array.isArray(entries)) {
    console.warn('⚠️ extractCollections recibió un valor no iterable:', entries);
    return [];
  }
  return entries.flatMap(({ name, category, collection, children }) => {
    const isLiquor = isWithinLiquor || liquor.test(withoutAccents(`${name},${category}`));
    return [
      ...(isLiquor && collection ? [String(collection)] : []),
      ...extractCollections(children ?? [], isLiquor),
    ];
  });
}

/** The one notice that a list shows. */
export function findNotice(
  messages: RestrictedMessages | undefined,
  { collection, category }: Place = {},
  liquors: string[],
  { isCigarettesRestricted, isEnergyDrinksRestricted }: Restrictions,
): string | undefined {
  const number = /\d+/.exec(collection ?? '')?.[0];
  return firstNotice(messages, {
    energyDrinks: isEnergyDrinksRestricted || number === energyDrinksCollection,
    cigarettes: isCigarettesRestricted,
    liquor: plain(category) === 'licores' || (!!number && liquors.includes(number)),
  });
}

/** The one notice on the page of a product with these paths of categories. */
export function findProductNotice(
  messages: RestrictedMessages | undefined,
  categories: string[] = [],
): string | undefined {
  // A product's card has the names of its categories, and the whole product their slugs.
  const paths = categories.map((path) => withoutAccents(path).replaceAll(' ', '-'));
  const isIn = (slug: string) => paths.some((path) => path.includes(slug));
  return firstNotice(messages, {
    energyDrinks: isIn('isotonicos'),
    cigarettes: isIn('cigarrillos-y-vaporizadores'),
    liquor: isIn('licores'),
  });
}

const kinds = ['energyDrinks', 'cigarettes', 'liquor'] as const;

/** The first notice that applies and isn't switched off. */
function firstNotice(
  messages: RestrictedMessages = {},
  applies: Partial<Record<keyof RestrictedMessages, boolean>>,
): string | undefined {
  const kind = kinds.find((each) => applies[each] && messages[each]?.showRestriction);
  return kind && messages[kind]?.message;
}
