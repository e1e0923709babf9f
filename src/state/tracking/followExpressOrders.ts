import { create } from 'zustand';

import { takeTurns } from '@/device/takeTurns';
import type { CompiledHooks } from '@/framework/documents';
import { stateMachines } from '@/framework/machines/stateMachines';
import { askOnce } from '@/framework/requests/askOnce';
import { answered, nothing, type Reply } from '@/framework/requests/Reply';

import type { OrderInProgressEntry } from '../machines/cartManager/definition';
import { filterOrdersBySalesChannel, searchOrders } from '../orders/searchOrders';
import { meansCancelled } from '../orders/statusLabels';
import { readTime } from '../orders/times';
import { onSignOut } from '../session/onSignOut';
import { expressChannel } from '../store/activeSalesChannel';
import { calculateMinutes } from './calculateMinutes';
import { type CourierStatus, isDelivered, readStatus, readSteps } from './courier';
import { calculateTimeRemaining } from './promise';

/** What the courier has last told of an order. */
export interface CourierNews {
  status: CourierStatus;
  /** It hadn't come when its time was up. */
  isLate: boolean;
  /** How long it took, once it has come. */
  minutes?: number;
}

/**
 * What the courier has told of express orders, by their ids. Only what is told in this run of the app counts: any
 * earlier word may be hours old.
 */
export const useCourierNews = create<Record<string, CourierNews>>(() => ({}));
onSignOut(() => useCourierNews.setState({}, true));

const inTurn = takeTurns();

/**
 * Finds out how the express orders stand that are on their way, for all who want to know it at about the same time. The
 * machine remembers what the next run of the app needs. What can't be read stays as it was.
 */
export const followExpressOrders = askOnce(
  (_orderIds: string, hooks: CompiledHooks) => inTurn(() => askAround(hooks)),
  { minutes: 0.25 },
);

const ordersInProgress = (): OrderInProgressEntry[] =>
  stateMachines.getData('cartManager')?.context.ordersStatuses?.isInProgress ?? [];

async function askAround(hooks: CompiledHooks): Promise<Reply<unknown>> {
  const known = useCourierNews.getState();
  const isOpen = ({ orderId }: OrderInProgressEntry) =>
    !known[orderId] || !isDelivered(known[orderId].status);
  if (!ordersInProgress().some(isOpen)) return answered(undefined);

  const found = await searchOrders(hooks);
  if (found.came !== 'answer') return found;
  for (const { id, status } of filterOrdersBySalesChannel(found.answer, expressChannel)) {
    if (meansCancelled(status)) {
      stateMachines.send('cartManager', 'REMOVE_USER_ORDER_IN_PROGRESS', { orderId: id });
    }
  }
  if (!found.answer.length) {
    useCourierNews.setState({}, true);
    return found;
  }
  const news = await Promise.all(
    ordersInProgress()
      .filter(isOpen)
      .map((order) => hear(hooks, order)),
  );
  if (news.includes(undefined)) console.log('Error fetching current order status');
  useCourierNews.setState(Object.fromEntries(news.filter((one) => one !== undefined)));
  return found;
}

/** Asks the courier about an order. Nothing when it doesn't tell. */
async function hear(
  hooks: CompiledHooks,
  { orderId, value, id, startDate }: OrderInProgressEntry,
): Promise<[orderId: string, CourierNews] | undefined> {
  const reply = await readStatus(hooks, orderId);
  if (reply.came !== 'answer') return undefined;
  const status = reply.answer;
  const hasCome = isDelivered(status);
  const hasJustBegun = !startDate && !!readTime(status.start_date);
  const steps = hasCome || hasJustBegun ? await readSteps(hooks, orderId) : nothing;
  // The customer is told that it has come together with how long it took.
  if (hasCome && steps.came !== 'answer') return undefined;

  const told = steps.came === 'answer' ? steps.answer : [];
  const start = startDate ?? (readTime(told[0]?.start_date) && told[0]!.start_date);

  if (status.id !== id || start !== startDate || (hasCome && value)) {
    stateMachines.send('cartManager', 'SET_USER_ORDER_IN_PROGRESS', {
      orderId,
      id: status.id,
      startDate: start,
      value: !hasCome,
      // One that has come is never called late any more.
      ...(hasCome && { isDelayed: true }),
    });
  }
  return [
    orderId,
    {
      status,
      isLate: !hasCome && calculateTimeRemaining(start ?? '') === 0,
      minutes: hasCome ? calculateMinutes(told) : undefined,
    },
  ];
}
