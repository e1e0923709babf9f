import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { useIsTold } from '@/framework/toasts/toastHost';
import { icons } from '@/store/components/common/Icons/icons';
import type { InputVariantProps } from '@/store/components/common/InputVariants/InputVariantProps';
import { VariantInput } from '@/store/components/common/InputVariants/VariantInput';
import { LiveText, Text } from '@/store/components/common/primitives';

type InputProps = Omit<Parameters<typeof VariantInput>[0], 'field' | 'styles' | 'onChangeText'>;

interface StepFieldProps extends InputProps, Pick<InputVariantProps, 'value' | 'onChangeText'> {
  sheet: Sheet;
  /** Stands above the field. Without one the text inside the empty field names it. */
  label?: string;
  iconName?: string;
  /** What is wrong with what stands in it. */
  message?: string;
  /** Stand at the end of the box. */
  children?: ReactNode;
}

const fieldIcons = new Map([
  ['email', <icons.EmailIcon key="email" />],
  ['lock', <icons.LockIcon key="lock" />],
]);

/** One field of a step into an account. */
export function StepField(props: StepFieldProps) {
  const { sheet, label, iconName = '', message, value, onChangeText, children, ...input } = props;
  const { placeholderTextColor = '#808080' } = input;
  const icon = fieldIcons.get(iconName);
  const isTold = useIsTold(message);
  return (
    <View>
      {!!label && (
        <View style={sheet.labelContainer}>
          <Text style={sheet.labelText}>{label}</Text>
        </View>
      )}
      <View style={[sheet.inputContainer, !!message && sheet.wrongContainer]}>
        {icon && <View style={sheet.containerIcon}>{icon}</View>}
        <VariantInput
          field={{
            placeholder: label ?? input.placeholder,
            styles: sheet,
            isInvalid: !!message,
            value,
            onChangeText,
          }}
          styles={sheet.input}
          {...input}
          placeholderTextColor={placeholderTextColor}
        />
        {children}
      </View>
      <LiveText style={sheet.textError} accessibilityLiveRegion={isTold ? 'none' : 'polite'}>
        {message}
      </LiveText>
    </View>
  );
}
