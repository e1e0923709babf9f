import { useState } from 'react';

import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import { usePolling } from '@/framework/navigation/usePolling';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { storageHelper } from '@/framework/storage/storageHelper';
import { meansDelivered } from '@/state/orders/statusLabels';
import { readDelivery } from '@/state/tracking/courier';
import { noteDeliveryTold } from '@/state/tracking/followExpressOrders';

import { DeliveredNotice } from './DeliveredNotice';

const store = 'orderStateCopyNorvanta';

interface DeliveredOrderModalNRVProps {
  orderId?: string;
  /** The order's step as any service names it: "Entregado" or "ENTREGA" for one that has come. */
  statusOrder?: string;
}

/** Tells that an order of the main store was delivered, only once on this phone. */
export function DeliveredOrderModalNRV({ orderId, statusOrder }: DeliveredOrderModalNRVProps) {
  const { hooks } = useExtension();
  const isOn = useCmsConfigStore(({ context }) => context?.[store]?.showModalDelivered);
  const [known, setKnown] = useState<{ orderId: string; isNews: boolean; end?: string }>();

  usePolling({
    about: isOn && meansDelivered(statusOrder) && known?.orderId !== orderId ? orderId : undefined,
    every: 20_000,
    ask: () => Promise.all([storageHelper.getData(orderId!), readDelivery(hooks, orderId!)]),
    take([mark, delivery]) {
      if (delivery.came !== 'answer') return;
      // The courier's step "ENTREGA" begins on the way to the customer, and is `checked` once the order is handed over.
      if (delivery.answer?.checked === false) return;
      if (mark?.success === false) {
        console.log('Error fetching current order status:', mark.error);
        return;
      }
      setKnown({ orderId: orderId!, isNews: mark === null, end: delivery.answer?.end_date });
    },
  });

  if (!known?.isNews || known.orderId !== orderId) return null;
  return (
    <DeliveredNotice
      store={store}
      orderId={`#${orderId}`}
      end={known.end}
      onOpen={() => noteDeliveryTold(orderId)}
      onClose={() => setKnown({ ...known, isNews: false })}
    />
  );
}
