import { MissingOrderIcon } from '@/store/components/common/Icons/pictures/emptyPlaces';
import { ScreenNote } from '@/store/components/common/Notice/ScreenNote';
import { Link, Text } from '@/store/components/common/primitives';
import { mainButton, mainButtonText } from '@/theme/looks';

/**
 * Stands in the place of an order that there isn't: the platform knows only what was bought in the app or the web
 * store, and tells it to its customer alone.
 */
export const MissingOrder = () => (
  <ScreenNote
    Drawing={MissingOrderIcon}
    title="No tenemos el detalle de este pedido"
    text="Puede que lo hayas comprado en una tienda o por teléfono, o que sea de otra cuenta."
  >
    <Link href="/orders" style={{ container: mainButton }}>
      <Text style={mainButtonText}>Ver mis pedidos</Text>
    </Link>
  </ScreenNote>
);
