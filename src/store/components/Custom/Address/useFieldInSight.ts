import { useEffect, useRef } from 'react';
import { Keyboard, type ScrollView } from 'react-native';

/** Scrolls a form so that the field with the focus stands above the keyboard. */
export function useFieldInSight() {
  const scroll = useRef<ScrollView>(null);
  const top = useRef(0);

  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', () => show(scroll.current, top.current));
    return () => shown.remove();
  }, []);

  function onFocusAt(fieldTop: number) {
    top.current = fieldTop;
    // Else it is about to come.
    if (Keyboard.isVisible()) show(scroll.current, fieldTop);
  }
  return { scroll, onFocusAt };
}

const show = (scroll: ScrollView | null, y: number) => scroll?.scrollTo({ y });
