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

export function BirthDateInput(props: BirthDateInputProps) {
  const { birthDate, setBirthDate, errorMessage, styles } = props;
  return (
    <>
      <Text style={styles.label}>*Fecha de nacimiento</Text>
      <View style={styles.box}>
        <DatePicker
          label="Fecha de nacimiento"
          value={birthDate}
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
