import { type FieldError, type FieldErrors, type Resolver, set } from 'react-hook-form';

import type { JsonRecord } from '@/framework/documents';
import { valueAt } from '@/framework/utilities/valueAt';

import type { FormSchema } from './createSchema';
import { type Failure, findFailures } from './schema/findFailures';

/** Lets the form state validate with a schema. The values stay as they were typed. */
export const createResolver =
  (schema: FormSchema): Resolver<JsonRecord> =>
  (values) => {
    const errors: FieldErrors = {};
    for (const [name, field] of Object.entries(schema)) {
      const failures = findFailures(field, valueAt(values, name), values);
      if (failures.length > 0) set(errors, name, createError(failures));
    }
    return Object.keys(errors).length > 0 ? { values: {}, errors } : { values, errors: {} };
  };

/** The first failure is the one to show; all of them stand under `types`. */
function createError(failures: Failure[]): FieldError {
  const types: Record<string, string[]> = {};
  for (const { type, message } of failures) (types[type] ??= []).push(message);
  return { ...failures[0]!, types };
}
