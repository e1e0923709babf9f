import { StyleSheet, View } from 'react-native';

import { LiveText, Text } from '@/store/components/common/primitives';
import { texts } from '@/theme/looks';

/** Says over the camera where to hold the barcode, and whether it has been read. */
export function ScanGuide({ isRead }: { isRead: boolean }) {
  const shade = [styles.shade, isRead && styles.darker];
  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="none">
      <View style={shade} />
      <View style={styles.middle}>
        <View style={shade} />
        <View style={[styles.window, isRead && styles.tinted]}>
          {corners.map((corner, place) => (
            <View key={place} style={[styles.corner, corner, isRead && styles.green]} />
          ))}
          {isRead && (
            <View style={styles.mark}>
              <Text style={styles.tick} aria-hidden>
                ✓
              </Text>
            </View>
          )}
        </View>
        <View style={shade} />
      </View>
      <View style={shade}>
        <LiveText style={[styles.words, isRead && styles.success]}>
          {isRead
            ? '¡Código leído con éxito!'
            : 'Apunta la cámara hacia el código de barras del producto'}
        </LiveText>
      </View>
    </View>
  );
}

const green = '#4CAF50';
const line = 4;

const corners = [
  { top: 0, left: 0, borderTopWidth: line, borderLeftWidth: line },
  { top: 0, right: 0, borderTopWidth: line, borderRightWidth: line },
  { bottom: 0, left: 0, borderBottomWidth: line, borderLeftWidth: line },
  { bottom: 0, right: 0, borderBottomWidth: line, borderRightWidth: line },
];

const styles = StyleSheet.create({
  shade: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  darker: { backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  middle: { flexDirection: 'row' },
  window: { width: 300, height: 250, alignItems: 'center', justifyContent: 'center' },
  tinted: { backgroundColor: 'rgba(76, 175, 80, 0.2)' },
  corner: { position: 'absolute', width: 30, height: 30, borderColor: '#fff' },
  green: { borderColor: green },
  mark: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 30,
    backgroundColor: green,
  },
  tick: { fontSize: 32, lineHeight: 40, color: '#fff' },
  words: { ...texts.body, margin: 24, textAlign: 'center', color: '#fff' },
  success: { fontFamily: texts.sectionTitle.fontFamily, fontSize: 16, color: green },
});
