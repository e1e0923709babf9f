import { StyleSheet, View } from 'react-native';

import { touchSize } from '@/theme/looks';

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
  return (
    <View style={styles.column}>
      <Button style={styles.button} accessibilityLabel="Quitar" onPress={handleRemove}>
        <Icons.Cross width={20} height={20} />
      </Button>
      <Input
        styles={styles.count}
        accessibilityLabel="Cantidad"
        value={String(value)}
        editable={false}
      />
      <Button
        style={styles.button}
        accessibilityLabel="Una menos"
        disabled={value <= 1}
        onPress={decrease}
      >
        <Icons.Minus width={18} height={18} />
      </Button>
      <Button
        style={styles.button}
        accessibilityLabel="Una más"
        disabled={value < 1 || value >= max}
        onPress={increase}
      >
        <Icons.Plus width={18} height={18} />
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1 },
  button: {
    width: touchSize,
    height: touchSize,
    alignItems: 'center',
    justifyContent: 'center',
  },
  count: { color: '#000', textAlign: 'center', width: touchSize },
});
