import { meansDelivered, status_messages } from '../orders/statusLabels';
import type { CourierStatus } from './courier';

/**
 * The step that an order's screen shows. An order that isn't handed over yet counts as on its way. Without a step of
 * the courier's, the platform's state counts.
 */
export function trackedStep(courier?: CourierStatus, platformStatus = ''): string {
  if (!courier) return status_messages[platformStatus] ?? '';
  const isArriving = courier.name.toLowerCase() === 'entrega' && courier.checked !== true;
  return isArriving ? 'DESPACHO' : courier.name;
}

interface Tracked {
  /** The order's step, as `trackedStep` gives it. */
  step: string;
  isCancelled: boolean;
  /** Whether there is a map, or will soon be. */
  hasMap: boolean;
}

/** Which parts the screen of an order has. */
export function shownParts({ step, isCancelled, hasMap }: Tracked) {
  const name = step.toLowerCase();
  const isOpen = !isCancelled && !meansDelivered(step);
  return {
    map: hasMap && isOpen,
    people: isOpen && name !== 'confirmado',
    timeline: hasMap && !isCancelled,
  };
}
