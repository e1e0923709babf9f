import type { CompiledHooks } from '@/framework/documents';

import { skuWithoutPage } from '../cart/productLine';
import type { CartItem } from '../cart/types';
import { findByIdentifier, searchCatalog } from '../catalog/catalogRequests';
import type { NormalizedProduct } from '../catalog/types';
import { getCategoriesSponsoredProducts, getPersonalizeCheckout } from './checkoutOffers';
import { collectAvailable } from './collectAvailable';
import { findUserId } from './findUserId';
import type { Shopper } from './readShopper';

const shown = 12;
/** How many of them are recommended, and how many sponsored, where both are shown. */
const mix = { recommended: 7, sponsored: 5 };

/** What goes with this line of the cart, to be offered before the customer pays. */
export async function findLastCraving(
  hooks: CompiledHooks,
  line: CartItem,
  { user, address }: Pick<Shopper, 'user' | 'address'>,
): Promise<NormalizedProduct[]> {
  const [userId, sponsored] = await Promise.all([findUserId(hooks, user), findSponsored(hooks)]);
  const wish = {
    userId,
    itemId: line.id,
    ...levelsOf(line),
    postalCode: address?.postalCode ?? '',
    geoCoordinates: address?.geoCoordinates ?? '',
  };
  const asked = new Set<string>();
  return collectAvailable(shown, async () => {
    const recommended = (await getPersonalizeCheckout(wish)) ?? [];
    const ids = isMixed(line)
      ? [...recommended.slice(0, mix.recommended), ...sponsored.slice(0, mix.sponsored)]
      : recommended.slice(0, shown);
    const unknown = [...new Set(ids.map(String))].filter((id) => !asked.has(id));
    // All of them were looked up already: the next answer may bring others.
    if (unknown.length === 0) return [];
    for (const id of unknown) asked.add(id);
    const found = await findByIdentifier(hooks, 'useProductPersonalizeById', unknown);
    if (found.came !== 'answer') return undefined;
    return found.answer.map((product) =>
      sponsored.includes(String(product.productId)) ? { ...product, isSponsored: true } : product,
    );
  });
}

function levelsOf({ categories: [path = ''] = [] }: CartItem) {
  const [category_l1, category_l2, category_l3] = [
    ...path.split('/').filter(Boolean),
    ...Array.from({ length: 3 }, () => 'Not Available'),
  ] as [string, string, string];
  return { category_l1, category_l2, category_l3 };
}

const isMixed = ({ id, categories = [] }: CartItem): boolean =>
  id !== skuWithoutPage && categories.some((path) => /supermercado|medicamentos/i.test(path));

/** Of the two sponsored collections the one that the catalogue answers first. */
async function findSponsored(hooks: CompiledHooks): Promise<string[]> {
  const { collection1, collection2 } = (await getCategoriesSponsoredProducts()) ?? {};
  // A search without a collection would find the whole catalogue.
  const collections = [collection1, collection2].filter((collection) => !!collection);
  const searches = collections.map(async (collection) => {
    const reply = await searchCatalog(hooks, { collection, from: 0, to: shown - 1 });
    if (reply.came === 'answer') {
      return (reply.answer.products ?? []).map(({ productId }) => String(productId));
    }
    console.warn('not collection products found');
    throw new Error('No answer');
  });
  return Promise.any(searches).catch(() => []);
}
