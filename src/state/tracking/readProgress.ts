import type { CompiledHooks } from '@/framework/documents';
import { askOnce } from '@/framework/requests/askOnce';
import { answered } from '@/framework/requests/Reply';

import { statusOption } from '../orders/filterOptions';
import { readStoreRecord } from '../orders/readStoreRecord';
import getOrderStatusInfoVuntal, { type OrderStatusLabel } from '../orders/statusLabels';
import { nextDay } from '../orders/storeOrderTexts';
import { readStatus } from './courier';
import { trackedStep } from './trackedStep';

/** How far an order is, as its card on the home says. */
export interface OrderProgress {
  /** Missing, like `step`, until the courier or the chain has said how far the order is. */
  label?: OrderStatusLabel;
  /** Which of the four steps it is at, the first one being 0. */
  step?: number;
  /** Whether the courier has only confirmed the order, so that there is nobody to chat with yet. */
  isConfirmed?: boolean;
  /** The day on which it is to come, such as "5 mar"; empty where nobody has said. */
  deliveryDay: string;
}

/** What came of the last try to read the record, even if that was nothing. */
const tryRecord = askOnce(
  async (orderId: string, hooks: CompiledHooks) => answered(await readStoreRecord(hooks, orderId)),
  { minutes: 1 / 3 },
);

/**
 * The chain's record gives the delivery day and a cancellation. Both seldom change, so it is read every five minutes. A
 * failure holds for 20 seconds: a home wants to know far more often, and would keep the service in its trouble.
 */
const readRecord = askOnce(
  async (orderId: string, hooks: CompiledHooks) => {
    const tried = await tryRecord(orderId, hooks);
    return tried.came === 'answer' ? tried.answer : tried;
  },
  { minutes: 5 },
);

/** Reads how far an order is. What can't be read stays as it was. */
export async function readProgress(
  hooks: CompiledHooks,
  orderId: string,
  known?: OrderProgress,
): Promise<OrderProgress> {
  const [status, record] = await Promise.all([
    readStatus(hooks, orderId),
    readRecord(orderId, hooks),
  ]);
  const step = status.came === 'answer' ? status.answer : undefined;
  const told = record.came === 'answer' ? record.answer : {};
  const { statusId } = told;
  // The chain's state is used only without an answer of the courier's. It also stands in for the start time, because
  // the chain names only steps that have begun.
  const said = statusOption(statusId)?.option;
  const { orderStatus, orderStatusStep } = step
    ? getOrderStatusInfoVuntal(trackedStep(step), step.start_date, statusId)
    : getOrderStatusInfoVuntal(said, said, statusId);
  const isNews = step || (said && !known?.label) || orderStatus === 'Cancelado';
  return {
    ...(isNews ? { label: orderStatus, step: orderStatusStep } : known),
    isConfirmed: step ? step.name.toLowerCase() === 'confirmado' : known?.isConfirmed,
    deliveryDay: nextDay(told) || known?.deliveryDay || '',
  };
}
