/*
 * Draws a pressable line with the delivery address from the `geoManager` machine, or an invitation
 * to choose one when there is none.
 */
import { StyleSheet, View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import type { Sheet } from '@/framework/documents';
import { icons } from '@/store/components/common/Icons/icons';
import { Button, Text } from '@/store/components/common/primitives';

/** Where the orders go to. A press leads to the other addresses. */
export function AddressLine({ sheet }: { sheet: Sheet }) {
  const { Navigation, StateMachine } = useCommons();
  const geo = StateMachine.getData('geoManager')?.context;
  const { street, city } = geo?.addAddressForm ?? {};
  // The selected address goes before the form's street, also when the street differs, and an empty
  // one falls back to it. With "Cra 7" selected, street "Cl 5" and city "Cali" the line reads "Cra
  // 7, Cali". A missing part leaves no stray comma, and a street without a city is enough.
  const address = [geo?.selectedAddress || street, city].filter(Boolean).join(', ');

  return (
    <Button
      accessibilityRole="link"
      style={[sheet.containerHeaderAddress, sheet.buttonAddress, styles.line]}
      onPress={() => Navigation.linkTo('/geo/address')}
    >
      <View style={sheet.containerShippingIcon}>
        <icons.TruckIcon color="#fff" />
      </View>
      <Text style={[sheet.textAddress, styles.text]} numberOfLines={1}>
        {address ? (
          <>
            Estás ubicado en: <Text style={sheet.textAddressBold}>{address}</Text>
          </>
        ) : (
          'Elige tu dirección de entrega'
        )}
      </Text>
      <View style={sheet.containerRigthArrowIcon}>
        <icons.IconArrowRightWhite />
      </View>
    </Button>
  );
}

const styles = StyleSheet.create({
  line: { paddingHorizontal: 16 },
  text: { flexShrink: 1 },
});
