import { StyleSheet, View } from 'react-native';

import { readTime } from '@/state/orders/times';
import { secondsLeft, writeSeconds } from '@/state/tracking/promise';
import { Line, scaled } from '@/store/components/common/Icons/drawing';
import { Text } from '@/store/components/common/primitives';
import { useCountdown } from '@/store/components/common/useCountdown';
import theme from '@/theme';
import { colours, corners, texts } from '@/theme/looks';

/** Counts down the 15 minutes promised for an express order, and disappears after them. */
export function DeliveryPromise({ paid }: { paid: string }) {
  const [seconds] = useCountdown(secondsLeft(readTime(paid)));
  if (seconds <= 0) return null;
  const left = writeSeconds(seconds);
  return (
    <View
      style={styles.overlay}
      pointerEvents="none"
      accessible
      accessibilityLabel={`Entrega en 15 minutos, quedan ${left}`}
    >
      <View style={styles.label}>
        <Text style={styles.text} maxFontSizeMultiplier={1.3}>
          Entrega en <Text style={styles.strong}>15min</Text>
        </Text>
      </View>
      <View style={[styles.label, styles.time]}>
        <Clock width={18} height={18} />
        <Text style={[styles.text, styles.strong]} maxFontSizeMultiplier={1.3}>
          {left}
        </Text>
      </View>
    </View>
  );
}

const Clock = scaled(() => (
  <Line
    d="M12 21a8 8 0 1 0 0-16a8 8 0 0 0 0 16ZM12 9v4l2.5 2M9.5 2.5h5M12 2.5V5"
    stroke={colours.ground}
    strokeWidth={2}
  />
));

const styles = StyleSheet.create({
  overlay: { position: 'absolute', top: 60, alignSelf: 'center', alignItems: 'center', gap: 4 },
  label: {
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: corners.card,
    backgroundColor: colours.choice,
  },
  time: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 6,
    width: '60%',
    paddingHorizontal: 4,
  },
  text: { ...texts.body, color: colours.ground },
  strong: { fontFamily: theme.fonts.primary.extraBold },
});
