/*
 * A press on the icon opens a transparent modal, and the layout of its full-size layer starts the
 * measuring of both layer and icon. The icon's box, reckoned from the layer's corner, becomes the
 * place, and only with a place is the bubble drawn. The bubble then keeps itself within the window
 * while its arrow still points at the icon.
 */
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Modal } from '@/device/modal';
import { windowSize } from '@/device/window';
import { icons } from '@/store/components/common/Icons/icons';
import { type Box, measure } from '@/store/components/common/InView/measure';
import { Button, Text } from '@/store/components/common/primitives';
import { colours, corners, shadow, texts, touchSize } from '@/theme/looks';

/**
 * The bubble is placed as if it were this wide, even when a short message leaves it narrower.
 */
const widest = 250;
const edge = 10;
/**
 * The side of a square that is turned by 45 degrees. Its upper half stands out above the bubble.
 */
const arrow = 12;

/** Explains what stands beside it once it is pressed. A press anywhere ends that. */
export function ToolTipCheckout({ message }: { message: string }) {
  const icon = useRef<View>(null);
  const layer = useRef<View>(null);
  const [isShown, setIsShown] = useState(false);
  const [place, setPlace] = useState<Box>();
  const hide = () => setIsShown(false);

  // Runs on the layer's layout, since the layer has no box before the modal shows it. If either
  // measurement yields nothing, the place stays as it was.
  async function look() {
    const [ground, box] = await Promise.all([measure(layer.current), measure(icon.current)]);
    // On a wide window the layer begins further right.
    if (ground && box) setPlace({ ...box, x: box.x - ground.x, y: box.y - ground.y });
  }

  return (
    <>
      <Button
        style={styles.button}
        accessibilityLabel="Más información"
        aria-expanded={isShown}
        onPress={() => setIsShown(!isShown)}
      >
        <View ref={icon} collapsable={false}>
          <icons.ToolTipCheckoutIcon />
        </View>
      </Button>
      <Modal
        accessibilityLabel="Más información"
        visible={isShown}
        transparent
        animationType="fade"
        statusBarTranslucent
        navigationBarTranslucent
        onRequestClose={hide}
      >
        <Pressable
          ref={layer}
          style={styles.layer}
          accessibilityRole="button"
          accessibilityHint="Cierra esta explicación"
          onLayout={look}
          onPress={hide}
        >
          {place && <Bubble place={place} message={message} />}
        </Pressable>
      </Modal>
    </>
  );
}

function Bubble({ place, message }: { place: Box; message: string }) {
  const middle = place.x + place.width / 2;
  // Centred under the icon, but kept off the window's sides. In a window 360 wide with the icon's
  // middle at 310, centring gives 185 and the right side allows 100, so left is 100. The arrow
  // then starts at 310 - 100 - 6 = 204 within the bubble, and its middle is at 310 again. In a
  // window narrower than 270 the left edge wins.
  const left = Math.max(edge, Math.min(middle - widest / 2, windowSize().width - widest - edge));
  return (
    <View style={[styles.bubble, { left, top: place.y + place.height - 2 + arrow / 2 }]}>
      <View style={[styles.arrow, { left: middle - left - arrow / 2 }]} />
      <Text style={styles.message}>{message}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: touchSize,
    height: touchSize,
  },
  layer: { flex: 1 },
  bubble: {
    position: 'absolute',
    minWidth: 100,
    maxWidth: widest,
    padding: 12,
    borderRadius: corners.card,
    backgroundColor: colours.text,
    boxShadow: shadow,
  },
  arrow: {
    position: 'absolute',
    top: -arrow / 2,
    width: arrow,
    height: arrow,
    backgroundColor: colours.text,
    transform: [{ rotate: '45deg' }],
  },
  message: { ...texts.secondary, lineHeight: 16, textAlign: 'center', color: colours.ground },
});
