import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import type { IconProps } from '@/framework/documents';
import { texts, touchSize } from '@/theme/looks';

import { Icons } from '../Icons/kitIcons';

import { Button } from './Button';
import { Input } from './Input';

interface QuantityProps {
  value: number;
  increase: () => void;
  decrease: () => void;
  handleRemove: () => void;
  /** The most that the plus button leads to. */
  max?: number;
  handleChange?: (value: string) => void;
}

/** A count between its buttons. What a press does to the count is the caller's. */
export function Quantity({ value, increase, decrease, handleRemove, max = 6 }: QuantityProps) {
  const cannotIncrease = value < 1 || value >= max;
  return (
    <View style={styles.column}>
      <IconButton label="Quitar" Icon={Icons.Cross} size={20} onPress={handleRemove} />
      <Input
        styles={styles.count}
        accessibilityLabel="Cantidad"
        value={String(value)}
        editable={false}
      />
      <IconButton label="Una menos" Icon={Icons.Minus} isOff={value <= 1} onPress={decrease} />
      <IconButton label="Una más" Icon={Icons.Plus} isOff={cannotIncrease} onPress={increase} />
    </View>
  );
}

interface IconButtonProps {
  label: string;
  Icon: ComponentType<IconProps>;
  size?: number;
  isOff?: boolean;
  onPress: () => void;
}

const IconButton = ({ label, Icon, size = 18, isOff = false, onPress }: IconButtonProps) => (
  <Button
    style={[styles.button, isOff && styles.off]}
    accessibilityLabel={label}
    disabled={isOff}
    onPress={onPress}
  >
    <Icon width={size} height={size} />
  </Button>
);

const styles = StyleSheet.create({
  column: { flex: 1 },
  button: {
    width: touchSize,
    height: touchSize,
    alignItems: 'center',
    justifyContent: 'center',
  },
  off: { opacity: 0.3 },
  count: { ...texts.body, color: '#000', textAlign: 'center', width: touchSize },
});
