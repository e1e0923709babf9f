import { StyleSheet } from 'react-native';

import { colours, texts, touchSize } from '@/theme/looks';

import { Button, Text } from '../primitives';
import { useRetryOnline } from './useRetryOnline';

/** Says in a row, beside what is there, that the rest couldn't be loaded. */
export function RetryNote({ text, retry }: { text: string; retry: () => void }) {
  useRetryOnline(retry);
  return (
    <>
      <Text style={styles.text} accessibilityLiveRegion="polite" maxFontSizeMultiplier={1.3}>
        {text}
      </Text>
      <Button style={styles.button} onPress={retry}>
        <Text style={styles.buttonText} maxFontSizeMultiplier={1.3}>
          Volver a intentar
        </Text>
      </Button>
    </>
  );
}

const styles = StyleSheet.create({
  text: { ...texts.body, flex: 1 },
  button: { minHeight: touchSize, justifyContent: 'center' },
  buttonText: { ...texts.sectionTitle, fontSize: texts.body.fontSize, color: colours.choice },
});
