import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { prefersLessMotion } from '.';

/** The browser draws it by itself: a script that moves it would keep the page busy for as long as it is open. */
export const Wave = ({ style }: { style: StyleProp<ViewStyle> }) => (
  <View style={[style, styles.still, !prefersLessMotion() && styles.wave]} />
);

const start = { opacity: 0.5, transform: 'scale(1)' };
const wave: object = {
  animationKeyframes: { '0%, 75%': start, '100%': { opacity: 0, transform: 'scale(2.5)' } },
  animationDuration: '4s',
  animationIterationCount: 'infinite',
};
const styles = StyleSheet.create({ still: { opacity: 0.5 }, wave });
