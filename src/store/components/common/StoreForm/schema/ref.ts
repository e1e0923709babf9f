import type { JsonRecord } from '@/framework/documents';
import { isRecord } from '@/framework/utilities/isRecord';
import { valueAt } from '@/framework/utilities/valueAt';

/** Stands in a rule for what another field holds when the form is validated. */
interface Reference {
  valueOfField: string;
}

export const ref = (name: string): Reference => ({ valueOfField: name });

const isReference = (value: unknown): value is Reference =>
  isRecord(value) && typeof value.valueOfField === 'string';

/** Whether a rule's operand, or an item of it, is a reference. */
export const hasReference = (operand: unknown): boolean =>
  Array.isArray(operand) ? operand.some(isReference) : isReference(operand);

/** The operand with the values of other fields in the place of their references. */
export function resolveReferences(operand: unknown, values: JsonRecord): unknown {
  if (Array.isArray(operand)) return operand.map((item) => resolveReferences(item, values));
  return isReference(operand) ? valueAt(values, operand.valueOfField) : operand;
}
