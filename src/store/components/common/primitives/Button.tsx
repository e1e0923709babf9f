import type { Ref } from 'react';
import { ActivityIndicator, StyleSheet, type TouchableOpacityProps, View } from 'react-native';

import { canTellBusy } from '@/device/speech/canTellBusy';
import { TouchableOpacity } from '@/device/touchable';

interface ButtonProps extends TouchableOpacityProps {
  ref?: Ref<View>;
  /** Shows that the press is being worked on, and takes no other one until that ends. */
  isLoading?: boolean;
}

export function Button(given: ButtonProps) {
  const {
    isLoading = false,
    'aria-busy': isBusy = isLoading,
    disabled,
    children,
    ...props
  } = given;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...props}
      aria-busy={canTellBusy(props.accessibilityLabel) ? isBusy : undefined}
      // Android leaves a view switched off until it hears the opposite.
      disabled={isLoading || !!disabled}
    >
      {isLoading ? <ButtonLoading /> : children}
    </TouchableOpacity>
  );
}

export function ButtonLoading() {
  return (
    <View style={styles.loading}>
      <ActivityIndicator color="#fff" accessibilityLabel="Cargando" />
    </View>
  );
}

const styles = StyleSheet.create({ loading: { marginHorizontal: 8 } });
