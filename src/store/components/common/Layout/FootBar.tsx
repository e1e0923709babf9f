import { useEffect, useState } from 'react';
import { Keyboard, type KeyboardEventName, StyleSheet, View, type ViewProps } from 'react-native';

import { useFootInset } from './useFootInset';

/** The lengths that make room below, in points. */
type Lengths = Partial<Record<'padding' | 'paddingVertical' | 'paddingBottom' | 'height', number>>;

/** What stands at the foot of a screen. It grows by what the system draws there, so that all in it can be pressed. */
export function FootBar({ style, ...props }: ViewProps) {
  const inset = useFootInset();
  // An open keyboard lies over the system's buttons.
  const isTyping = useIsKeyboardOpen();
  return <View {...props} style={[style, inset > 0 && !isTyping && grown(style, inset)]} />;
}

function grown(style: ViewProps['style'], inset: number) {
  const { height, ...own } = (StyleSheet.flatten(style) ?? {}) as Lengths;
  const { padding = 0, paddingVertical = padding, paddingBottom = paddingVertical } = own;
  return { paddingBottom: paddingBottom + inset, height: height && height + inset };
}

/** True as soon as it begins to open, where the system tells. */
function useIsKeyboardOpen(): boolean {
  const [isOpen, setIsOpen] = useState(() => Keyboard.isVisible());
  useEffect(() => {
    const listen = (event: KeyboardEventName, becomesOpen: boolean) =>
      Keyboard.addListener(event, () => setIsOpen(becomesOpen));
    const listeners = [
      listen('keyboardWillShow', true),
      listen('keyboardDidShow', true),
      listen('keyboardWillHide', false),
      listen('keyboardDidHide', false),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);
  return isOpen;
}
