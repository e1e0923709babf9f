import { StyleSheet, View } from 'react-native';

import { grey, GreyShapes } from '@/store/components/common/Loading/GreyShapes';
import { Text } from '@/store/components/common/primitives';
import { colours, corners, texts } from '@/theme/looks';

/** Stands where the filter, the number of promotions and the first cards will. */
export const AwaitedPromotions = () => (
  <View style={styles.screen}>
    <GreyShapes>
      <View style={styles.filter} />
    </GreyShapes>
    <Text style={styles.text}>Cargando promociones...</Text>
    <GreyShapes style={styles.cards}>
      <View style={styles.card} />
      <View style={styles.card} />
      <View style={styles.card} />
    </GreyShapes>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', gap: 12, padding: 16, backgroundColor: colours.grouped },
  filter: { ...grey, height: 46, borderRadius: corners.card },
  text: texts.body,
  cards: { gap: 16, paddingTop: 4 },
  card: { ...grey, height: 360, borderRadius: corners.card },
});
