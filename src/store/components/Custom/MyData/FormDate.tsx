/*
 * Draws a labelled date field of the personal data form and lets the customer pick a day at least
 * 18 years back. The stored value comes from the form context and is read into a day for the
 * picker; a pick goes the other way, written as text, into handleInputChange. A locked field shows
 * the same box without the picker or its icon. The field reports its position to the context, so
 * that the form can scroll to it.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { DatePicker } from '@/device/datePicker';
import { localDay } from '@/framework/utilities/localDay';
import type { FieldName } from '@/state/myData/UserFormData';
import { icons } from '@/store/components/common/Icons/icons';
import { Text } from '@/store/components/common/primitives';
import { readDay, writtenDay } from '@/store/components/common/StoreForm/fields/days';
import { colours, texts } from '@/theme/looks';

import { type FieldAction, FieldFoot } from './FieldFoot';
import { useForm } from './FormProvider';
import { formStyles } from './formStyles';

interface FormDateProps extends FieldAction {
  name: FieldName;
  label?: string;
  style?: StyleProp<ViewStyle>;
  /**
   * Only its truth counts: the rule itself is looked up by name in the provider's schema.
   */
  validation?: unknown;
}

/** The birth date of somebody who is at least 18. */
export function FormDate({ name, label, style, validation, ...action }: FormDateProps) {
  const { formData, errors, editableInputs, handleInputChange, validateField, sight } = useForm();
  // A name that is missing from editableInputs stays open, as only an explicit false locks the
  // field.
  const isLocked = editableInputs[name] === false;
  const chosen = readDay(formData[name]);
  const now = new Date();
  // On 15 May 2025 this gives 15 May 2007, at local midnight.
  const latest = new Date(now.getFullYear() - 18, now.getMonth(), now.getDate());

  function pick(day: Date) {
    const written = localDay(day);
    handleInputChange(name, written);
    // Comes after handleInputChange, which clears the field's error and would wipe a message set
    // before it. The value is passed along because formData still holds the old one in this
    // render.
    if (validation) validateField(name, written);
  }

  // With no day chosen, the box shows the latest allowed one in the secondary colour; nothing is
  // stored until the customer picks.
  const box = (
    <View style={styles.closed}>
      <Text style={[texts.secondary, chosen && !isLocked && styles.chosen]}>
        {writtenDay(chosen ?? latest)}
      </Text>
      {!isLocked && <icons.CalendarIcon />}
    </View>
  );
  return (
    <View onLayout={({ nativeEvent }) => sight.onPlace(name, nativeEvent.layout.y)}>
      {!!label && <Text style={formStyles.label}>{label}</Text>}
      <View
        style={[
          formStyles.box,
          isLocked && formStyles.lockedBox,
          errors[name] && formStyles.wrongBox,
          style,
        ]}
      >
        {isLocked ? (
          box
        ) : (
          <DatePicker label={label ?? 'Fecha'} value={chosen} maximum={latest} onPick={pick}>
            {box}
          </DatePicker>
        )}
      </View>
      <FieldFoot name={name} {...action} />
    </View>
  );
}

const styles = StyleSheet.create({
  closed: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 42,
    paddingHorizontal: 12,
  },
  chosen: { color: colours.text },
});
