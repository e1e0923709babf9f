import type { CompiledHooks } from '@/framework/documents';
import { findByIdentifier } from '@/state/catalog/catalogRequests';

import { collectAvailable } from './collectAvailable';
import { getCategoryName } from './getCategoryName';
import type { Shopper } from './readShopper';
import { reportShelf } from './shelfReports';
import type { ShelfWish } from './types';

const shown = 10;

export const isLiquors = ({ category }: ShelfWish): boolean =>
  category?.toLowerCase() === 'licores';

/** What customers like this one buy most. A failure leaves what was found before it. */
export const findMostPopular = (hooks: CompiledHooks, wish: ShelfWish, shopper: Shopper) =>
  collectAvailable(shown, async () => {
    const { user, address } = shopper;
    const answer = await hooks.useGetMostPopular?.({
      userId: user?.id ?? '',
      postalCode: address?.postalCode ?? '',
      geoCoordinates: address?.geoCoordinates ?? '',
      ...levelsOf(wish),
      hooks,
    });
    const ids: string[] | undefined = answer?.useGetMostPopular?.recommendations?.productList;
    if (ids?.length === 0) return [];
    const products = ids && (await findByIdentifier(hooks, 'useProductsByIdentifier', ids));
    if (!products) {
      console.warn('error fetching data most popular');
      reportShelf('EMPTY_RESPONSE', user);
    }
    return products;
  });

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
