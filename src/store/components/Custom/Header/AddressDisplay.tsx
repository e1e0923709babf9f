import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import type { Sheet } from '@/framework/documents';
import { truncate } from '@/framework/utilities/truncate';
import { useIsExpress } from '@/state/store/useIsExpress';
import { icons } from '@/store/components/common/Icons/icons';
import { Button, Text } from '@/store/components/common/primitives';

interface AddressDisplayProps {
  /** Whether the line says so while the address is still being looked up. */
  address?: boolean;
  isLoading: boolean;
  /** The header's sheet. */
  style: Sheet;
}

const label = 'Estás ubicado en:';

/** Where the orders go to. A press leads to the other addresses. */
export function AddressDisplay({ address, isLoading, style: sheet }: AddressDisplayProps) {
  const { Navigation, StateMachine } = useCommons();
  const isExpress = useIsExpress();
  const { street, city } = StateMachine.getData('geoManager')?.context.addAddressForm ?? {};
  const place = [street, city].filter(Boolean).join(', ');
  const isComing = !city && !!address && isLoading;

  return (
    <Button
      accessibilityRole="link"
      accessibilityLabel={city && `${label} ${place}`}
      style={[
        sheet.containerHeaderAddress,
        isExpress && sheet.containerHeaderAddressVrumoColor,
        sheet.buttonAddress,
        styles.line,
      ]}
      onPress={() => Navigation.linkTo('/geo')}
    >
      <View style={sheet.containerShippingIcon}>
        <icons.TruckIcon color="#fff" />
      </View>
      <Text style={[sheet.textAddress, styles.text]} numberOfLines={1}>
        {(city || isComing) && label}
        {!isComing && (
          <Text style={sheet.textAddressBold}>
            {city ? ` ${truncate(place, 16)}` : 'Selecciona tu método de envío'}
          </Text>
        )}
      </Text>
      {isComing && (
        <ActivityIndicator size="small" color="#fff" style={sheet.textAddressWithMargin} />
      )}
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
