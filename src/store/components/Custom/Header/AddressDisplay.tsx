/*
 * Draws the header's address line in one of three states: a known place, a spinner while one is
 * awaited, or an invitation to choose. The outer component reads the state machine and boils it
 * down to a string and a boolean. The memoised `Line` gets just these and the look, so a redraw of
 * the header that changes none of them stops there.
 */
import { memo } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import type { Sheet } from '@/framework/documents';
import { truncate } from '@/framework/utilities/truncate';
import { icons } from '@/store/components/common/Icons/icons';
import { Button, Text } from '@/store/components/common/primitives';

interface AddressDisplayProps {
  /** Whether the line says that the address is still being looked up. */
  address?: boolean;
  isLoading: boolean;
  isExpress: boolean;
  /** The header's sheet. */
  style: Sheet;
}

/** The line with the address that orders go to. A press leads to the other addresses. */
export function AddressDisplay({ address, isLoading, ...look }: AddressDisplayProps) {
  const { StateMachine } = useCommons();
  const { street, city } = StateMachine.getData('geoManager')?.context.addAddressForm ?? {};
  // The city decides: a street without one counts as no place, while a city without a street is
  // shown alone.
  const place = city ? [street, city].filter(Boolean).join(', ') : undefined;
  return <Line {...look} place={place} isComing={!city && !!address && isLoading} />;
}

interface LineProps extends Pick<AddressDisplayProps, 'isExpress' | 'style'> {
  place?: string;
  /**
   * True only without a city, so it never goes together with a `place`.
   */
  isComing: boolean;
}

const label = 'Estás ubicado en:';

/**
 * The eye gets the place cut to 16 characters, the screen reader all of it: "Calle 10 # 43-12,
 * Medellín" is drawn as "Calle 10 # 43-12...". Without a place the label is undefined, and the
 * visible text speaks for itself.
 */
const Line = memo(function Line({ place, isComing, isExpress, style: sheet }: LineProps) {
  const { Navigation } = useCommons();
  return (
    <Button
      accessibilityRole="link"
      accessibilityLabel={place && `${label} ${place}`}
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
      <Text style={[sheet.textAddress, styles.text]} numberOfLines={1} maxFontSizeMultiplier={1.2}>
        {(place || isComing) && label}
        {!isComing && (
          <Text style={sheet.textAddressBold}>
            {place ? ` ${truncate(place, 16)}` : 'Selecciona tu método de envío'}
          </Text>
        )}
      </Text>
      {isComing && (
        <ActivityIndicator
          size="small"
          color="#fff"
          style={sheet.textAddressWithMargin}
          accessibilityLabel="Cargando"
        />
      )}
      <View style={sheet.containerRigthArrowIcon}>
        <icons.IconArrowRightWhite />
      </View>
    </Button>
  );
});

const styles = StyleSheet.create({
  line: { paddingHorizontal: 16 },
  text: { flexShrink: 1 },
});
