import { useState } from 'react';
import { useForm, type UseFormProps } from 'react-hook-form';

import { useCommons } from '@/framework/commerce/useCommons';
import type { JsonRecord } from '@/framework/documents';
import type { MachineName } from '@/framework/machines/types';

import { createResolver } from './createResolver';
import { createSchema, type SchemaEntry } from './createSchema';
import { getDefaultValues } from './getDefaultValues';

/** What the node of a form says of its fields. */
export interface FormProps extends Pick<UseFormProps, 'mode' | 'reValidateMode'> {
  schemaValidation?: SchemaEntry[];
  /** Plain values, or a template that the state of the machine `context_state` fills. */
  defaultValues?: JsonRecord;
  context_state?: string;
  style?: string;
  /** Lets the fields scroll. */
  scrollView?: boolean;
}

/** The state of a form. Its first values and its rules are those of the first draw. */
export function useFormFor({
  mode = 'onSubmit',
  reValidateMode = 'onChange',
  ...props
}: FormProps) {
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
