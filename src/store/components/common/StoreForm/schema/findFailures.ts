import type { JsonRecord } from '@/framework/documents';

import { isAnswered, type Kind, type Rule } from './kinds';
import { hasReference, resolveReferences } from './ref';

/** What is asked of one field. */
export interface FieldSchema {
  kind: Kind;
  checks: Check[];
}

export interface Check extends Rule {
  /** The rule's name. */
  type: string;
  operand?: unknown;
}

export interface Failure {
  type: string;
  message: string;
}

/** Every rule that the field breaks, in the order of the rules. */
export function findFailures(schema: FieldSchema, held: unknown, values: JsonRecord): Failure[] {
  const { kind, checks } = schema;
  const value = kind.read(held);
  if (value === undefined && isAnswered(held)) return [{ type: 'kind', message: kind.mismatch }];

  const isLeftOut =
    (value === undefined || value === '') && !checks.some(({ type }) => type === 'required');
  return checks.flatMap(({ type, operand: given, test, message }) => {
    // An optional field may stay empty, but a repeated password must not differ by being left out.
    if (isLeftOut && !hasReference(given)) return [];
    const operand = resolveReferences(given, values);
    return test(value, operand, held) ? [] : [{ type, message: message(operand) }];
  });
}
