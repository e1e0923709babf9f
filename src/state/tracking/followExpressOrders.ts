import { create } from 'zustand';

import { takeTurns } from '@/device/takeTurns';
import type { CompiledHooks } from '@/framework/documents';
import { stateMachines } from '@/framework/machines/stateMachines';
import { askHookInTime } from '@/framework/requests/askHook';
import { askOnce } from '@/framework/requests/askOnce';
import { answered, nothing, readPart, type Reply } from '@/framework/requests/Reply';
import { watchForSignOut } from '@/framework/storage/sessionCookies';
import { storageHelper } from '@/framework/storage/storageHelper';

import type { OrderInProgressEntry } from '../machines/cartManager/definition';
import { wasCancelled } from '../orders/cancellations';
import type { OrderSummary } from '../orders/NormalizeOrders';
import type { OrderDocument } from '../orders/OrderDocument';
import { searchOrders } from '../orders/searchOrders';
import { isClosed } from '../orders/statusLabels';
import { readTime } from '../orders/times';
import { onSignOut } from '../session/onSignOut';
import { calculateMinutes } from './calculateMinutes';
import { type CourierStatus, isDelivered, readStatus, readSteps } from './courier';
import { calculateTimeRemaining } from './promise';

/** What is known of an order on its way. */
export interface CourierNews {
  /** The courier's last answer. */
  status: CourierStatus;
  /** Whether its 15 minutes are over and it isn't delivered yet. */
  isLate: boolean;
  /** How long it took, once it has come. */
  minutes?: number;
  /** Whether the platform's search finds any orders of the customer. If not, the home doesn't show this one. */
  isListed: boolean;
}

/**
 * What the courier has said about express orders, by their ids. It isn't stored, because it would be out of date after
 * a restart.
 */
export const useCourierNews = create<Record<string, CourierNews>>(() => ({}));
onSignOut(() => useCourierNews.setState({}, true));

const ordersInProgress = (): OrderInProgressEntry[] =>
  stateMachines.getData('cartManager')?.context.ordersStatuses?.isInProgress ?? [];

/** Whether the courier has told that an order has come. */
function hasCome(orderId: string): boolean {
  const news = useCourierNews.getState()[orderId];
  return !!news && isDelivered(news.status);
}

/** Follows an express order that was bought at this time, until the customer has read that it was delivered. */
export function followExpressOrder(orderId: string, startDate: string): void {
  const order = { orderId, value: true, isDelayed: false, id: 0 };
  stateMachines.send('cartManager', 'SET_USER_ORDER_IN_PROGRESS', { ...order, orderPlaced: true });
  // The machine takes a new order without its time, so a second message adds it.
  stateMachines.send('cartManager', 'SET_USER_ORDER_IN_PROGRESS', { ...order, startDate });
}

const hour = 60 * 60_000;

/** The platform's clock may be ahead of the phone's: a start that lies ahead has just been. */
const isWithin = (time: number, start?: string): boolean =>
  (readTime(start)?.getTime() ?? 0) > Date.now() - time;

/** Orders are followed for a day: nobody needs to be told weeks later that one has come. */
export const isRecent = (start?: string): boolean => isWithin(24 * hour, start);

/** Notes that the customer has read that an order was delivered, so that they are told only once on this phone. */
export const noteDeliveryTold = (orderId: string) => storageHelper.storeData(orderId, true);

/**
 * Follows those of the customer's open express orders that the phone doesn't know, such as after a new sign-in. One whose
 * customer has read that it was delivered or cancelled isn't followed again, though the platform may still list it as
 * open.
 */
export async function followFoundOrders(hooks: CompiledHooks, orderIds: string[]): Promise<void> {
  const hasSignedOut = watchForSignOut();
  const isKnown = (id: string) =>
    hasCome(id) || wasCancelled(id) || ordersInProgress().some(({ orderId }) => orderId === id);
  const follow = async (orderId: string) => {
    const paid = await readPaid(orderId, hooks);
    if (paid.came !== 'answer' || !isRecent(paid.answer)) return;
    const wasTold = (await storageHelper.getData(orderId)) !== null;
    if (!wasTold && !hasSignedOut() && !isKnown(orderId)) followExpressOrder(orderId, paid.answer);
  };
  await Promise.all(orderIds.filter((id) => !isKnown(id)).map(follow));
}

/** When an order was paid: its 15 minutes count from then. */
const readPaid = askOnce(
  async (orderId: string, hooks: CompiledHooks) =>
    readPart(
      await askHookInTime<OrderDocument>(hooks, 'useGetOrderVtex', { env: { orderId } }),
      ({ authorizedDate }) => readTime(authorizedDate)?.toISOString(),
    ),
  { minutes: 60 },
);

const inTurn = takeTurns();

/**
 * Asks the courier about all express orders that are on their way. Calls within a few seconds share one answer. The
 * machine stores what the next run of the app needs. An order whose state can't be read stays as it was.
 */
export const followExpressOrders = askOnce(
  (_orderIds: string, hooks: CompiledHooks) => inTurn(() => askAround(hooks)),
  { minutes: 0.25 },
);

async function askAround(hooks: CompiledHooks): Promise<Reply<unknown>> {
  for (const { orderId, startDate } of ordersInProgress()) {
    // One without a time gets it with the courier's answer.
    if (startDate && !isRecent(startDate)) {
      stateMachines.send('cartManager', 'REMOVE_USER_ORDER_IN_PROGRESS', { orderId });
    }
  }
  const isOpen = ({ orderId }: OrderInProgressEntry) => !hasCome(orderId);
  if (!ordersInProgress().some(isOpen)) return answered(undefined);

  // This search also removes cancelled orders from the machine.
  const found = await searchOrders(hooks);
  const news = await Promise.all(
    ordersInProgress()
      .filter(isOpen)
      .map((order) => hear(hooks, order, found)),
  );
  if (news.includes(undefined)) console.log('Error fetching current order status');
  useCourierNews.setState(Object.fromEntries(news.filter((one) => one !== undefined)));
  return found;
}

/** Asks the courier about an order. Nothing when it doesn't tell. */
async function hear(
  hooks: CompiledHooks,
  { orderId, value, id, startDate }: OrderInProgressEntry,
  found: Reply<OrderSummary[]>,
): Promise<[orderId: string, CourierNews] | undefined> {
  const reply = await readStatus(hooks, orderId);
  if (reply.came !== 'answer') {
    const isUnlisted =
      found.came === 'answer' &&
      !found.answer.some((order) => order.id === orderId && !isClosed(order.status));
    // Neither the courier nor the platform knows the order. In the first hour they may still learn of it. Later it must
    // be somebody else's, such as a guest's, and is no longer followed.
    if (reply.came === 'refusal' && isUnlisted && !isWithin(hour, startDate)) {
      stateMachines.send('cartManager', 'REMOVE_USER_ORDER_IN_PROGRESS', { orderId });
    }
    return undefined;
  }
  const status = reply.answer;
  const isHere = isDelivered(status);
  const [paid, steps] = await Promise.all([
    readPaid(orderId, hooks),
    isHere ? readSteps(hooks, orderId) : nothing,
  ]);
  // The notice of a delivery says how long it took, so it waits until the steps can be read.
  if (isHere && steps.came !== 'answer') return undefined;
  const start = paid.came === 'answer' ? paid.answer : startDate;

  if (status.id !== id || start !== startDate || (isHere && value)) {
    stateMachines.send('cartManager', 'SET_USER_ORDER_IN_PROGRESS', {
      orderId,
      id: status.id,
      startDate: start,
      value: !isHere,
      // `isDelayed` means that the customer has read of a delay: after the delivery there is no more notice of one.
      ...(isHere && { isDelayed: true }),
    });
  }
  const isListed =
    found.came === 'answer'
      ? found.answer.length > 0
      : !!useCourierNews.getState()[orderId]?.isListed;
  return [
    orderId,
    {
      status,
      isLate: !isHere && calculateTimeRemaining(start ?? '') === 0,
      minutes: steps.came === 'answer' ? calculateMinutes(steps.answer) : undefined,
      isListed,
    },
  ];
}
