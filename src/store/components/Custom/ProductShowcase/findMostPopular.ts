import type { CompiledHooks } from '@/framework/documents';
import { askHook } from '@/framework/requests/askHook';
import { answered, readPart, type Reply } from '@/framework/requests/Reply';
import { asSoldNow } from '@/state/catalog/asSoldNow';
import { findByIdentifier } from '@/state/catalog/catalogRequests';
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
  /** Shows what there is while more is asked for. */
  show?: (products: NormalizedProduct[]) => void;
  /** Finds what stands there when nothing is popular. */
  search: () => Promise<Reply<NormalizedProduct[]>>;
}

/**
 * What customers like this one buy most. It stays the same in one run of the app: customers would add what has just taken
 * the place of something else.
 */
export async function findMostPopular(
  hooks: CompiledHooks,
  wish: ShelfWish,
  shopper: Shopper,
  { show, search }: Ways,
): Promise<Reply<NormalizedProduct[]>> {
  const levels = levelsOf(wish);
  const memory = shelfMemory(shopper, Object.values(levels).join());
  const service = askService(hooks, levels, shopper);
  const reply = memory.shown
    ? await asToday(memory.shown, service)
    : answered(await begin(memory, service, show));
  const isEmpty = reply.came === 'answer' && reply.answer.length === 0;
  const found = isEmpty ? await search() : reply;
  if (found.came === 'answer') memory.keep(found.answer);
  return found;
}

/**
 * Begins with what was recommended in the last run, and asks meanwhile what the next one begins with. That shows at once
 * only where too little of the former can be had.
 */
async function begin(
  memory: ReturnType<typeof shelfMemory>,
  { find, recommend, findRecommended, recommended }: Service,
  show: Ways['show'],
): Promise<NormalizedProduct[]> {
  const news = recommend();
  const last = await find(await memory.recall());
  const products = await collectAvailable(
    enough,
    (pass) => findRecommended(pass === 0 ? news : recommend()),
    { known: last.came === 'answer' ? last.answer : [], show },
  );
  news.then(() => memory.remember([...recommended]));
  return products;
}

/** Each product in its place, as it is sold by now, and more behind them where too few can be had. */
async function asToday(
  shown: NormalizedProduct[],
  { find, recommend, findRecommended }: Service,
): Promise<Reply<NormalizedProduct[]>> {
  const reply = await find(shown.flatMap(({ productId }) => productId ?? []));
  if (reply.came !== 'answer') return reply;
  const known = shown.map((product) => asSoldNow(product, reply.answer));
  const available = await collectAvailable(enough, () => findRecommended(recommend()), { known });
  return answered([...new Set([...known, ...available])]);
}

type Service = ReturnType<typeof askService>;

function askService(
  hooks: CompiledHooks,
  levels: ReturnType<typeof levelsOf>,
  { user, address }: Shopper,
) {
  /** All ids that the service has named. */
  const recommended = new Set<string>();
  const find = (ids: string[]) => findByIdentifier(hooks, 'useProductsByIdentifier', ids);

  async function recommend(): Promise<Reply<string[]>> {
    const reply = await askHook<Recommended>(hooks, 'useGetMostPopular', {
      userId: user?.id ?? '',
      postalCode: address?.postalCode ?? '',
      geoCoordinates: address?.geoCoordinates ?? '',
      ...levels,
    });
    const ids = readPart(reply, ({ recommendations }) => recommendations.productList?.map(String));
    if (ids.came === 'answer') for (const id of ids.answer) recommended.add(id);
    return ids;
  }

  /** A failure leaves what was found before it. */
  async function findRecommended(asked: ReturnType<typeof recommend>) {
    const ids = await asked;
    const found = ids.came === 'answer' ? await find(ids.answer) : ids;
    if (found.came === 'answer') return found.answer;
    console.warn('error fetching data most popular');
    reportShelf('EMPTY_RESPONSE', user);
    return undefined;
  }

  return { find, recommend, findRecommended, recommended };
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
