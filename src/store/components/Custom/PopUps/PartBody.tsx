import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { windowSize } from '@/device/window';
import { useStyles } from '@/framework/styles/useStyles';
import { sideOf } from '@/framework/utilities/sideOf';
import type { Part } from '@/state/popUps/combinedParts';
import type { PopUpImage } from '@/state/popUps/types';
import { StoreIcons } from '@/store/components/common/Icons/StoreIcons';
import { Button, Image } from '@/store/components/common/primitives';
import { colours } from '@/theme/looks';

import { kinds } from './kinds';

interface PartBodyProps {
  part: Part;
  onPress: () => void;
  /** What there is to read and to press: on the picture, below the icon, or alone. */
  children: ReactNode;
}

export function PartBody({ part, onPress, children }: PartBodyProps) {
  const { picture, iconName, label, target, kind } = part;
  // Both kinds have the update's box, and what all pop-ups share is laid over it.
  const box = [useStyles('home-popUp-update').modal, useStyles('pupUp-default').modal];
  const { top, bottom } = useSafeAreaInsets();

  if (picture?.url) {
    const size = sizeOf(picture, top + bottom);
    const image = <Image src={picture.url} {...size} />;
    return (
      <View style={size}>
        {label || !target ? (
          image
        ) : (
          <Button accessibilityLabel={kinds[kind].follow} activeOpacity={0.5} onPress={onPress}>
            {image}
          </Button>
        )}
        <View style={[box, size, styles.onPicture]}>{children}</View>
      </View>
    );
  }
  if (!iconName) return <View style={[box, styles.alone]}>{children}</View>;
  return (
    <>
      <StoreIcons props={{ name: iconName }} />
      <View style={[box, styles.clear]}>{children}</View>
    </>
  );
}

/** In points, and no more than the window has room for between the system's bars. */
function sizeOf({ width, height }: PopUpImage, bars: number) {
  const window = windowSize();
  const fit = (side: PopUpImage['width'], whole: number) =>
    Math.min(sideOf(side, whole), sideOf('full', whole));
  return { width: fit(width, window.width), height: fit(height, window.height - bars) };
}

const clear = { backgroundColor: 'transparent' };

const styles = StyleSheet.create({
  // Presses beside what stands there are meant for the picture.
  onPicture: { ...clear, position: 'absolute', pointerEvents: 'box-none' },
  clear,
  alone: { width: 400, height: 400, backgroundColor: colours.ground },
});
