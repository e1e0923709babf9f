/*
 * Draws a message that takes the free width of a row, and beside it a button that runs `retry`.
 * The same `retry` also runs without a press, through the hook that listens for a returned
 * connection or customer.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { colours, texts, touchSize } from '@/theme/looks';

import { Button, LiveText, Text } from '../primitives';
import { useRetryOnline } from './useRetryOnline';

interface RetryNoteProps {
  text: string;
  retry: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Says in a row, beside what is there, that the rest couldn't be loaded. */
export function RetryNote({ text, retry, style }: RetryNoteProps) {
  // With no second argument the hook listens for as long as this row is mounted, so the caller has
  // to take the row away once loading has worked.
  useRetryOnline(retry);
  return (
    <View style={[styles.row, style]}>
      <LiveText style={styles.text} maxFontSizeMultiplier={1.3}>
        {text}
      </LiveText>
      <Button style={styles.button} onPress={retry}>
        <Text style={styles.buttonText} maxFontSizeMultiplier={1.3}>
          Volver a intentar
        </Text>
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { ...texts.body, flex: 1 },
  button: { minHeight: touchSize, justifyContent: 'center' },
  buttonText: { ...texts.strong, color: colours.choice },
});
