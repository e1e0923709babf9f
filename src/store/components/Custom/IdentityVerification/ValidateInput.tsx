/*
 * Wraps the sign-in code field in the look and wording of an access code. The caller's value and
 * name come in, and each edit goes out as that name with the new text, so one handler can serve
 * several fields.
 */
import type { ComponentProps } from 'react';
import { View, type ViewProps } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';

import { CodeField } from '../SignIn/CodeField';

type FieldProps = Pick<ViewProps, 'onLayout'> &
  Omit<ComponentProps<typeof CodeField>, 'sheet' | 'message' | 'onChange' | 'onChangeText'>;

interface ValidateInputProps extends FieldProps {
  value: string;
  name: string;
  onChange: (name: string, text: string) => void;
  /** Whether the field holds a wrong code. */
  error?: boolean;
}

/** A field of the verification: for its code, unless it is told otherwise. */
export function ValidateInput(props: ValidateInputProps) {
  const { value, name, onChange, error, onLayout, ...field } = props;
  const sheet = useStyles('access-code-styles');
  // Label and placeholder stand before the spread, so a caller can replace them; what follows it
  // is fixed here.
  return (
    <View onLayout={onLayout}>
      <CodeField
        label="Código de acceso"
        placeholder="Escribe el código de acceso"
        {...field}
        sheet={{ ...sheet, input: value ? sheet.input : sheet.emptyInput }}
        value={value}
        message={error ? 'El código es incorrecto' : undefined}
        onChangeText={(text: string) => onChange(name, text)}
      />
    </View>
  );
}
