import { type ReactNode, useRef, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';

import { systemName } from '@/device/platform';

import { measure } from '../InView/measure';

interface AboveKeyboardProps {
  /** Whether nothing else makes room for the keyboard. */
  enabled?: boolean;
  /** A page of the web sees to it itself on an iPhone, and a form of the app nowhere. */
  isForm?: boolean;
  children: ReactNode;
}

/** Has a web page or a form end where the keyboard begins: nobody can scroll to what that covers. */
export function AboveKeyboard({ enabled = true, isForm = false, children }: AboveKeyboardProps) {
  const place = useRef<View>(null);
  const [top, setTop] = useState(0);
  const findTop = () => measure(place.current).then((box) => box && setTop(box.y));
  return (
    <View ref={place} style={styles.fill} onLayout={findTop}>
      <KeyboardAvoidingView
        enabled={enabled && (isForm || systemName === 'android')}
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
