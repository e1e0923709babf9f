/*
 * Draws two circles on top of each other, a full ring and a dashed arc over it, and turns both
 * with the endless value from `useTurns`. Size sets the radius and the dashes together, so the
 * drawing scales as a whole.
 */
import { memo, useMemo } from 'react';
import { Animated, type StyleProp, type TextStyle, View } from 'react-native';

import { Circle, Svg } from '@/device/svg';
import { useStyles } from '@/framework/styles/useStyles';

import { Text } from '../primitives';

import { useTurns } from './useTurns';

interface LoadingProps {
  /** Milliseconds of a full turn. */
  duration?: number;
  sizeCircle?: number;
  /**
   * Paints the full ring beneath, of which only the part that the arc leaves free is seen.
   */
  shortCircleColor?: string;
  longCircleColor?: string;
  /** Stands under the ring. */
  textLoading?: string;
  /**
   * A new object on each render of the caller makes `memo` draw the ring again.
   */
  style?: { textLoading?: StyleProp<TextStyle> };
}

/** A turning ring, for a list or an area that waits for its data. */
export const Loading = memo(function Loading({
  duration = 800,
  sizeCircle = 48,
  shortCircleColor = '#EFEFEF',
  longCircleColor = '#175BA5',
  textLoading,
  style,
}: LoadingProps) {
  const styles = useStyles('custom-loading');
  // 0 and 360 degrees look alike, so the jump back at the end of a turn can't be seen. For who
  // wants less motion the value stays at 0 and the ring stands still.
  const rotate = useTurns(duration).interpolate({
    inputRange: [0, 1],
    outputRange: ['0deg', '360deg'],
  });
  const arc = useMemo(() => {
    const length = Math.PI * sizeCircle;
    return { strokeDasharray: [length * 0.75, length * 0.25], strokeDashoffset: length / 4 };
  }, [sizeCircle]);

  const middle = sizeCircle / 2;
  // A stroke lies half on either side of its radius. At size 48 it reaches 21 + 2 = 23 of the 24
  // points to the edge, so it isn't cut off.
  const ring = { cx: middle, cy: middle, r: middle - 3, strokeWidth: 4, fill: 'none' };
  return (
    <View
      style={styles.container}
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={textLoading || 'Cargando'}
    >
      <Animated.View style={{ transform: [{ rotate }] }}>
        <Svg width={sizeCircle} height={sizeCircle}>
          <Circle {...ring} stroke={shortCircleColor} />
          <Circle {...ring} {...arc} stroke={longCircleColor} />
        </Svg>
      </Animated.View>
      {textLoading ? <Text style={style?.textLoading}>{textLoading}</Text> : null}
    </View>
  );
});
