import { useRef } from 'react';
import { type Control, useController } from 'react-hook-form';
import { View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { VariantInput } from '@/store/components/common/InputVariants/VariantInput';
import { Text } from '@/store/components/common/primitives';
import type { InputProps } from '@/store/components/common/primitives/Input';

import type { AddressValues } from './addressRules';

interface AddressFieldProps extends Pick<
  InputProps,
  | 'placeholder'
  | 'editable'
  | 'autoCapitalize'
  | 'autoComplete'
  | 'returnKeyType'
  | 'submitBehavior'
  | 'onSubmitEditing'
> {
  control: Control<AddressValues>;
  name: keyof AddressValues;
  label: string;
  /** What is wrong beside the field's rules. */
  message?: string;
  sheet: Sheet;
  /** Told where in the form the field begins, once it has the focus. */
  onFocusAt: (top: number) => void;
}

/** A typed line of an address, and what is wrong with it. */
export function AddressField(props: AddressFieldProps) {
  const { control, name, label, message, sheet, onFocusAt, ...input } = props;
  const { field, fieldState } = useController({ control, name });
  const top = useRef(0);
  const wrong = fieldState.error?.message ?? message;
  return (
    <View onLayout={({ nativeEvent }) => (top.current = nativeEvent.layout.y)}>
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
          onFocus={() => onFocusAt(top.current)}
          {...input}
        />
      </View>
      <Text style={sheet.textError} accessibilityLiveRegion="polite">
        {wrong}
      </Text>
    </View>
  );
}
