import type { CompiledHooks } from '@/framework/documents';
import { askHook } from '@/framework/requests/askHook';
import { answered, readPart, type Reply } from '@/framework/requests/Reply';
import { findAgain, findByIdentifier } from '@/state/catalog/catalogRequests';
import type { NormalizedProduct } from '@/state/catalog/types';
import { collectAvailable } from '@/state/recommendations/collectAvailable';
import type { Shopper } from '@/state/recommendations/readShopper';
import { shelfMemory } from '@/state/recommendations/shelfMemory';

import { getCategoryName } from './getCategoryName';
import { reportShelf } from './shelfReports';
import type { Recommended, ShelfWish } from './types';

const enough = 10;

export const isLiquors = ({ category }: ShelfWish): boolean =>
  category?.toLowerCase() === 'licores';

interface Ways {
  /** Where the part begins that is wanted. */
  from: number;
  /** Shows what there is while more is asked for. */
  show: (products: NormalizedProduct[]) => void;
  /** Finds what stands there when nothing is popular. */
  search: () => Promise<Reply<NormalizedProduct[]>>;
}

/**
 * What customers like this one buy most. The shelf begins with what was recommended in the last run of the app, and
 * what the next run begins with is asked for meanwhile. A later read leaves each product in its place, with today's
 * price and stock: if another took its place, a customer might add the wrong one. Others come behind them, where too
 * few can be had or somebody scrolls on.
 */
export async function findMostPopular(
  hooks: CompiledHooks,
  wish: ShelfWish,
  shopper: Shopper,
  { from, show, search }: Ways,
): Promise<Reply<NormalizedProduct[]>> {
  const levels = levelsOf(wish);
  const memory = shelfMemory(shopper, Object.values(levels).join());
  const { find, recommend, collect, named } = askService(hooks, levels, shopper, show);
  const { shown } = memory;
  let products: NormalizedProduct[];
  if (from > 0) products = await collect([]);
  else if (shown) {
    show(shown);
    const now = await findAgain(hooks, 'useProductsByIdentifier', shown);
    if (now.came !== 'answer') return now;
    products = [...new Set([...now.answer, ...(await collect(now.answer))])];
  } else {
    const news = recommend();
    const last = await find(await memory.recall());
    products = await collect(last.came === 'answer' ? last.answer : [], news);
    news.then(() => memory.remember([...named]));
  }
  const found = products.length > 0 ? answered(products) : await search();
  if (found.came === 'answer' && from === 0) memory.keep(found.answer);
  return found;
}

function askService(
  hooks: CompiledHooks,
  levels: ReturnType<typeof levelsOf>,
  { user, address }: Shopper,
  show: Ways['show'],
) {
  /** The ids of all that was recommended. */
  const named = new Set<string>();
  const find = (ids: string[]) => findByIdentifier(hooks, 'useProductsByIdentifier', ids);

  async function recommend(): Promise<Reply<string[]>> {
    const reply = await askHook<Recommended>(hooks, 'useGetMostPopular', {
      userId: user?.id ?? '',
      postalCode: address?.postalCode ?? '',
      geoCoordinates: address?.geoCoordinates ?? '',
      ...levels,
    });
    const ids = readPart(reply, ({ recommendations }) => recommendations.productList?.map(String));
    if (ids.came === 'answer') for (const id of ids.answer) named.add(id);
    return ids;
  }

  /** Adds what is recommended to what is known. A failure leaves what was found before it. */
  const collect = (known: NormalizedProduct[], ...asked: ReturnType<typeof recommend>[]) =>
    collectAvailable(
      enough,
      async () => {
        const ids = await (asked.shift() ?? recommend());
        const found = ids.came === 'answer' ? await find(ids.answer) : ids;
        if (found.came === 'answer') return found.answer;
        console.warn('error fetching data most popular');
        reportShelf('EMPTY_RESPONSE', user);
        return undefined;
      },
      { known, show },
    );

  return { find, recommend, collect, named };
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
