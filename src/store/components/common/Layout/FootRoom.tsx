import { useEffect, useState } from 'react';
import { Keyboard, type KeyboardEventName, View, type ViewProps } from 'react-native';

import { useFootRoom } from './useFootRoom';

/**
 * What stands at the foot of a screen, such as a bar with its main button. It grows by what the system draws there, so
 * that all in it can be pressed.
 */
export function FootRoom({ style, ...props }: ViewProps) {
  const withRoom = useFootRoom(style);
  // An open keyboard covers the system's buttons, so they need no room.
  const isTyping = useIsKeyboardOpen();
  return <View {...props} style={isTyping ? style : withRoom} />;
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
