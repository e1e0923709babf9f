import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';

import { isDelivered } from './courier';
import { type ExpressOrder, useExpressOrders } from './useExpressOrders';

/**
 * The express order that this notice is to tell of now. Only one notice shows at a time, and deliveries come before
 * delays.
 */
export function useDueNotice(about: 'Delivered' | 'Delayed'): ExpressOrder | undefined {
  const orders = useExpressOrders();
  const texts = useCmsConfigStore(({ context }) => context?.ordersStatuses);
  const delivered = texts?.showModalDelivered
    ? orders.find(({ status }) => isDelivered(status))
    : undefined;
  if (about === 'Delivered') return delivered;
  return texts?.showModalDelayed && !delivered
    ? orders.find(({ isLate, isDelayed, isCancelling }) => isLate && !isDelayed && !isCancelling)
    : undefined;
}
