import { use } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';

import { systemName } from '@/device/platform';
import type { BlockNode } from '@/framework/documents';

import { FormScrollContext } from '../FormFlow/FormScroll';

import { FormBody } from './FormBody';
import { type FormProps, useFormFor } from './useFormFor';
import { type SubmissionProps, useSubmission } from './useSubmission';

/** A form whose fields, rules and target are all data of its node. */
export function Form(node: BlockNode) {
  const props: FormProps & SubmissionProps = node.props ?? {};
  const form = useFormFor(props);
  const body = <FormBody node={node} form={form} {...useSubmission(props, form)} />;
  // The scroll view around it keeps it above the keyboard already.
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
