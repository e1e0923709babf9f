import { useMemo } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';

import { systemName } from '@/device/platform';
import type { BlockNode, JsonRecord } from '@/framework/documents';
import { useChildren } from '@/framework/screens/useChildren';
import { useStyles } from '@/framework/styles/useStyles';

import type { SchemaEntry } from './createSchema';
import { StoreFormProvider } from './StoreFormProvider';

interface FormProps {
  schemaValidation?: SchemaEntry[];
  defaultValues?: JsonRecord;
  style?: string;
  /** Lets the fields scroll. */
  scrollView?: boolean;
}

/** A form whose fields, rules and target are all data of its node. */
export function Form(node: BlockNode) {
  const { schemaValidation, defaultValues, style, scrollView }: FormProps = node.props ?? {};
  const styles = useStyles(style);
  const children = useChildren(node);
  const form = useForm({ defaultValues, criteriaMode: 'all' });
  const config = useMemo(
    () => ({ onSubmit: () => {}, submitIsLoading: false, schemaValidation }),
    [schemaValidation],
  );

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

const filling = StyleSheet.create({ form: { flex: 1 } });
