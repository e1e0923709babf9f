import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface NoticeBoxProps {
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The box of a short notice, which scrolls where letters are so large that it is higher than the screen. */
export function NoticeBox({ style, children }: NoticeBoxProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      style={[styles.scroll, { marginTop: top, marginBottom: bottom }]}
      contentContainerStyle={[styles.box, style]}
      alwaysBounceVertical={false}
      // Else the first tap on a button only closes the keyboard.
      keyboardShouldPersistTaps="handled"
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  scroll: { alignSelf: 'stretch', flexGrow: 0 },
  box: { alignSelf: 'center' },
});
