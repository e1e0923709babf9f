import { useFlowField } from '../FormFlow/useFlowField';
import { Input } from '../primitives';
import type { InputProps } from '../primitives/Input';

import type { InputVariantProps } from './InputVariantProps';

interface VariantInputProps extends Omit<InputProps, 'value' | 'isInvalid'> {
  /** What the variant was given. */
  field: InputVariantProps;
}

/** The input inside a variant: it says its label and whether it is wrong, which the eye sees around it. */
export function VariantInput({ field, ...props }: VariantInputProps) {
  const { placeholder, isInvalid = false, value, onChangeText, onBlur, componentRef } = field;
  const { editable, onFocus, ...others } = props;
  const flow = useFlowField({ isWrong: isInvalid, editable, componentRef, onFocus });
  return (
    <Input
      onChangeText={onChangeText}
      onBlur={onBlur}
      editable={editable}
      {...flow}
      {...others}
      accessibilityLabel={placeholder}
      aria-invalid={isInvalid}
      // Phones know no invalid inputs.
      accessibilityHint={isInvalid ? 'Tiene un error' : undefined}
      // A default value may be missing, or a number.
      value={String(value ?? '')}
    />
  );
}
