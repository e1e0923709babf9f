/*
 * Takes the keyboard's state at mounting and then follows its events until the component is
 * unmounted.
 */
import { useEffect, useState } from 'react';
import { Keyboard, type KeyboardEventName } from 'react-native';

/** True as soon as it begins to open, where the system tells. */
export function useIsKeyboardOpen(): boolean {
  // A component that mounts while the keyboard is already open gets no event for it, so it has to
  // ask.
  const [isOpen, setIsOpen] = useState(() => Keyboard.isVisible());
  useEffect(() => {
    const listen = (event: KeyboardEventName, becomesOpen: boolean) =>
      Keyboard.addListener(event, () => setIsOpen(becomesOpen));
    // Android sends no "will" events by default, so the "did" pair covers it. Where both come, the
    // second sets the same value and changes nothing.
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
