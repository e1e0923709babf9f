import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { prefersLessMotion } from '@/device/motion';
import type { Sheet } from '@/framework/documents';

interface DotsProps {
  count: number;
  position: number;
  /** The width of the strip. */
  width: number;
  isOutside?: boolean;
  sheet: Sheet;
}

const small = 6;
const long = 36;

/** Which banner stands in the strip. Screen readers pass over it: each banner has its name. */
export const Dots = ({ count, position, width, isOutside, sheet }: DotsProps) => (
  <View
    aria-hidden
    style={[
      styles.row,
      { marginHorizontal: (width - small * count) / (count + 1) },
      sheet.indicator,
      isOutside && sheet.indicatorOutside,
    ]}
  >
    {Array.from({ length: count }, (_, index) => {
      const mark = index === position ? 'indicatorActive' : 'indicatorInactive';
      return (
        <Dot
          key={index}
          isActive={index === position}
          style={[sheet[mark], styles.dot, isOutside && sheet[`${mark}Outside`]]}
        />
      );
    })}
  </View>
);

function Dot({ isActive, style }: { isActive: boolean; style: object }) {
  const [width] = useState(() => new Animated.Value(isActive ? long : small));
  useEffect(() => {
    const change = Animated.timing(width, {
      toValue: isActive ? long : small,
      duration: prefersLessMotion() ? 0 : 500,
      useNativeDriver: false,
    });
    change.start();
    return () => change.stop();
  }, [isActive, width]);
  return <Animated.View style={[style, { width }]} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  dot: { height: small, borderRadius: 50, marginHorizontal: 10 },
});
