/*
 * Works out the status of an order anew at each call, from its cancellation, its progress and the
 * store's clock, and stores nothing.
 */
import { cancellationOf } from '../courier/cancelOrder';
import { nowIn, planSteps, progressOf } from '../courier/followOrder';
import type { Order } from '../customers/types';
import type { Store } from '../openStore';

/** What the platform calls each state of an order, and how it describes it. */
const descriptions = {
  'payment-approved': 'Pago aprobado',
  'window-to-cancel': 'Plazo para cancelar',
  'ready-for-handling': 'Listo para preparar',
  handling: 'Preparando entrega',
  invoice: 'Por facturar',
  invoiced: 'Facturado',
  'waiting-for-seller-decision': 'Esperando la decisión del vendedor',
  canceled: 'Cancelado',
};

export function presentStatus(order: Order, store: Store) {
  const status = statusOf(order, store);
  return { status, statusDescription: descriptions[status] };
}

function statusOf(order: Order, store: Store): keyof typeof descriptions {
  const cancellation = cancellationOf(order, store);
  // A cancellation that is accepted or still undecided outweighs any progress, so it is looked at
  // first.
  if (cancellation === 'accepted') return 'canceled';
  if (cancellation === 'asked') return 'waiting-for-seller-decision';

  const { begun, isDelivered } = progressOf(order, store);
  if (isDelivered) return 'invoiced';
  // After a denied cancellation the order stays at this status until it is delivered, whatever
  // steps have begun.
  if (cancellation === 'denied') return 'payment-approved';
  if (begun) return begun > 1 ? 'invoice' : 'handling';

  // Until somebody picks it, it passes through these for the same time each.
  const waiting = ['payment-approved', 'window-to-cancel', 'ready-for-handling'] as const;
  const bought = order.date.getTime();
  const untilPicked = planSteps(order, store)[0]!.getTime() - bought;
  const waited = (nowIn(store).getTime() - bought) / untilPicked;
  // The time up to the first step is cut into thirds. With 30 minutes to wait and 12 gone, 0.4 * 3
  // is 1.2, which gives index 1, `window-to-cancel`. An index outside the list falls back to the
  // first status.
  return waiting[Math.floor(waited * waiting.length)] ?? waiting[0];
}
