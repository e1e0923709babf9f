import { useCallback, useState, useSyncExternalStore } from 'react';
import { ActivityIndicator } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { explain, tell } from '@/framework/toasts/topToasts';
import { cancelOrder } from '@/state/orders/cancelOrder';
import { findPurchase } from '@/state/orders/purchases';
import { meansCancelled } from '@/state/orders/statusLabels';
import { Button, Text } from '@/store/components/common/primitives';
import { useBusy } from '@/store/components/common/useBusy';
import { colours } from '@/theme/looks';

import { ModalConfirmationOrder } from './ModalConfirmationOrder';

interface CancelOrderProps {
  order: { id: string; status: string; creationDateUnix: number };
  /** The name of the hook that cancels the order. */
  contextCancel: string;
  /** For how long after its purchase an order can be cancelled. */
  seconds: number;
  /** A sheet with the button's `buttonContainerSecondary` and `buttonTextSecondary`. */
  sheet: Sheet;
  /** Is called once the order is cancelled, to read it again. */
  onCancelled: () => void;
}

const texts = {
  // Only requested, because the shop may refuse if it is picking the order already.
  requested: 'Cancelación solicitada',
  refusal: 'Este pedido ya no se puede cancelar.',
  nothing: 'No pudimos confirmar la cancelación. Revisa tu conexión y vuelve a intentarlo.',
};

/** Lets the customer cancel an order that they have just placed. For another order it must be mounted anew. */
export function CancelOrder(props: CancelOrderProps) {
  const { order, contextCancel, seconds, sheet, onCancelled } = props;
  const { hooks } = useExtension();
  const [isAsking, setIsAsking] = useState(false);
  const [isBusy, run] = useBusy();
  const [isDone, setIsDone] = useState(false);
  // The phone's own time of the purchase is taken first, because its clock may differ from the platform's.
  const placed = findPurchase(order.id)?.time ?? order.creationDateUnix * 1000;
  const isInTime = useIsBefore(placed + seconds * 1000);
  const isCancelled = meansCancelled(order.status);

  async function cancel() {
    const reply = await cancelOrder(hooks, contextCancel, order.id);
    setIsAsking(false);
    if (!reply) return;
    if (reply.came !== 'answer') {
      explain(texts[reply.came]);
      return;
    }
    setIsDone(true);
    // `cancelOrder` has already told the customer that the order is cancelled.
    if (reply.answer === 'cancelled') onCancelled();
    else tell(texts.requested);
  }

  return (
    <>
      {isInTime && !isCancelled && !isDone && (
        <Button
          style={sheet.buttonContainerSecondary}
          aria-busy={isBusy}
          disabled={isBusy}
          onPress={() => setIsAsking(true)}
        >
          {isBusy ? (
            <ActivityIndicator color={colours.choice} accessibilityLabel="Cargando" />
          ) : (
            <Text style={sheet.buttonTextSecondary}>Cancelar Orden</Text>
          )}
        </Button>
      )}
      <ModalConfirmationOrder
        orderId={order.id}
        handleCancel={() => run(cancel)}
        modalConfirmation={isAsking}
        setModalConfirmation={setIsAsking}
        loadingButtonCancel={isBusy}
        disableButton={isDone}
      />
    </>
  );
}

/** Whether this time is still to come. The component is drawn again when it has come. */
function useIsBefore(time: number): boolean {
  const waitFor = useCallback(
    (redraw: () => void) => {
      const timer = setTimeout(redraw, Math.max(0, time - Date.now()));
      return () => clearTimeout(timer);
    },
    [time],
  );
  return useSyncExternalStore(waitFor, () => Date.now() < time);
}
