/*
 * Draws the children of a form node inside two contexts: the form state of react-hook-form, and
 * the store form's own record with `onSubmit`, the loading state and the schema. Fields and button
 * reach the form through these and need no props for it. The node also decides whether the fields
 * scroll.
 */
import { FormProvider, type UseFormReturn } from 'react-hook-form';
import { StyleSheet } from 'react-native';

import type { BlockNode, JsonRecord } from '@/framework/documents';
import { useChildren } from '@/framework/screens/useChildren';
import { useStyles } from '@/framework/styles/useStyles';

import { FormFlow } from '../FormFlow/FormFlow';
import { FormScroll } from '../FormFlow/FormScroll';

import { type StoreFormConfig, StoreFormProvider } from './StoreFormProvider';
import type { FormProps } from './useFormFor';

interface FormBodyProps extends Pick<StoreFormConfig, 'onSubmit'> {
  node: BlockNode;
  form: UseFormReturn<JsonRecord>;
  isLoading: boolean;
}

/** The fields of a form and its button, which find in it what they need. */
export function FormBody({ node, form, onSubmit, isLoading }: FormBodyProps) {
  // A node without props gives an empty record, so its form doesn't scroll and has no schema.
  const { style, scrollView, schemaValidation }: FormProps = node.props ?? {};
  // The container style goes to the outermost view drawn here: to the scroll view if there is one,
  // else to the flow itself.
  const styles = useStyles(style);
  const children = useChildren(node);
  return (
    <FormProvider {...form}>
      <StoreFormProvider config={{ onSubmit, submitIsLoading: isLoading, schemaValidation }}>
        {scrollView ? (
          <FormScroll style={[filling.form, styles.container]}>
            <FormFlow>{children}</FormFlow>
          </FormScroll>
        ) : (
          <FormFlow style={styles.container}>{children}</FormFlow>
        )}
      </StoreFormProvider>
    </FormProvider>
  );
}

/**
 * Stands before the container style in the list, so the node's own style can override it.
 */
const filling = StyleSheet.create({ form: { flex: 1 } });
