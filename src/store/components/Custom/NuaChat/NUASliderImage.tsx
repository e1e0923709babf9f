/*
 * Sizes SliderImage by the window and sets it on a rounded card of the same width.
 */
import { type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { windowSize } from '@/device/window';
import { colours, shadow } from '@/theme/looks';

import { SliderImage } from '../MediaSlider/SliderImage';

/** The product's pictures on a card, which leaves room for its price on a small phone. */
export function NUASliderImage(props: Omit<ComponentProps<typeof SliderImage>, 'size'>) {
  const shown = windowSize();
  const width = Math.round(shown.width * 0.88);
  // Takes 30% of the window's height, but at most 241: a height of 640 gives 192, while 844 would
  // give 253 and is held at 241.
  const height = Math.min(241, Math.round(shown.height * 0.3));
  // hasVideos and size come after the spread, so a caller's hasVideos can't win.
  return (
    <View style={[styles.card, { width }]}>
      <SliderImage {...props} hasVideos={false} size={{ width, height }} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    overflow: 'hidden',
    borderRadius: 16,
    backgroundColor: colours.ground,
    boxShadow: shadow,
  },
});
