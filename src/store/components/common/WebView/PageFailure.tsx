import { StyleSheet, View } from 'react-native';

import { colours, mainButton, mainButtonText, noteScreen, texts } from '@/theme/looks';

import { useRetryOnline } from '../Failure/useRetryOnline';
import { Button, Text } from '../primitives';

interface PageFailureProps {
  /** What the customer can do, or should know. */
  text?: string;
  retry: () => void;
}

/** In the place of a page that didn't come. */
export function PageFailure({
  text = 'Revisa tu conexión e inténtalo otra vez.',
  retry,
}: PageFailureProps) {
  useRetryOnline(retry);
  return (
    <View style={styles.box}>
      <View style={styles.words} accessibilityLiveRegion="polite">
        <Text style={styles.title}>No pudimos abrir esta página</Text>
        <Text style={styles.text}>{text}</Text>
      </View>
      <Button style={mainButton} onPress={retry}>
        <Text style={mainButtonText}>Volver a intentar</Text>
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { ...noteScreen, gap: 24, padding: 32 },
  words: { gap: 8 },
  title: { ...texts.sectionTitle, textAlign: 'center' },
  text: { ...texts.body, color: colours.quiet, textAlign: 'center' },
});
