import { meansDelivered, status_messages } from '../orders/statusLabels';
import type { CourierStatus } from './courier';

/**
 * The step that an order is at, as its screen goes by it: what is at the customer's door is still on its way. When the
 * courier knows nothing of the order, the platform's word for it counts.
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

/** What there is to see of an order besides the order itself. */
export function shownParts({ step, isCancelled, hasMap }: Tracked) {
  const name = step.toLowerCase();
  const isOpen = !isCancelled && !meansDelivered(step);
  return {
    map: hasMap && isOpen,
    people: isOpen && name !== 'confirmado',
    timeline: hasMap && !isCancelled,
  };
}
