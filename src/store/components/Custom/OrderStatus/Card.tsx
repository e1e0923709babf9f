import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import { Text } from '@/store/components/common/primitives';

export const useSheet = () => useStyles('orderStatusNorvanta');

/** A part of an order's details, under its title. */
export function Card({ title, children }: { title?: string; children: ReactNode }) {
  const sheet = useSheet();
  return (
    <View style={sheet.containerOrderInfo}>
      {title && (
        <Text style={sheet.sectionTitleText} accessibilityRole="header">
          {title}
        </Text>
      )}
      {children}
    </View>
  );
}

interface PairProps {
  of: [left?: string, right?: string];
  style: StyleProp<TextStyle>;
}

/** Two texts on one line, as long as both fit there. */
export function Pair({ of: [left, right], style }: PairProps) {
  const sheet = useSheet();
  return (
    <View style={sheet.containerOrderStatus}>
      <Text style={[style, styles.left]}>{left}</Text>
      {right ? <Text style={[style, styles.right]}>{right}</Text> : null}
    </View>
  );
}

export const Divider = () => <View style={useSheet().dividerOrderInfo} />;

const styles = StyleSheet.create({
  left: { flexShrink: 1 },
  right: { flexShrink: 1, textAlign: 'right' },
});
