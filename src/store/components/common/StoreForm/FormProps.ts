import type { UseFormProps } from 'react-hook-form';

import type { JsonRecord } from '@/framework/documents';

import type { SchemaEntry } from './createSchema';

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
