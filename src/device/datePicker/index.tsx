import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useState } from 'react';
import { Keyboard, StyleSheet, TouchableOpacity } from 'react-native';

import { systemName } from '../platform';

import { DateSheet } from './DateSheet';
import type { DatePickerProps } from './types';

/**
 * A day for the system. Before 1970 its clocks can differ from the script engine's by an hour: midnight would be the day
 * before.
 */
const noonOf = (day: Date) => new Date(day.getFullYear(), day.getMonth(), day.getDate(), 12);

/** As in browsers. Without a first day Android begins in 1970. */
const minimum = noonOf(new Date(1900, 0, 1));
/** From here it is as far to the birth dates of the youngest customers as to those of the oldest. */
const middle = new Date(1980, 0, 1);

/** A field that opens the phone's own choice of a date. */
export function DatePicker({
  value,
  maximum: latest,
  isRecent,
  onPick,
  label,
  children,
  componentRef,
}: DatePickerProps) {
  const [isOpen, setOpen] = useState(false);
  const maximum = noonOf(latest);
  const wanted = noonOf(value ?? (isRecent ? latest : middle));
  const start = wanted < maximum ? wanted : maximum;
  // The phone keeps the time of day that it started from.
  const pick = (date: Date) =>
    onPick(new Date(date.getFullYear(), date.getMonth(), date.getDate()));

  function open() {
    // Else it comes back afterwards, for the field that one has typed in before.
    Keyboard.dismiss();
    // Android brings a window of its own, iOS only the wheels to put into one.
    if (systemName === 'ios') setOpen(true);
    else {
      DateTimePickerAndroid.open({
        value: start,
        minimumDate: minimum,
        maximumDate: maximum,
        // A birth date is found fastest from its year.
        startOnYearSelection: !value && !isRecent,
        onValueChange: (_event, date) => pick(date),
      });
    }
  }

  return (
    <>
      <TouchableOpacity
        ref={componentRef}
        style={styles.closed}
        accessibilityRole="button"
        accessibilityLabel={label}
        accessibilityValue={value && { text: noonOf(value).toLocaleDateString('es-CO') }}
        onPress={open}
      >
        {children}
      </TouchableOpacity>
      {isOpen && (
        <DateSheet
          start={start}
          minimum={minimum}
          maximum={maximum}
          label={label}
          onPick={pick}
          onClose={() => setOpen(false)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ closed: { flex: 1 } });
