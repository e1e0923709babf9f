import { findPurchase } from '@/state/orders/purchases';
import { LoadFailure } from '@/store/components/common/Failure/LoadFailure';
import { MissingOrderIcon } from '@/store/components/common/Icons/pictures/emptyPlaces';
import { ScreenNote } from '@/store/components/common/Notice/ScreenNote';
import { Link, Text } from '@/store/components/common/primitives';
import { mainButton, mainButtonText } from '@/theme/looks';

interface OrderFailureProps {
  orderId: string;
  /** What came in place of the order. */
  came: 'refusal' | 'nothing';
  retry: () => void;
}

/** Stands in the place of an order that can't be shown. */
export function OrderFailure({ orderId, came, retry }: OrderFailureProps) {
  const purchase = findPurchase(orderId);
  if (came === 'refusal') {
    return <MissingOrder owner={purchase?.isOthers ? purchase.email : undefined} />;
  }
  // Says that the order is placed only until the platform has shown it once: later it may have been cancelled.
  return purchase && !purchase.isKnown ? (
    <LoadFailure
      fillsScreen
      title="Tu pedido está hecho"
      text="Aún no podemos mostrar el detalle. Inténtalo otra vez en un momento."
      retry={retry}
    />
  ) : (
    <LoadFailure fillsScreen title="No pudimos cargar tu pedido" retry={retry} />
  );
}

/** The platform knows only what was bought in the app or the web store, and tells it to its customer alone. */
const MissingOrder = ({ owner }: { owner?: string }) => (
  <ScreenNote
    Drawing={MissingOrderIcon}
    title="No tenemos el detalle de este pedido"
    text={
      owner
        ? `Es de ${owner}. Inicia sesión con ese correo para verlo.`
        : 'Puede que lo hayas comprado en una tienda o por teléfono, o que sea de otra cuenta.'
    }
  >
    <Link href="/orders" style={{ container: mainButton }}>
      <Text style={mainButtonText}>Ver mis pedidos</Text>
    </Link>
  </ScreenNote>
);
