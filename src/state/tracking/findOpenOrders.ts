import type { CompiledHooks } from '@/framework/documents';
import { askHookInTime } from '@/framework/requests/askHook';
import { askOnce } from '@/framework/requests/askOnce';
import { answered, nothing, readPart, type Reply } from '@/framework/requests/Reply';
import { watchForSignOut } from '@/framework/storage/sessionCookies';

import type { OrderSummary } from '../orders/NormalizeOrders';
import { readOrder } from '../orders/readOrder';
import { filterOrdersBySalesChannel, searchOrders } from '../orders/searchOrders';
import { isOfChain } from '../orders/sellers';
import { isClosed, meansCancelling } from '../orders/statusLabels';
import { readTime } from '../orders/times';
import { expressChannel, mainChannel } from '../store/activeSalesChannel';
import { followFoundOrders } from './followExpressOrders';

/** Each store has its own home, which shows only that store's orders. */
export type Home = 'main' | 'express';

const channels: Record<Home, number> = { main: mainChannel, express: expressChannel };

/**
 * The ids of the orders that a home shows. `readShown` gives those that it shows already. They stay when the search
 * finds no orders at all, which is wrong for a customer who has bought something.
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
    // Reading the order notes its cancellation, which may have been requested on another phone or just before a
    // restart.
    if (meansCancelling(status)) readOrder(hooks, id);
  }
  const ids =
    home === 'main' ? await ofTheChain(open, hooks, readShown) : placedSince(monthAgo(), open);
  if (hasSignedOut()) return nothing;
  // Only orders of the last 24 hours are followed. This list has no hours, so `followFoundOrders` checks that.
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
 * The ids of the orders of the last week that the chain's own shops deliver, the oldest first: those of partners can't
 * be followed. An order whose seller can't be read stays if it is shown already.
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

/** Who sells an order, and when it was placed. It is read only once, because neither changes. */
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
