import { memo, type Ref } from 'react';
import {
  type ReturnKeyTypeOptions,
  type StyleProp,
  TextInput,
  type TextInputProps,
  type TextStyle,
} from 'react-native';

import { isEqual } from '@/framework/utilities/isEqual';

export interface InputProps extends Omit<TextInputProps, 'style' | 'secureTextEntry'> {
  styles?: StyleProp<TextStyle>;
  /** Masks the text, though its name says otherwise. */
  showPassword?: boolean;
  /** The native input, so that a caller can focus it. */
  componentRef?: Ref<TextInput>;
  isInvalid?: unknown;
}

/** iPhones have no key to go on with beside those for numbers, but a button above them. */
const buttonTexts: Partial<Record<ReturnKeyTypeOptions, string>> = { next: 'Siguiente', go: 'Ir' };

/** A line that can be typed into. */
export const Input = memo(function Input(props: InputProps) {
  const { styles, showPassword = false, componentRef, isInvalid, ...given } = props;
  return (
    <TextInput
      // Never left out: a field that the system has used before for another would then get an empty button.
      inputAccessoryViewButtonLabel={buttonTexts[given.returnKeyType ?? 'done'] ?? 'Listo'}
      {...given}
      ref={componentRef}
      style={styles}
      secureTextEntry={showPassword}
    />
  );
}, isEqual);
