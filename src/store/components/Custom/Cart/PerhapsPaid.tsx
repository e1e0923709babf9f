import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { nestedList } from '@/device/nestedList';
import { useStyles } from '@/framework/styles/useStyles';
import { useCartStore } from '@/state/cart/useCartStore';
import { isSignedIn } from '@/state/session/isSignedIn';
import { Loading } from '@/store/components/common/Loading/Loading';
import { Button, Text } from '@/store/components/common/primitives';

import { RemovalNotice } from './RemovalNotice';
import { UnavailableCardItems } from './UnavailableCardItems';

/**
 * Asks about goods that were in the checkout when the platform forgot their cart: only their customer can find out
 * whether they are paid. Who closes it is asked again when they come back to the cart.
 */
export function PerhapsPaid() {
  const sheet = useStyles('modal-perhapsPaid');
  const cart = useCartStore(({ perhapsPaid }) => perhapsPaid[0]);
  const isFindingPayment = useCartStore((state) => !!state.isFindingPayment);
  const isFocused = useIsFocused();
  const [closed, setClosed] = useState<typeof cart>();
  useFocusEffect(
    useCallback(() => {
      useCartStore.getState().findPayment();
      return () => setClosed(undefined);
    }, []),
  );
  if (!cart) return null;

  const close = () => setClosed(cart);
  const { takeBack, confirmPaid } = useCartStore.getState();
  const places = isSignedIn() ? '"Mis pedidos" o tu correo' : 'tu correo';
  return (
    <RemovalNotice
      isShown={isFocused && closed !== cart}
      title="Puede que ya hayas pagado estos productos"
      sheet={sheet}
      onClose={close}
    >
      <ScrollView {...nestedList} style={sheet.listModalRemoveProducts}>
        {cart.items.map(({ uniqueId, name, images }) => (
          <UnavailableCardItems key={uniqueId} image={images?.[0]?.url} name={name} />
        ))}
      </ScrollView>
      {isFindingPayment ? (
        <>
          <Loading />
          <Text style={sheet.descriptionModalRemoveProducts}>Estamos buscando tu pedido…</Text>
        </>
      ) : (
        <>
          <Text style={sheet.descriptionModalRemoveProducts}>
            No sabemos si tu pago quedó hecho. Revisa {places} antes de volver a comprarlos.
          </Text>
          <View style={sheet.containerButtonsModalRemoveProducts}>
            <Button style={sheet.negativeButtonsModalRemoveProducts} onPress={confirmPaid}>
              <Text style={sheet.textNegativeButtonsModalRemoveProducts}>Ya los pagué</Text>
            </Button>
            <Button
              style={sheet.affirmativeButtonsModalRemoveProducts}
              onPress={async () => {
                // If it fails, the cart says why at the top of the screen.
                if (!(await takeBack())) close();
              }}
            >
              <Text style={sheet.textAffirmativeButtonsModalRemoveProducts}>
                Devolver al carrito
              </Text>
            </Button>
          </View>
        </>
      )}
    </RemovalNotice>
  );
}
