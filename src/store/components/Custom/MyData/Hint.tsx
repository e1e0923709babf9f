/*
 * Provides a round help button and the coloured bubble that it opens. Neither keeps any state: the
 * parent holds whether the hint is open, passes it to the badge and renders the bubble
 * accordingly. The bubble's arrow is a small turned square of the same colour as its box.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { icons } from '@/store/components/common/Icons/icons';
import { Button, LiveText } from '@/store/components/common/primitives';
import { colours, corners, texts, touchSize } from '@/theme/looks';

interface HintBadgeProps {
  /** What the hint is about, for a screen reader. */
  label: string;
  isOpen: boolean;
  onPress: () => void;
}

/** Opens and closes a hint. */
export function HintBadge({ label, isOpen, onPress }: HintBadgeProps) {
  // The two colours trade places when the hint opens, so the badge itself shows the state.
  const [disc, sign] = isOpen ? [colours.ground, colours.choice] : [colours.choice, colours.ground];
  return (
    <Button
      style={styles.badge}
      accessibilityLabel={`Ayuda: ${label}`}
      aria-expanded={isOpen}
      onPress={onPress}
    >
      <icons.QuestionIcon width={20} height={20} borderColor={disc} questionSignColor={sign} />
    </Button>
  );
}

interface HintProps {
  /** Where its arrow points: at what it explains. */
  arrow: 'up' | 'down';
  style?: StyleProp<ViewStyle>;
  /**
   * Required, because the arrow's own style doesn't say where along the box it sits; callers give
   * an alignSelf and a margin.
   */
  arrowStyle: ViewStyle;
  text?: string;
  /**
   * Stands beside the text, not below it, as the box is a row.
   */
  children?: ReactNode;
}

/** A few words on a field. */
export function Hint({ arrow, style, arrowStyle, text, children }: HintProps) {
  // Its height of 12 and two margins of -6 add up to no height, so the arrow overlaps the box
  // without pushing it away.
  const tip = <View style={[styles.arrow, arrowStyle]} />;
  return (
    <View style={[styles.hint, style]}>
      {arrow === 'up' && tip}
      <View style={styles.box}>
        <LiveText style={styles.text}>{text}</LiveText>
        {children}
      </View>
      {arrow === 'down' && tip}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: touchSize,
    minHeight: touchSize,
  },
  hint: { marginVertical: 4 },
  box: {
    flexDirection: 'row',
    padding: 12,
    borderRadius: corners.card,
    backgroundColor: colours.choice,
  },
  text: { ...texts.secondary, flex: 1, fontFamily: 'Montserrat-Bold', color: colours.ground },
  /** Half of it lies behind the box. */
  arrow: {
    width: 12,
    height: 12,
    marginVertical: -6,
    transform: [{ rotate: '45deg' }],
    backgroundColor: colours.choice,
  },
});
