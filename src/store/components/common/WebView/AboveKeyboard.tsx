import { type ReactNode, useRef, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';

import { systemName } from '@/device/platform';

import { measure } from '../InView/measure';

interface AboveKeyboardProps {
  /** Whether nothing else makes room for the keyboard. */
  enabled?: boolean;
  children: ReactNode;
}

/**
 * Has a web page end where an Android keyboard begins: pages can't scroll to what that covers. Those of iPhones see to it
 * themselves.
 */
export function AboveKeyboard({ enabled = true, children }: AboveKeyboardProps) {
  const place = useRef<View>(null);
  const [top, setTop] = useState(0);
  const findTop = () => measure(place.current).then((box) => box && setTop(box.y));
  return (
    <View ref={place} style={styles.fill} onLayout={findTop}>
      <KeyboardAvoidingView
        enabled={enabled && systemName === 'android'}
        behavior="padding"
        keyboardVerticalOffset={top}
        style={styles.fill}
      >
        {children}
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
