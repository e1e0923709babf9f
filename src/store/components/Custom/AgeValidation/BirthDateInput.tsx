import { View } from 'react-native';

import { DatePicker } from '@/device/datePicker';
import type { Sheet } from '@/framework/documents';
import { icons } from '@/store/components/common/Icons/icons';
import { LiveText, Text } from '@/store/components/common/primitives';
import { writtenDay } from '@/store/components/common/StoreForm/fields/days';

interface BirthDateInputProps {
  birthDate?: Date;
  setBirthDate: (field: 'birthDate', value: Date) => void;
  errorMessage?: string;
  styles: Sheet;
}

/** The day that the picker opens at: from here it is as far to the youngest customers as to the oldest. */
const start = new Date(1980, 0, 1);

export function BirthDateInput(props: BirthDateInputProps) {
  const { birthDate, setBirthDate, errorMessage, styles } = props;
  return (
    <>
      <Text style={styles.label}>*Fecha de nacimiento</Text>
      <View style={styles.box}>
        <DatePicker
          label="Fecha de nacimiento"
          value={birthDate}
          start={start}
          maximum={new Date()}
          onPick={(day) => setBirthDate('birthDate', day)}
        >
          <View style={styles.date}>
            <Text style={birthDate ? styles.dateText : styles.datePlaceholder}>
              {birthDate ? writtenDay(birthDate) : 'DD/MM/AA'}
            </Text>
            <icons.CalendarIcon />
          </View>
        </DatePicker>
      </View>
      <LiveText style={styles.error}>{errorMessage}</LiveText>
    </>
  );
}
