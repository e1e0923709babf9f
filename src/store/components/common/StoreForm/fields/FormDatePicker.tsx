import { useState } from 'react';
import { useController, useFormContext } from 'react-hook-form';
import { View } from 'react-native';

import { DatePicker } from '@/device/datePicker';
import type { BlockNode } from '@/framework/documents';
import { useStyleguide } from '@/framework/styles/StyleguideProvider';
import { useStyles } from '@/framework/styles/useStyles';

import { icons } from '../../Icons/icons';
import { LiveText, Text } from '../../primitives';

import { readDay, writtenDay, yearsBefore } from './days';

interface FormDatePickerNode extends BlockNode {
  props: {
    name: string;
    placeholder?: string;
    style?: string;
    /** Stands in the empty field; without it today's date does. */
    placeholderInBox?: string;
  };
}

/** The birth date of somebody who is at least 18. */
export function FormDatePicker({ props }: FormDatePickerNode) {
  const { name, placeholder, style, placeholderInBox } = props;
  const styles = useStyles(style);
  const { palette } = useStyleguide().theme;
  const { setValue, clearErrors } = useFormContext();
  const { field, fieldState } = useController({ name });
  const [isPicked, setPicked] = useState(false);

  const today = new Date();
  const day = readDay(field.value);
  const message = fieldState.error?.message;

  function pick(picked: Date) {
    setValue(name, picked);
    clearErrors(name);
    setPicked(true);
  }

  return (
    <View style={styles.container}>
      <Text style={styles.placeholder}>{placeholder}</Text>
      <View style={[styles.inputContainer, message && { borderColor: palette.error.main }]}>
        <DatePicker
          componentRef={field.ref}
          label={placeholder ?? 'Fecha'}
          value={day}
          maximum={yearsBefore(today, 18)}
          onPick={pick}
        >
          <View style={styles.containerPlaceholderBox}>
            <Text style={isPicked ? styles.inputWithDate : styles.inputWithoutDate}>
              {day || !placeholderInBox ? writtenDay(day ?? today) : placeholderInBox}
            </Text>
            <icons.CalendarIcon />
          </View>
        </DatePicker>
      </View>
      <LiveText style={styles.errorText}>{message}</LiveText>
    </View>
  );
}
