/*
 * Shows two day fields, "Desde" and "Hasta", above a list and reports each day picked in one of
 * them. The chosen days belong to the parent: `onPick` gets either a `from` or a `to`, and the new
 * day appears once it comes back as a prop. `FilterDate` decides how late a day may be and which
 * field is locked, and `DayField` turns that into a picker or a disabled button.
 */
import { View } from 'react-native';

import { DatePicker } from '@/device/datePicker';
import type { Sheet } from '@/framework/documents';

import { ArrowDownCategory } from '../Icons/ArrowDownCategory';
import { Button, Text } from '../primitives';
import { useIsLow } from '../useIsLow';

interface Looks {
  sheet: Sheet;
  /** How a chosen day is written. */
  write: (day: Date) => string;
}

interface FilterDateProps extends Looks {
  from?: Date;
  to?: Date;
  /** Whether no day can be chosen, because the list is being filtered. */
  isLocked?: boolean;
  /**
   * Each call carries one end alone, so the parent has to keep the other end itself.
   */
  onPick: (day: { from: Date } | { to: Date }) => void;
}

/** Lets a list be narrowed to what was between two days, of which the first is chosen first. */
export function FilterDate({ from, to, isLocked, onPick, ...looks }: FilterDateProps) {
  const { sheet } = looks;
  // Taken anew at each render, so the latest day moves on when the screen is drawn after midnight.
  // With `to` on 10 May the first field gets 10 May as its maximum, and without `to` it gets
  // today.
  const today = new Date();
  return (
    <View style={sheet.filterByDateContainer}>
      <Text style={sheet.filterTitle}>Filtra por fechas</Text>
      <View style={sheet.filterRow}>
        <DayField
          {...looks}
          label="Desde"
          day={from}
          maximum={to ?? today}
          isLocked={isLocked}
          onPick={(day) => onPick({ from: day })}
        />
        <DayField
          {...looks}
          label="Hasta"
          day={to}
          maximum={today}
          isLocked={isLocked || !from}
          onPick={(day) => onPick({ to: day })}
        />
      </View>
    </View>
  );
}

interface DayFieldProps extends Looks {
  label: string;
  day?: Date;
  maximum: Date;
  isLocked?: boolean;
  onPick: (day: Date) => void;
}

function DayField({ sheet, write, label, day, maximum, isLocked, onPick }: DayFieldProps) {
  const isLow = useIsLow();
  const box = (
    <View style={sheet.datePickerContainer}>
      <View style={sheet.datePickerTexts}>
        <Text style={[sheet.datePickerText, isLow && sheet.smallLabel]} maxFontSizeMultiplier={1.3}>
          {label}
        </Text>
        <Text style={[sheet.dateText, isLow && sheet.smallText]} maxFontSizeMultiplier={1.3}>
          {day ? write(day) : 'DD/MM/AA'}
        </Text>
      </View>
      <ArrowDownCategory width={14} height={14} viewBox="0 0 22 22" />
    </View>
  );
  // Both branches wrap the same box, so label and day stay readable while locked. A locked field
  // has no `DatePicker` around it that a press could open.
  return isLocked ? (
    <Button disabled style={sheet.lockedDate}>
      {box}
    </Button>
  ) : (
    <DatePicker isRecent label={label} value={day} maximum={maximum} onPick={onPick}>
      {box}
    </DatePicker>
  );
}
