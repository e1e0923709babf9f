import type { Ref } from 'react';
import { ActivityIndicator, StyleSheet, type TouchableOpacityProps, View } from 'react-native';

import { TouchableOpacity } from '@/device/touchable';

interface ButtonProps extends TouchableOpacityProps {
  ref?: Ref<View>;
  /** Shows that the press is being worked on, and takes no other one until that ends. */
  isLoading?: boolean;
}

export function Button({ isLoading = false, disabled, children, ...props }: ButtonProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-busy={isLoading}
      {...props}
      disabled={isLoading || disabled}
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
