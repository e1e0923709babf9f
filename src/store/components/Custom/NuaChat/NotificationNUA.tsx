import { StyleSheet, View } from 'react-native';

import { Wave } from '@/device/motion/Wave';
import { colours } from '@/theme/looks';

/** A dot that says that the assistant has written. Now and then a wave goes out from it. */
export const NotificationNUA = ({ hasNewMessage }: { hasNewMessage: boolean }) =>
  hasNewMessage && (
    <View style={styles.room}>
      <Wave style={[styles.dot, styles.wave]} />
      <View style={[styles.dot, styles.core]} />
    </View>
  );

const styles = StyleSheet.create({
  room: { width: 35, height: 35, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 14, height: 14, borderRadius: 7, backgroundColor: colours.action },
  wave: { position: 'absolute' },
  core: { borderWidth: 2, borderColor: colours.ground },
});
