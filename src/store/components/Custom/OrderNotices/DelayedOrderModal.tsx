import { stateMachines } from '@/framework/machines/stateMachines';
import { useDueNotice } from '@/state/tracking/useDueNotice';

import { OrderNotice } from './OrderNotice';

/** Tells the customer of the express store that an order needs longer than was promised. */
export function DelayedOrderModal() {
  const order = useDueNotice('Delayed');
  if (!order) return null;
  const { orderId } = order;
  const close = () =>
    stateMachines.send('cartManager', 'SET_USER_ORDER_IN_PROGRESS', {
      orderId,
      value: true,
      isDelayed: true,
    });
  return (
    <OrderNotice
      key={orderId}
      store="ordersStatuses"
      about="Delayed"
      orderId={orderId}
      onClose={close}
    />
  );
}
