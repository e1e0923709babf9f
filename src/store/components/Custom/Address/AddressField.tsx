/*
 * Binds one text input to a field of the form by its name, with the label above and the error
 * below. The value and its changes go through the form's `control`, so nothing typed is kept here.
 * The position and the focus are reported to the parent under the same name, which lets it find
 * the field again.
 */
import { type Control, useController } from 'react-hook-form';
import { View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { VariantInput } from '@/store/components/common/InputVariants/VariantInput';
import { LiveText, Text } from '@/store/components/common/primitives';
import type { InputProps } from '@/store/components/common/primitives/Input';

import type { AddressValues, FieldName } from './useAddressForm';

interface AddressFieldProps extends Pick<
  InputProps,
  | 'placeholder'
  | 'editable'
  | 'autoCapitalize'
  | 'autoComplete'
  | 'importantForAutofill'
  | 'returnKeyType'
  | 'submitBehavior'
  | 'onSubmitEditing'
> {
  control: Control<AddressValues>;
  name: FieldName;
  label: string;
  /** What is wrong beside the field's rules. */
  message?: string;
  sheet: Sheet;
  /** Hears where in the form the field begins. */
  onPlace: (name: FieldName, top: number) => void;
  onFocus: (name: FieldName) => void;
}

/** A typed line of an address, and what is wrong with it. */
export function AddressField(props: AddressFieldProps) {
  // What is left in `input` is spread last over the input's own props. `editable` has to be
  // passed: left out, it counts as false for the opacity and the line looks disabled.
  const { control, name, label, message, sheet, onPlace, onFocus, ...input } = props;
  const { field, fieldState } = useController({ control, name });
  // An error of the field's rules goes before the message from outside, and either one marks the
  // input as invalid.
  const wrong = fieldState.error?.message ?? message;
  return (
    <View onLayout={({ nativeEvent }) => onPlace(name, nativeEvent.layout.y)}>
      <Text style={sheet.addressFieldText}>{label}</Text>
      <View style={[sheet.containerStreet, !input.editable && { opacity: 0.5 }]}>
        <VariantInput
          field={{
            placeholder: label,
            styles: sheet,
            isInvalid: !!wrong,
            value: field.value,
            onChangeText: field.onChange,
            onBlur: field.onBlur,
            componentRef: field.ref,
          }}
          styles={sheet.selectTextStreet}
          placeholderTextColor={sheet.addressFieldPlaceholder?.color}
          // "Cra" and "Apto" are no mistakes.
          autoCorrect={false}
          onFocus={() => onFocus(name)}
          {...input}
        />
      </View>
      <LiveText style={sheet.textError}>{wrong}</LiveText>
    </View>
  );
}
