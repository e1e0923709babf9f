import { StyleSheet, Text, View } from 'react-native';

/** Stands in the place of a part that failed: with its error while developing, with nothing in a release. */
export function FailureBox({ error }: { error: unknown }) {
  if (!__DEV__) return null;
  return (
    <View style={styles.box} accessible accessibilityRole="alert">
      <Text style={styles.text}>{messageOf(error)}</Text>
    </View>
  );
}

export function messageOf(error: unknown): string {
  return error instanceof Error ? error.message : String(error);
}

const styles = StyleSheet.create({
  box: {
    margin: 8,
    padding: 12,
    borderWidth: 2,
    borderColor: '#E30613',
    backgroundColor: '#FFE1E4',
  },
  text: { fontSize: 14, color: '#1D1D1B' },
});
