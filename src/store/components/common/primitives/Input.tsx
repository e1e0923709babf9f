import { memo, type Ref } from 'react';
import { type StyleProp, TextInput, type TextInputProps, type TextStyle } from 'react-native';

import { isEqual } from '@/framework/utilities/isEqual';

export interface InputProps extends Omit<TextInputProps, 'style' | 'secureTextEntry'> {
  styles?: StyleProp<TextStyle>;
  /** Masks the text, though its name says otherwise. */
  showPassword?: boolean;
  /** The native input, so that a caller can focus it. */
  componentRef?: Ref<TextInput>;
  isInvalid?: unknown;
}

/** A line that can be typed into. */
export const Input = memo(function Input(props: InputProps) {
  const { styles, showPassword = false, componentRef, isInvalid, ...given } = props;
  return <TextInput {...given} ref={componentRef} style={styles} secureTextEntry={showPassword} />;
}, isEqual);
