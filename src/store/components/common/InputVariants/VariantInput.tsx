import { Input } from '../primitives';
import type { InputProps } from '../primitives/Input';

interface VariantInputProps extends Omit<InputProps, 'value' | 'isInvalid'> {
  value: unknown;
  /** The label that stands beside the input. */
  label?: string;
  isInvalid?: boolean;
}

/** The input inside a variant: it says its label and whether it is wrong, which the eye sees around it. */
export function VariantInput({ value, label, isInvalid = false, ...props }: VariantInputProps) {
  return (
    <Input
      {...props}
      accessibilityLabel={label}
      aria-invalid={isInvalid}
      // Phones know no invalid inputs.
      accessibilityHint={isInvalid ? 'Tiene un error' : undefined}
      // A default value may be missing, or a number.
      value={String(value ?? '')}
    />
  );
}
