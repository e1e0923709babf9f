import { StyleSheet, View } from 'react-native';

import { colours, mainButton, mainButtonText, texts } from '@/theme/looks';

import { Button, LiveText, Text } from '../primitives';
import { useRetryOnline } from './useRetryOnline';

interface LoadFailureProps {
  title: string;
  /** What the customer can do, or should know. */
  text?: string;
  /** Nothing else is on the screen. */
  fillsScreen?: boolean;
  retry: () => void;
}

/** Stands in the place of what could not be loaded. */
export function LoadFailure({
  title,
  text = 'Revisa tu conexión e inténtalo otra vez.',
  fillsScreen,
  retry,
}: LoadFailureProps) {
  useRetryOnline(retry);
  return (
    <View style={[styles.note, fillsScreen && styles.screen]}>
      <LiveText style={styles.title}>{title}</LiveText>
      <LiveText style={styles.text}>{text}</LiveText>
      <Button style={mainButton} onPress={retry}>
        <Text style={mainButtonText}>Volver a intentar</Text>
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  note: { alignItems: 'center', justifyContent: 'center', gap: 12, padding: 32 },
  screen: { flex: 1, backgroundColor: colours.ground },
  title: { ...texts.sectionTitle, textAlign: 'center' },
  text: { ...texts.body, color: colours.quiet, textAlign: 'center' },
});
