import type { Order } from '../customers/types';
import type { Store } from '../openStore';
import { isExpress, planDelivery } from './planDelivery';

export const stepNames = ['ALISTAMIENTO', 'DESPACHO', 'LLEGADA A PUNTO', 'ENTREGA'] as const;

export interface Step {
  name: (typeof stepNames)[number];
  /** Nothing for what hasn't happened yet. */
  start?: Date;
  end?: Date;
}

const minute = 60_000;

/** What time it is in the store, whose clock can be turned. */
export const nowIn = ({ minutesAhead }: Store): Date =>
  new Date(Date.now() + minutesAhead * minute);

/** The way of an order so far: an order that was cancelled has none. */
export function followOrder(order: Order, store: Store): Step[] {
  const now = nowIn(store).getTime();
  const moments = planSteps(order, store.minutesLate * minute);
  const past = (moment: number) => (moment <= now ? new Date(moment) : undefined);
  return stepNames.map((name, index) => ({
    name,
    start: past(moments[index]!),
    end: past(moments[index + 1]!),
  }));
}

/** When each step begins, and when the last one ends. Whoever is late is so on the way. */
function planSteps(order: Order, delay: number): number[] {
  const bought = order.date.getTime();
  const onTheWay = (moments: number[]) =>
    moments.map((moment, index) => (index < 2 ? moment : moment + delay));
  if (isExpress(order)) return onTheWay([1, 5, 8, 11, 14].map((after) => bought + after * minute));
  const window = planDelivery(order).start.getTime();
  return onTheWay([
    bought + 10 * minute,
    ...[-90, -30, 30, 60].map((after) => window + after * minute),
  ]);
}

/** Where an order is: how many of its steps have begun, and whether it has arrived. */
export function progressOf(order: Order, store: Store) {
  const steps = followOrder(order, store);
  const begun = steps.filter(({ start }) => start).length;
  return { steps, begun, isDelivered: !!steps.at(-1)!.end };
}
