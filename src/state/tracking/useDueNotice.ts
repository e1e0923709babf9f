import { useEffect, useState } from 'react';

import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';

import { isDelivered } from './courier';
import { type ExpressOrder, useExpressOrders } from './useExpressOrders';

type Notice = 'Delivered' | 'Delayed';

/** An iPhone opens nothing while it still closes something else. */
const closingTime = 400;

/**
 * The express order that this notice is to tell of now. There is one notice at a time, and whoever comes back after a
 * while hears first of what has come.
 */
export function useDueNotice(about: Notice): ExpressOrder | undefined {
  const orders = useExpressOrders();
  const texts = useCmsConfigStore(({ context }) => context?.ordersStatuses);
  const delivered = texts?.showModalDelivered && orders.find(({ status }) => isDelivered(status));
  const late = texts?.showModalDelayed && orders.find((order) => order.isLate && !order.isDelayed);
  const due = { Delivered: delivered, Delayed: !delivered && late }[about] || undefined;

  const isDue = due !== undefined;
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    if (!isDue) return undefined;
    const timer = setTimeout(() => setOpen(true), closingTime);
    return () => {
      clearTimeout(timer);
      setOpen(false);
    };
  }, [isDue]);
  return isOpen ? due : undefined;
}
