import { StyleSheet, View } from 'react-native';

import { icons } from '@/store/components/common/Icons/icons';
import { Text } from '@/store/components/common/primitives';
import { texts } from '@/theme/looks';

/** Stands in a menu that has yet to get its departments. */
export const EmptyLevel = () => (
  <View style={styles.container}>
    <icons.EmptyListIcon />
    <Text style={styles.text}>Pronto habrá productos aquí</Text>
  </View>
);

const styles = StyleSheet.create({
  container: { alignItems: 'center', gap: 16, padding: 32 },
  text: { ...texts.body, textAlign: 'center' },
});
