import { useState } from 'react';
import { FormProvider, useForm, type UseFormProps } from 'react-hook-form';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';

import { systemName } from '@/device/platform';
import { useCommons } from '@/framework/commerce/useCommons';
import type { MachineName } from '@/framework/machines/types';
import type { BlockNode, JsonRecord } from '@/framework/documents';
import { useChildren } from '@/framework/screens/useChildren';
import { useStyles } from '@/framework/styles/useStyles';

import { createResolver } from './createResolver';
import { createSchema, type SchemaEntry } from './createSchema';
import { getDefaultValues } from './getDefaultValues';
import { StoreFormProvider } from './StoreFormProvider';
import { useLeave } from '../useLeave';
import { type SubmissionProps, useSubmission } from './useSubmission';

interface FormProps extends SubmissionProps, Pick<UseFormProps, 'mode' | 'reValidateMode'> {
  schemaValidation?: SchemaEntry[];
  /** Plain values, or a template that the state of the machine `context_state` fills. */
  defaultValues?: JsonRecord;
  context_state?: string;
  style?: string;
  /** Lets the fields scroll. */
  scrollView?: boolean;
}

/** A form whose fields, rules and target are all data of its node. */
export function Form(node: BlockNode) {
  return <FormFor node={node} {...useSubmission(node.props ?? {})} />;
}

interface FormForProps {
  node: BlockNode;
  /** Takes values that passed the rules. */
  onSubmit: (values: JsonRecord) => Promise<void>;
  isLoading: boolean;
  /** Gets the values as they stand when the customer leaves the form, or the app. */
  onLeave?: (values: JsonRecord) => void;
}

/** A form whose fields and rules are data of a node, for a component that knows what to do with the values. */
export function FormFor({ node, onSubmit, isLoading, onLeave }: FormForProps) {
  const props: FormProps = node.props ?? {};
  const { schemaValidation, scrollView } = props;
  const styles = useStyles(props.style);
  const children = useChildren(node);
  const form = useFormFor(props);
  useLeave(() => onLeave?.(form.getValues()));
  const config = { onSubmit, submitIsLoading: isLoading, schemaValidation };

  return (
    <KeyboardAvoidingView
      style={filling.form}
      behavior={systemName === 'ios' ? 'padding' : 'height'}
      keyboardVerticalOffset={systemName === 'ios' ? 60 : 30}
    >
      <FormProvider {...form}>
        <StoreFormProvider config={config}>
          {scrollView ? (
            <ScrollView
              style={[filling.form, styles.container]}
              // Else the first tap on the button only closes the keyboard.
              keyboardShouldPersistTaps="handled"
            >
              {children}
            </ScrollView>
          ) : (
            <View style={styles.container}>{children}</View>
          )}
        </StoreFormProvider>
      </FormProvider>
    </KeyboardAvoidingView>
  );
}

/** The form state. Its first values and its rules are those of the first draw. */
function useFormFor({ mode = 'onSubmit', reValidateMode = 'onChange', ...props }: FormProps) {
  const { StateMachine } = useCommons();
  const [fixed] = useState(() => ({
    defaultValues: getDefaultValues(
      props.defaultValues,
      props.context_state ? StateMachine.getData(props.context_state as MachineName) : null,
    ),
    resolver: createResolver((props.schemaValidation ?? []).reduce(createSchema, {})),
  }));
  return useForm<JsonRecord>({ ...fixed, mode, reValidateMode, criteriaMode: 'all' });
}

const filling = StyleSheet.create({ form: { flex: 1 } });
