import { useState } from 'react';

import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import type { DeliveryWindow } from '@/state/orders/StoreOrderRecord';
import { checkDelayedOrder } from '@/state/tracking/checkDelayedOrder';

import { OrderNotice } from './OrderNotice';

const store = 'orderStateCopyNorvanta';

interface DelayedOrderModalNRVProps {
  /** The step that the order is at, as the courier names it. */
  statusOrder?: string;
  isCanceled?: boolean;
  /** When it was to come: the day as the customer reads it, and the hours. */
  estimateDate?: string;
  deliveryWindow?: DeliveryWindow | null;
}

/** Tells that an order of the main store is late, and does so again when `statusOrder` changes. */
export function DelayedOrderModalNRV(props: DelayedOrderModalNRVProps) {
  const { statusOrder, isCanceled = false, estimateDate, deliveryWindow } = props;
  const isOn = useCmsConfigStore(({ context }) => context?.[store]?.showModalDelayed);
  if (!isOn || !statusOrder || statusOrder.toLowerCase() === 'entrega' || isCanceled) return null;
  return (
    <DelayedNotice
      key={JSON.stringify([statusOrder, estimateDate, deliveryWindow])}
      deliveryWindow={deliveryWindow}
    />
  );
}

function DelayedNotice({ deliveryWindow }: Pick<DelayedOrderModalNRVProps, 'deliveryWindow'>) {
  const [isShown, setShown] = useState(() => checkDelayedOrder(deliveryWindow));
  const close = () => setShown(false);
  return isShown && <OrderNotice store={store} about="Delayed" closesAnywhere onClose={close} />;
}
