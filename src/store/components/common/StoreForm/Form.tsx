import { use } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';

import { systemName } from '@/device/platform';
import type { BlockNode, JsonRecord } from '@/framework/documents';

import { FormScrollContext } from '../FormFlow/FormScroll';
import { useLeave } from '../useLeave';

import { FormBody, type FormBodyProps } from './FormBody';
import { useFormFor } from './useFormFor';
import { useSubmission } from './useSubmission';

/** A form whose fields, rules and target are all data of its node. */
export function Form(node: BlockNode) {
  return <FormFor node={node} {...useSubmission(node.props ?? {})} />;
}

interface FormForProps extends Omit<FormBodyProps, 'form'> {
  /** Gets the values as they stand when the customer leaves the form, or the app. */
  onLeave?: (values: JsonRecord) => void;
}

/** A form whose fields and rules are data of a node, for a component that knows what to do with the values. */
export function FormFor({ onLeave, ...props }: FormForProps) {
  const form = useFormFor(props.node.props ?? {});
  useLeave(() => onLeave?.(form.getValues()));
  const body = <FormBody form={form} {...props} />;
  // What scrolls around it keeps it above the keyboard.
  if (use(FormScrollContext)) return body;
  return (
    <KeyboardAvoidingView
      style={filling.form}
      behavior={systemName === 'ios' ? 'padding' : 'height'}
      keyboardVerticalOffset={systemName === 'ios' ? 60 : 30}
    >
      {body}
    </KeyboardAvoidingView>
  );
}

const filling = StyleSheet.create({ form: { flex: 1 } });
