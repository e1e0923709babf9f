import { useState } from 'react';
import { useForm } from 'react-hook-form';

import { useCommons } from '@/framework/commerce/useCommons';
import type { JsonRecord } from '@/framework/documents';
import type { MachineName } from '@/framework/machines/types';

import { createResolver } from './createResolver';
import { createSchema } from './createSchema';
import type { FormProps } from './FormProps';
import { getDefaultValues } from './getDefaultValues';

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
