import { stateMachines } from '@/framework/machines/stateMachines';
import { noteDeliveryTold } from '@/state/tracking/followExpressOrders';
import { useDueNotice } from '@/state/tracking/useDueNotice';

import { DeliveredNotice } from './DeliveredNotice';

/** Tells the customer of the express store that an order has come. */
export function DeliveredOrderModal() {
  const order = useDueNotice('Delivered');
  if (!order) return null;
  const { orderId, minutes, status } = order;
  return (
    <DeliveredNotice
      key={orderId}
      store="ordersStatuses"
      orderId={orderId}
      minutes={minutes}
      end={status.end_date}
      onOpen={() => noteDeliveryTold(orderId)}
      onClose={() =>
        stateMachines.send('cartManager', 'REMOVE_USER_ORDER_IN_PROGRESS', { orderId })
      }
    />
  );
}
