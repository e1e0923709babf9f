import { StyleSheet, View } from 'react-native';

import { colours, mainButton, mainButtonText, texts } from '@/theme/looks';

import { Button, Text } from '../primitives';
import { useRetryOnline } from './useRetryOnline';

/** Stands in the place of what could not be loaded. */
export function LoadFailure({ title, retry }: { title: string; retry: () => void }) {
  useRetryOnline(retry);
  return (
    <View style={styles.note}>
      <Text style={styles.title} accessibilityLiveRegion="polite">
        {title}
      </Text>
      <Text style={styles.text}>Revisa tu conexión e inténtalo otra vez.</Text>
      <Button style={mainButton} onPress={retry}>
        <Text style={mainButtonText}>Volver a intentar</Text>
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  note: { alignItems: 'center', justifyContent: 'center', gap: 12, padding: 32 },
  title: { ...texts.sectionTitle, textAlign: 'center' },
  text: { ...texts.body, color: colours.quiet, textAlign: 'center' },
});
