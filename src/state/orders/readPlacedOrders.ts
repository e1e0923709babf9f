import type { CompiledHooks } from '@/framework/documents';
import { askHookInTime } from '@/framework/requests/askHook';
import { nothing, readPart, type Reply } from '@/framework/requests/Reply';
import { watchForSignOut } from '@/framework/storage/sessionCookies';

import { isSignedIn } from '../session/isSignedIn';
import { askAsCustomer } from '../token/askAsCustomer';
import { findPurchase } from './purchases';
import type { PlacedOrder } from './types';

/** The platform may take some seconds to know of an order that it has just taken. */
const pauses = [0, 2000, 5000];

/** The orders of a purchase, of which there is at least one. */
export async function readPlacedOrders(
  hooks: CompiledHooks,
  orderGroup: string,
): Promise<Reply<PlacedOrder[]>> {
  const hasSignedOut = watchForSignOut();
  let orders: Reply<PlacedOrder[]> = nothing;
  for (const pause of pauses) {
    await new Promise((resolve) => setTimeout(resolve, pause));
    if (hasSignedOut()) return nothing;
    const reply = await askAsCustomer(hooks, () =>
      askHookInTime<{ ProductSearch?: PlacedOrder[] }>(hooks, 'useOrderPlaced', {
        input: { orderGroup },
      }),
    );
    orders = readPart(reply, ({ ProductSearch: found }) => (found?.length ? found : undefined));
    // Asking again is of no use here: the platform shows a purchase to its signed-in buyer alone.
    const isForOthers = !isSignedIn() || findPurchase(orderGroup)?.isOthers;
    if (orders.came === 'answer' || (orders.came === 'refusal' && isForOthers)) break;
  }
  return orders;
}
