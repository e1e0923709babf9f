import type { ReactNode } from 'react';
import { KeyboardAvoidingView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface SheetRoomProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The place of a sheet that one types in: above the keyboard, and below the status bar. */
export function SheetRoom({ style, children }: SheetRoomProps) {
  const { top } = useSafeAreaInsets();
  return (
    <KeyboardAvoidingView behavior="padding" style={[styles.room, { marginTop: top }, style]}>
      {children}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  room: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
});
