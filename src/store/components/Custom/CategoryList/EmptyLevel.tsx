import { StyleSheet, View } from 'react-native';

import { icons } from '@/store/components/common/Icons/icons';
import { Button, Text } from '@/store/components/common/primitives';
import { colours, mainButton, texts } from '@/theme/looks';

/** Stands where the content team has yet to place something. */
export function EmptyLevel({ onLeave }: { onLeave?: () => void }) {
  return (
    <View style={styles.container}>
      <icons.EmptyListIcon />
      <Text style={styles.text}>Pronto habrá productos aquí</Text>
      {onLeave && (
        <Button style={mainButton} onPress={onLeave}>
          <Text style={styles.buttonText}>Ver todas las categorías</Text>
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', gap: 16, padding: 32 },
  text: { ...texts.body, textAlign: 'center' },
  buttonText: { ...texts.sectionTitle, color: colours.ground },
});
