import { useCallback, useEffect, useRef } from 'react';
import { Keyboard, type ScrollView } from 'react-native';

/**
 * Scrolls a form so that the field with the focus stands above the keyboard, and a `wrong` one with its message. The
 * fields must be direct children of the content that scrolls.
 */
export function useFieldInSight<Name extends string>(wrong: Name | undefined) {
  const scroll = useRef<ScrollView>(null);
  const tops = useRef<Partial<Record<Name, number>>>({});
  const focused = useRef<Name>(undefined);
  const show = useCallback((name?: Name) => {
    // Not animated: a browser breaks off a smooth scroll when something gets the focus.
    if (name) scroll.current?.scrollTo({ y: tops.current[name] ?? 0, animated: false });
  }, []);

  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', () => show(focused.current));
    return () => shown.remove();
  }, [show]);
  useEffect(() => show(wrong), [wrong, show]);

  return {
    scroll,
    show,
    onPlace: (name: Name, top: number) => void (tops.current[name] = top),
    onFocus(name: Name) {
      focused.current = name;
      // Otherwise the field is shown once the keyboard has opened.
      if (Keyboard.isVisible()) show(name);
    },
  };
}
