import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Modal } from '@/device/modal';
import type { ModalProps } from '@/device/modal/types';
import { frameless } from '@/theme/looks';

import { Rising } from './Rising';

interface SheetGroundProps extends Pick<ModalProps, 'animationType' | 'makesWay'> {
  isOpen: boolean;
  title?: string;
  /** Closes the sheet. Without it neither a press beside it nor a way back does so. */
  onClose?: () => void;
  /** What a key or gesture for the way back does in a sheet of several steps: it leaves only the last one. */
  onBack?: () => void;
  /** No button within the sheet closes it: then the ground is one for screen readers and keyboards too. */
  lacksCross?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Darkens the screen behind a sheet at its lower edge. A press beside the sheet closes it. */
export function SheetGround(props: SheetGroundProps) {
  const {
    isOpen,
    title,
    animationType = 'fade',
    onClose,
    onBack = onClose,
    lacksCross = false,
    style,
    children,
  } = props;
  // A modal that slides takes its dark ground along, whose edge then moves over the screen.
  const slides = animationType === 'slide';
  return (
    <Modal
      makesWay={props.makesWay}
      accessibilityLabel={title}
      visible={isOpen}
      transparent
      animationType={slides ? 'fade' : animationType}
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onBack}
    >
      <View style={[styles.ground, style]} accessibilityViewIsModal>
        {onClose && (
          <Pressable
            style={[StyleSheet.absoluteFill, !lacksCross && styles.silent]}
            {...(lacksCross ? closing : silent)}
            onPress={(event) => {
              if (lacksCross || !isByKey(event)) onClose();
            }}
          />
        )}
        {slides ? <Rising>{children}</Rising> : children}
      </View>
    </Modal>
  );
}

const closing = { accessibilityRole: 'button', accessibilityLabel: 'Cerrar' } as const;
const silent = { accessible: false, tabIndex: -1 } as const;

/** A silent ground has the focus when a browser opens its sheet. Who presses Enter then hasn't chosen to close it. */
const isByKey = (event?: object) => !!event && 'key' in event;

const styles = StyleSheet.create({
  ground: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'rgba(0,0,0,0.5)' },
  // A browser gives the ground the focus first, and would draw a frame around the whole screen.
  silent: frameless,
});
