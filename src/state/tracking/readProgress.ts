import type { CompiledHooks } from '@/framework/documents';
import { askOnce } from '@/framework/requests/askOnce';

import { statusOption } from '../orders/filterOptions';
import { readStoreRecord } from '../orders/readStoreRecord';
import getOrderStatusInfoVuntal, { type OrderStatusLabel } from '../orders/statusLabels';
import { shortDay } from '../orders/times';
import { readStatus } from './courier';
import { trackedStep } from './trackedStep';

/** How far an order is, as its card on the home says. */
export interface OrderProgress {
  /** Missing, with the step, as long as nobody has told how far it is. */
  label?: OrderStatusLabel;
  /** Which of the four steps it is at, the first one being 0. */
  step?: number;
  /** Whether the courier has only confirmed it: nobody can be written to yet. */
  isConfirmed?: boolean;
  /** The day on which it is to come, such as "5 mar"; empty where nobody has said. */
  deliveryDay: string;
}

/** It tells of the day and of a cancellation: both seldom change. */
const readRecord = askOnce(
  (orderId: string, hooks: CompiledHooks) => readStoreRecord(hooks, orderId),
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
  const { statusId, shippingData } = record.came === 'answer' ? record.answer : {};
  // The chain says less than the courier, and only of what has begun.
  const said = statusOption(statusId)?.option;
  const { orderStatus, orderStatusStep } = step
    ? getOrderStatusInfoVuntal(trackedStep(step), step.start_date, statusId)
    : getOrderStatusInfoVuntal(said, said, statusId);
  const isNews = step || (said && !known?.label) || orderStatus === 'Cancelado';
  return {
    ...(isNews ? { label: orderStatus, step: orderStatusStep } : known),
    isConfirmed: step ? step.name.toLowerCase() === 'confirmado' : known?.isConfirmed,
    deliveryDay:
      shortDay(shippingData?.logisticsInfo?.[0]?.shippingEstimateDate) || known?.deliveryDay || '',
  };
}
