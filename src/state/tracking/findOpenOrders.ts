import type { CompiledHooks } from '@/framework/documents';
import { askHookInTime } from '@/framework/requests/askHook';
import { askOnce } from '@/framework/requests/askOnce';
import { answered, nothing, readPart, type Reply } from '@/framework/requests/Reply';
import { watchForSignOut } from '@/framework/storage/sessionCookies';

import type { OrderSummary } from '../orders/NormalizeOrders';
import { readOrder } from '../orders/readOrder';
import { filterOrdersBySalesChannel, searchOrders } from '../orders/searchOrders';
import { isOfChain } from '../orders/sellers';
import { cancellationRequested, isClosed } from '../orders/statusLabels';
import { readTime } from '../orders/times';
import { expressChannel, mainChannel } from '../store/activeSalesChannel';
import { followFoundOrders } from './followExpressOrders';

/** Each store has a home, which follows the orders of that store alone. */
export type Home = 'main' | 'express';

const channels: Record<Home, number> = { main: mainChannel, express: expressChannel };

/**
 * The ids of the orders that a home follows; `readShown` gives the ids of those that it shows by then. Nobody who has bought
 * something is left without any order, so a search that finds none has no say.
 */
export async function findOpenOrders(
  hooks: CompiledHooks,
  home: Home,
  readShown: () => string[],
): Promise<Reply<string[]>> {
  const hasSignedOut = watchForSignOut();
  const found = await searchOrders(hooks);
  if (found.came !== 'answer') return nothing;
  if (!found.answer.length) return answered(readShown());
  const open = filterOrdersBySalesChannel(found.answer, channels[home]).filter(
    ({ status }) => !isClosed(status),
  );
  for (const { id, status } of open) {
    // Reading it notes the wish, which may have been told right before the app was closed, or on another phone.
    if (status === cancellationRequested) readOrder(hooks, id);
  }
  const ids =
    home === 'main' ? await ofTheChain(open, hooks, readShown) : placedSince(monthAgo(), open);
  if (hasSignedOut()) return nothing;
  // Those of the last 24 hours: the list tells the day alone.
  if (home === 'express') followFoundOrders(hooks, placedSince(Date.now() - 2 * day, open));
  return answered(ids);
}

/** The day on which an order was placed, as the search writes it. */
function dayOf({ creationDate }: OrderSummary): number {
  const [day = 0, month = 0, year = 0] = creationDate.split('/').map(Number);
  return new Date(year, month - 1, day).getTime();
}

const placedSince = (time: number, orders: OrderSummary[]): string[] =>
  orders.filter((order) => dayOf(order) >= time).map(({ id }) => id);

const monthAgo = (): number => {
  const date = new Date();
  return date.setMonth(date.getMonth() - 1);
};

const day = 24 * 60 * 60_000;

/**
 * Partners bring their orders themselves: only those of the chain's own shops can be followed. The oldest first. Where
 * it can't be read whose order it is, it stays as it was.
 */
async function ofTheChain(
  orders: OrderSummary[],
  hooks: CompiledHooks,
  readShown: () => string[],
): Promise<string[]> {
  const sorted = [...orders].sort((one, other) => dayOf(one) - dayOf(other));
  const origins = await Promise.all(sorted.map(({ id }) => readOrigin(id, hooks)));
  const ids = sorted.map(({ id }) => id);
  const shown = readShown();
  return ids.filter((id, index) => {
    const origin = origins[index]!;
    if (origin.came !== 'answer') return origin.came === 'nothing' && shown.includes(id);
    const { merchant, date } = origin.answer;
    return isOfChain(merchant) && date >= Date.now() - 7 * day;
  });
}

/** Who sells an order, and when it was placed: neither changes. */
const readOrigin = askOnce(async (orderId: string, hooks: CompiledHooks) =>
  readPart(
    await askHookInTime<{ merchantName?: string; creationDate?: string }>(
      hooks,
      'useGetOrderVtex',
      { env: { orderId } },
    ),
    ({ merchantName, creationDate }) => ({
      merchant: merchantName,
      date: readTime(creationDate)?.getTime() ?? 0,
    }),
  ),
);
