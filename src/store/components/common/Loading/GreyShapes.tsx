import type { ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

import { prefersLessMotion } from '@/device/motion';
import { colours } from '@/theme/looks';

import { useTurns } from './useTurns';

/** The look of each shape within `GreyShapes`. */
export const grey = { backgroundColor: colours.awaited, borderRadius: 4 };

interface GreyShapesProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Shapes that stand where content will, and breathe until it comes. */
export function GreyShapes({ style, children }: GreyShapesProps) {
  const opacity = useTurns(1600).interpolate({
    inputRange: [0, 0.5, 1],
    outputRange: prefersLessMotion() ? [0.7, 0.7, 0.7] : [0.3, 0.7, 0.3],
  });
  return (
    <Animated.View
      style={[style, { opacity }]}
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel="Cargando"
    >
      {children}
    </Animated.View>
  );
}
