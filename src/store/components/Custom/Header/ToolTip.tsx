import { type ReactNode, type RefObject, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { takeFocus } from '@/device/keyboardFocus';
import { outOfReach } from '@/device/modal/Coverable';
import type { Sheet } from '@/framework/documents';
import { sideOf } from '@/framework/utilities/sideOf';
import { Button, Image, Text } from '@/store/components/common/primitives';
import { boldLetters, touchSize } from '@/theme/looks';

export interface ToolTipPicture {
  url: string;
  /** In points; "full" is nine tenths of the screen. */
  width: number | 'full';
  height: number | 'full';
}

interface ToolTipProps {
  anchor: RefObject<View | null>;
  colour: string;
  picture: ToolTipPicture;
  /** What the picture explains, for a screen reader. */
  words: string;
  text?: string;
  /** The header's sheet. */
  sheet: Sheet;
  onPressText: () => void;
  onClose: () => void;
  /** The anchor once more, to be seen above the dark ground and whatever notice lies over the screen. */
  children: ReactNode;
}

interface Frames {
  screen: Frame;
  anchor: Frame;
}

interface Frame {
  left: number;
  top: number;
  width: number;
  height: number;
}

/** What a modal shows to explain a part of the screen: a picture below it. A press beside that closes it. */
export function ToolTip({ anchor, colour, picture, sheet, ...props }: ToolTipProps) {
  const ground = useRef<View>(null);
  const { bottom } = useSafeAreaInsets();
  const [frames, setFrames] = useState<Frames>();

  async function look() {
    const [screen, place] = await Promise.all([frameOf(ground), frameOf(anchor)]);
    const { left, top } = screen;
    // Measured from the ground, since a modal's window may begin elsewhere than the screen's.
    setFrames({ screen, anchor: { ...place, left: place.left - left, top: place.top - top } });
  }

  return (
    <View ref={ground} style={styles.ground} onLayout={look} accessibilityViewIsModal>
      {frames && (
        <View style={[styles.anchor, frames.anchor]} {...outOfReach}>
          {props.children}
        </View>
      )}
      <Pressable
        style={StyleSheet.absoluteFill}
        accessibilityRole="button"
        accessibilityLabel="Cerrar"
        onPress={props.onClose}
      />
      {frames && (
        <View
          style={[
            sheet.headerContainerToolTip,
            styles.box,
            { top: frames.anchor.top + frames.anchor.height + gap, backgroundColor: colour },
          ]}
        >
          <Image
            src={picture.url}
            {...fit(picture, frames, bottom)}
            label={props.words}
            onImageError={props.onClose}
          />
          <Button ref={takeFocus} style={styles.button} onPress={props.onPressText}>
            <Text style={[sheet.toolTipText, boldLetters]} maxFontSizeMultiplier={1.3}>
              {props.text}
            </Text>
          </Button>
        </View>
      )}
    </View>
  );
}

const frameOf = (view: RefObject<View | null>) =>
  new Promise<Frame>((resolve) =>
    view.current?.measure((_x, _y, width, height, left, top) =>
      resolve({ left, top, width, height }),
    ),
  );

const gap = 12;
const edge = 12;

/** The picture's size, or less where the screen has no room for it. */
function fit(picture: ToolTipPicture, { screen, anchor }: Frames, bottom: number) {
  const width = sideOf(picture.width, screen.width);
  const height = sideOf(picture.height, screen.height);
  const above = anchor.top + anchor.height + gap + edge;
  const room = {
    width: screen.width - 4 * edge,
    height: screen.height - above - touchSize - edge - bottom,
  };
  const scale = Math.min(1, room.width / width, room.height / height);
  return { width: width * scale, height: height * scale };
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  anchor: { position: 'absolute' },
  box: {
    position: 'absolute',
    alignSelf: 'center',
    alignItems: 'center',
    paddingTop: edge,
    paddingHorizontal: edge,
  },
  button: { justifyContent: 'center', height: touchSize },
});
