import type { CompiledHooks } from '@/framework/documents';
import { askHook } from '@/framework/requests/askHook';
import { readPart, type Reply } from '@/framework/requests/Reply';
import { findByIdentifier } from '@/state/catalog/catalogRequests';
import type { NormalizedProduct } from '@/state/catalog/types';
import { collectAvailable } from '@/state/recommendations/collectAvailable';
import type { Shopper } from '@/state/recommendations/readShopper';

import { getCategoryName } from './getCategoryName';
import { reportShelf } from './shelfReports';
import type { Recommended, ShelfWish } from './types';

const shown = 10;

export const isLiquors = ({ category }: ShelfWish): boolean =>
  category?.toLowerCase() === 'licores';

/** What customers like this one buy most. A failure leaves what was found before it. */
export const findMostPopular = (hooks: CompiledHooks, wish: ShelfWish, shopper: Shopper) =>
  collectAvailable(shown, async () => {
    const reply = await askForPopular(hooks, wish, shopper);
    if (reply.came === 'answer') return reply.answer;
    console.warn('error fetching data most popular');
    reportShelf('EMPTY_RESPONSE', shopper.user);
    return undefined;
  });

async function askForPopular(
  hooks: CompiledHooks,
  wish: ShelfWish,
  { user, address }: Shopper,
): Promise<Reply<NormalizedProduct[]>> {
  const reply = await askHook<Recommended>(hooks, 'useGetMostPopular', {
    userId: user?.id ?? '',
    postalCode: address?.postalCode ?? '',
    geoCoordinates: address?.geoCoordinates ?? '',
    ...levelsOf(wish),
  });
  const ids = readPart(reply, ({ recommendations }) => recommendations.productList);
  return ids.came === 'answer'
    ? findByIdentifier(hooks, 'useProductsByIdentifier', ids.answer)
    : ids;
}

function levelsOf(wish: ShelfWish) {
  const { category_l1, analyticsTag } = wish;
  const isNamed = category_l1 && analyticsTag?.includes('MostPopular');
  return {
    category_l1: isNamed ? getCategoryName(category_l1) : category_l1,
    ...(isLiquors(wish)
      ? { category_l2: 'Licores', category_l3: 'Aperitivos', filter_level: 'L2' }
      : { category_l2: 'Not Available', category_l3: 'Not Available', filter_level: 'L1' }),
  };
}
