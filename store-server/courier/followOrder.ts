import type { Order } from '../customers/types';
import type { Store } from '../openStore';
import { isExpress, planDelivery } from './planDelivery';

const stepNames = ['ALISTAMIENTO', 'DESPACHO', 'LLEGADA A PUNTO', 'ENTREGA'] as const;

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

/** The way of an order so far. */
export function followOrder(order: Order, store: Store): Step[] {
  const now = nowIn(store);
  const moments = planSteps(order, store);
  const past = (moment: Date) => (moment <= now ? moment : undefined);
  return stepNames.map((name, index) => ({
    name,
    start: past(moments[index]!),
    end: past(moments[index + 1]!),
  }));
}

/** When each step begins, and when the last one ends. A late order loses its time on the way to the customer. */
export function planSteps(order: Order, store: Store): Date[] {
  const after = (start: Date, minutes: number[]) =>
    minutes.map((each) => new Date(start.getTime() + each * minute));
  const late = (minutes: number[]) => minutes.map((each) => each + store.minutesLate);
  if (isExpress(order)) return after(order.date, [1, 5, ...late([8, 11, 14])]);
  // It is on its way from when its first part leaves until the last one is there.
  const starts = planDelivery(order, store).map(({ start }) => start);
  return [
    ...after(order.date, [10]),
    ...after(starts[0]!, [-90]),
    ...after(starts.at(-1)!, late([-30, 30, 60])),
  ];
}

/** Where an order is: how many of its steps have begun, and whether it has arrived. */
export function progressOf(order: Order, store: Store) {
  const steps = followOrder(order, store);
  const begun = steps.filter(({ start }) => start).length;
  return { steps, begun, isDelivered: !!steps.at(-1)!.end };
}
