import { useEffect, useEffectEvent, useState } from 'react';

import type { CompiledHooks, HookInput } from '@/framework/documents';
import { askHook } from '@/framework/requests/askHook';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { findAgain, findByIdentifier } from '@/state/catalog/catalogRequests';
import type { NormalizedProduct } from '@/state/catalog/types';
import { collectAvailable } from '@/state/recommendations/collectAvailable';
import { useSalesPlace } from '@/state/store/useSalesPlace';

import type { Recommended } from './types';

const shown = 12;

interface Recommendations {
  /** Written by the service. */
  title: string;
  products: NormalizedProduct[];
  /** Whether a request has failed: there may be more products, or others. */
  hasFailed: boolean;
}

interface Wish {
  /** The screen's hook that recommends. */
  hook: 'useAlsoViewedRecommender' | 'useAlsoViewedUpsell' | 'useCrossellingProducts';
  request: () => HookInput | Promise<HookInput>;
}

/**
 * What the service recommends, as far as it can be bought where the customer shops; nothing until the first answer. A
 * failure leaves that.
 */
export function useRecommendations({ hook, request }: Wish) {
  const { hooks } = useExtension();
  const [shelf, setShelf] = useState<Recommendations>();
  const [attempt, setAttempt] = useState(0);
  const place = useSalesPlace();

  const find = async (show?: (found: Recommendations) => void): Promise<Recommendations> => {
    try {
      return await findRecommended(hooks, hook, await request(), show);
    } catch (error) {
      console.warn('Error fetching personalized products:', error);
      return { title: '', products: [], hasFailed: true };
    }
  };
  const load = useEffectEvent(find);
  useEffect(() => {
    let isCurrent = true;
    const showEarly = (found: Recommendations) => {
      if (isCurrent) setShelf((before) => before ?? found);
    };
    load(showEarly).then((found) => {
      if (isCurrent) setShelf((before) => (found.hasFailed && before) || found);
    });
    return () => {
      isCurrent = false;
    };
  }, [place, attempt]);

  const retry = () => {
    setShelf(undefined);
    setAttempt(attempt + 1);
  };
  /**
   * Asks again, and gives a function that shows the answer in the place of this shelf. A customer who `isAhead` of the
   * first products by then keeps them, as they are sold by now. So does one who would be left without any.
   */
  const renew = async (isAhead: () => boolean) => {
    const others = isAhead() ? undefined : await find();
    if (!shelf || others?.hasFailed) return undefined;
    const found = others?.products.length && !isAhead() ? others : await asToday(hooks, shelf);
    return found.hasFailed ? undefined : () => setShelf((now) => (now === shelf ? found : now));
  };
  return { shelf, retry, renew };
}

async function asToday(hooks: CompiledHooks, shelf: Recommendations): Promise<Recommendations> {
  const now = await findAgain(hooks, 'useProductPersonalizeById', shelf.products);
  if (now.came !== 'answer') return { ...shelf, hasFailed: true };
  return { ...shelf, products: now.answer, hasFailed: false };
}

async function findRecommended(
  hooks: CompiledHooks,
  hook: string,
  request: HookInput,
  show?: (found: Recommendations) => void,
): Promise<Recommendations> {
  let title: string | undefined;
  let hasFailed = false;
  const ask = async () => {
    const reply = await askHook<Recommended>(hooks, hook, request);
    if (reply.came === 'answer') {
      const { recommendations, copyGenAI } = reply.answer;
      const ids = recommendations.productList ?? [];
      // A title that is shown already stays.
      title ??= copyGenAI ?? '';
      if (ids.length === 0) return undefined;
      const found = await findByIdentifier(hooks, 'useProductPersonalizeById', ids);
      if (found.came === 'answer') return bestFirst(found.answer, ids);
    }
    console.warn('Error fetching personalized products');
    hasFailed = true;
    return undefined;
  };
  const read = (products: NormalizedProduct[]) => ({ title: title ?? '', products, hasFailed });
  return read(await collectAvailable(shown, ask, { show: (some) => show?.(read(some)) }));
}

function bestFirst(products: NormalizedProduct[], ids: string[]): NormalizedProduct[] {
  const rank = ({ productId }: NormalizedProduct) => {
    const index = ids.findIndex((id) => String(id) === productId);
    return index < 0 ? ids.length : index;
  };
  return [...products].sort((one, other) => rank(one) - rank(other));
}
