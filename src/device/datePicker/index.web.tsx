import { type CSSProperties, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { DatePickerProps } from './types';

/** A field that opens the browser's own choice of a date: its input lies unseen over the closed look. */
export function DatePicker({
  value,
  maximum,
  onPick,
  label,
  children,
  componentRef,
}: DatePickerProps) {
  const input = useRef<HTMLInputElement>(null);
  const [isFocused, setFocused] = useState(false);
  useImperativeHandle(componentRef, () => ({ focus: () => input.current?.focus() }), []);

  // Not a controlled input: that would take back each digit of a year until the last one is typed.
  const written = value ? isoDay(value) : '';
  useEffect(() => {
    input.current!.value = written;
  }, [written]);

  return (
    <View style={[styles.closed, isFocused && styles.focused]}>
      <View aria-hidden>{children}</View>
      <input
        ref={input}
        type="date"
        aria-label={label}
        min="1900-01-01"
        max={isoDay(maximum)}
        style={unseen}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        onClick={(event) => event.currentTarget.showPicker?.()}
        onChange={({ target }) => {
          // Half a date, or one past the limits, is none yet.
          if (target.value && target.validity.valid) onPick(new Date(`${target.value}T00:00`));
        }}
      />
    </View>
  );
}

/** "1990-05-12", as the day is on this device's clock. */
const isoDay = (day: Date) =>
  [day.getFullYear(), day.getMonth() + 1, day.getDate()]
    .map((part) => String(part).padStart(2, '0'))
    .join('-');

const unseen: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  opacity: 0,
  cursor: 'pointer',
};

const styles = StyleSheet.create({
  closed: { flex: 1 },
  /** In the place of the input's own ring, which is as unseen as the input. */
  focused: { outlineStyle: 'solid', outlineWidth: 2, outlineColor: '#005CA9', borderRadius: 6 },
});
