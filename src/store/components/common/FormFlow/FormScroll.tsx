import { createContext, useCallback, useRef } from 'react';
import { ScrollView, type ScrollViewProps, type TextInput, type View } from 'react-native';

import { type Box, measure } from '../InView/measure';

type Reveal = (input: TextInput | null | undefined, form: View | null) => void;

export const FormScrollContext = createContext<Reveal | undefined>(undefined);

/** What is seen around an input, its label and what is wrong with it, and some air above a form. */
const around = { above: 36, below: 28, form: 8 };

/** Scrolls so that one sees what one types, and above the keyboard also the button where there is room for both. */
export function FormScroll(props: ScrollViewProps) {
  const scroll = useRef<ScrollView>(null);
  const offset = useRef(0);
  const shown = useRef<Parameters<Reveal>>(undefined);

  const reveal: Reveal = useCallback(async (input, form) => {
    shown.current = [input, form];
    const views = [scroll.current?.getNativeScrollRef(), input, form];
    const [room, field, whole] = await Promise.all(views.map(measure));
    if (!room || !field || !whole) return;
    const way = wayTo(room, field, whole);
    // Not animated: a browser breaks off a smooth scroll when something gets the focus.
    if (way) scroll.current?.scrollTo({ y: offset.current + way, animated: false });
  }, []);

  return (
    <FormScrollContext value={reveal}>
      <ScrollView
        {...props}
        ref={scroll}
        // Else the first tap on the button only closes the keyboard.
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => void (offset.current = nativeEvent.contentOffset.y)}
        // The keyboard has come or gone.
        onLayout={() => shown.current?.[0]?.isFocused() && reveal(...shown.current)}
      />
    </FormScrollContext>
  );
}

/** How far to scroll for the most of a form that there is room for, around the field that one types in. */
function wayTo(room: Box, field: Box, form: Box): number {
  const top = field.y - around.above;
  const formEnd = form.y + form.height;
  const [from, to] = [
    [form.y - around.form, formEnd],
    [top, formEnd],
    [top, field.y + field.height + around.below],
  ].find(([start, end]) => end! - start! <= room.height) ?? [top, top];
  const isSeen = from! >= room.y && to! <= room.y + room.height;
  return isSeen ? 0 : from! - room.y;
}
