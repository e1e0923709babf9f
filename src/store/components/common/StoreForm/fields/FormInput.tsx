import { memo, useEffect, useEffectEvent, useState } from 'react';
import { useController } from 'react-hook-form';

import type { BlockNode, JsonRecord } from '@/framework/documents';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { useStyles } from '@/framework/styles/useStyles';
import { useIsTold } from '@/framework/toasts/toastHost';
import { isEqual } from '@/framework/utilities/isEqual';
import { asEmailAddress } from '@/state/signIn/isEmailAddress';

import { DefaultTextInput } from '../../InputVariants/DefaultTextInput';
import { InputVariants } from '../../InputVariants/InputVariants';
import { LiveText } from '../../primitives';

interface FormInputNode extends BlockNode {
  /** What isn't named here is for the variant. */
  props: JsonRecord & {
    name: string;
    placeholder?: string;
    style?: string;
    isRequired?: boolean;
    /** Key of `InputVariants`. */
    variant?: string;
    /** A hook of the screen to call when the field first shows. */
    context?: string;
  };
}

/** A field to type or choose in, with what is wrong with it underneath. */
export const FormInput = memo(function FormInput({ props }: FormInputNode) {
  const { name, placeholder, style, isRequired, variant = 'default', context, ...others } = props;
  const styles = useStyles(style);
  const { field, fieldState } = useController({ name, rules: { required: isRequired } });
  // An address stays as it is typed: Android's keyboards repeat a word whose letters change under them.
  const [typed, setTyped] = useState<unknown>();
  const isTyped =
    others.keyboardType === 'email-address' && tidy(typed, 'email-address') === field.value;

  const message = messageFor(fieldState.error?.message);
  const isTold = useIsTold(message);

  const { hooks } = useExtension();
  const prepare = useEffectEvent(() => {
    if (context) hooks?.[context]?.();
  });
  useEffect(() => prepare(), []);

  const Variant = InputVariants[variant] ?? DefaultTextInput;
  return (
    <>
      <Variant
        componentRef={field.ref}
        placeholder={placeholder}
        styles={styles}
        isInvalid={fieldState.invalid}
        value={isTyped ? typed : field.value}
        onChangeText={(value: unknown) => {
          setTyped(value);
          field.onChange(tidy(value, others.keyboardType));
        }}
        onBlur={field.onBlur}
        {...others}
      />
      <LiveText style={styles.validation} accessibilityLiveRegion={isTold ? 'none' : 'polite'}>
        {message}
      </LiveText>
    </>
  );
}, isEqual);

/** What the form gets. Numbers are copied with signs between their digits. */
function tidy(value: unknown, keyboardType: unknown): unknown {
  if (typeof value !== 'string') return value;
  if (keyboardType === 'email-address') return asEmailAddress(value);
  return keyboardType === 'number-pad' ? value.replace(/\D/g, '') : value;
}

/** The message may name the terms by the key of their checkbox, which customers wouldn't understand. */
const messageFor = (message = '') =>
  message.includes('AceptaTyCApp') ? 'Para continuar acepta los términos y condiciones' : message;
