/*
 * Builds a heading, a text and a button once and arranges them in one of two ways inside a
 * NoticeModal: all of them scroll together, or only the text does. It keeps no state, and each way
 * of closing calls the caller's `onClose`. Looks from the caller are laid over its own, part by
 * part.
 */
import type { ReactNode } from 'react';
import {
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import type { Sheet } from '@/framework/documents';
import { colours, corners, cornerButton, mainButton, mainButtonText, texts } from '@/theme/looks';

import { icons } from '../Icons/icons';
import { Button, Text } from '../primitives';
import { NoticeModal } from './NoticeModal';

interface TermsNoticeProps {
  isShown: boolean;
  /**
   * Without it the heading and the button are still drawn.
   */
  text?: string;
  /** Laid over the notice's own looks. */
  sheet?: Sheet;
  /**
   * Comes last in the box's styles, so it wins over `sheet.contentModal` as well.
   */
  boxStyle?: StyleProp<ViewStyle>;
  /** The title and the button stay where they are, and only the text between them scrolls. */
  keepsEnds?: boolean;
  /** Whether a press beside the box closes it too. */
  closesOutside?: boolean;
  /**
   * Called by the corner button, by "Entendido", by a press beside the box where that is allowed,
   * and by the modal's request to close. The caller then has to set `isShown` to false.
   */
  onClose: () => void;
}

/**
 * Serves both as the visible heading and as the name that the dialog has for screen readers.
 */
const title = 'Términos y condiciones';

/** Terms and conditions over a screen, or over the sheet that leads to them. */
export function TermsNotice({ isShown, text, sheet = {}, boxStyle, ...props }: TermsNoticeProps) {
  const { keepsEnds = false, closesOutside = true, onClose } = props;
  const heading = (
    <Text style={[styles.title, sheet.titleModalText]} accessibilityRole="header">
      {title}
    </Text>
  );
  // `!!` makes the value a plain false when there is no text, which React draws as nothing.
  const body = !!text && <Text style={[styles.text, sheet.descriptionModalText]}>{text}</Text>;
  const button = (
    <Button style={[styles.button, sheet.buttonUndestand]} onPress={onClose}>
      <Text style={[mainButtonText, sheet.textTermsAndCond]}>Entendido</Text>
    </Button>
  );
  // With `keepsEnds` the second style comes later and turns `flexGrow` from 0 into 1, so the text
  // takes the room left between heading and button. `flexShrink: 1` holds in both cases: it lets
  // the scrolling part become lower than its content when the box reaches its greatest height.
  const scrolling = (content: ReactNode) => (
    <ScrollView
      style={[styles.scroll, keepsEnds && styles.between]}
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
    >
      {content}
    </ScrollView>
  );
  // The Pressable fills the overlay and is drawn before the box, so it lies beneath it and gets
  // only the presses beside it. Placed after the box, it would cover the buttons.
  return (
    <NoticeModal
      isShown={isShown}
      title={title}
      sheet={{ overlay: [styles.overlay, sheet.overlayModal] }}
      onClose={onClose}
    >
      {closesOutside && (
        <Pressable
          style={StyleSheet.absoluteFill}
          accessibilityRole="button"
          accessibilityLabel="Cerrar"
          onPress={onClose}
        />
      )}
      <View style={[styles.box, sheet.contentModal, boxStyle]}>
        <Button
          style={[styles.exit, sheet.exitIconTermsModal]}
          accessibilityLabel="Cerrar los términos"
          onPress={onClose}
        >
          <icons.ExitIcon width={14} height={14} />
        </Button>
        {keepsEnds ? (
          <>
            {heading}
            {scrolling(body)}
            {button}
          </>
        ) : (
          scrolling(
            <>
              {heading}
              {body}
              {button}
            </>,
          )
        )}
      </View>
    </NoticeModal>
  );
}

/**
 * `maxHeight` on the box and `flexShrink` on the scrolling part work together: without the first a
 * long text would push the box past the screen, and without the second it would run out of the box
 * instead of scrolling.
 */
const styles = StyleSheet.create({
  overlay: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 40,
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  box: {
    width: '85%',
    maxHeight: '100%',
    paddingBottom: 20,
    borderRadius: corners.sheet,
    backgroundColor: colours.ground,
  },
  exit: cornerButton,
  scroll: { flexGrow: 0, flexShrink: 1 },
  between: { flexGrow: 1, marginVertical: 16 },
  content: { gap: 16, paddingHorizontal: 31 },
  title: { ...texts.screenTitle, textAlign: 'center' },
  text: { ...texts.body, lineHeight: 20, color: colours.quiet },
  button: { ...mainButton, alignSelf: 'center' },
});
