import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

/**
 * A place that never gets lower than it was. The prices of another size may take fewer lines, and the choices below
 * would move while the customer tries them.
 */
export function KeptHeight({ children }: { children: ReactNode }) {
  const [minHeight, setMinHeight] = useState(0);
  return (
    <View
      style={{ minHeight }}
      onLayout={({ nativeEvent }) => setMinHeight(Math.max(minHeight, nativeEvent.layout.height))}
    >
      {children}
    </View>
  );
}
