import type { usePlacedOrders } from '@/state/checkout/usePlacedOrders';
import { LoadFailure } from '@/store/components/common/Failure/LoadFailure';
import { MissingOrderIcon } from '@/store/components/common/Icons/pictures/emptyPlaces';
import { LoadingWithLogo } from '@/store/components/common/Loading/LoadingWithLogo';
import { ScreenNote } from '@/store/components/common/Notice/ScreenNote';
import { Button, Text } from '@/store/components/common/primitives';
import { mainButton, mainButtonText } from '@/theme/looks';

type UnconfirmedOrderProps = Pick<
  ReturnType<typeof usePlacedOrders>,
  'isLoading' | 'isMissing' | 'retry'
>;

/** Is shown instead of an order that neither the checkout nor the platform has confirmed. */
export function UnconfirmedOrder({ isLoading, isMissing, retry }: UnconfirmedOrderProps) {
  if (isLoading) return <LoadingWithLogo />;
  if (!isMissing) {
    return (
      <LoadFailure
        fillsScreen
        title="No pudimos cargar tu pedido"
        text="Revisa tu conexión e inténtalo otra vez. Si ya pagaste, te llega un correo con los detalles."
        retry={retry}
      />
    );
  }
  return (
    <ScreenNote
      Drawing={MissingOrderIcon}
      title="No encontramos este pedido"
      text="Si acabas de pagar, inténtalo otra vez en un momento. También puede ser de otra cuenta."
    >
      <Button style={mainButton} onPress={retry}>
        <Text style={mainButtonText}>Volver a intentar</Text>
      </Button>
    </ScreenNote>
  );
}
