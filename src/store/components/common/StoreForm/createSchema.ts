import { getParams } from './getParams';
import type { Check, FieldSchema } from './schema/findFailures';
import { type Kind, kinds } from './schema/kinds';
import { resolveReferences } from './schema/ref';

/** The rules of one field, as documents hold them. */
export interface SchemaEntry {
  /** The field's name. */
  id: string;
  /** The kind of its value. */
  validationType: string;
  validations?: ValidationRule[];
}

export interface ValidationRule {
  type: string;
  /** What the rule compares with, if anything, and then the message for the customer. */
  params: unknown[];
}

/** What a form asks of its fields, by their names. */
export type FormSchema = Record<string, FieldSchema>;

/**
 * Adds one entry to the schema built so far. What an entry names wrongly is left out, or nobody could send
 * the form.
 */
export function createSchema(schema: FormSchema, entry: SchemaEntry): FormSchema {
  const { id, validationType, validations = [] } = entry;
  if (!Object.hasOwn(kinds, validationType)) {
    if (__DEV__) console.warn(`Form field ${id}: there is no kind "${validationType}"`);
    return schema;
  }
  const kind = kinds[validationType]!;
  const checks = validations.flatMap((rule) => {
    try {
      return [createCheck(kind, rule)];
    } catch (error) {
      if (__DEV__) console.warn(`Form field ${id}: the rule "${rule?.type}" is left out.`, error);
      return [];
    }
  });
  return { ...schema, [id]: { kind, checks } };
}

function createCheck(kind: Kind, { type, params }: ValidationRule): Check {
  if (!Object.hasOwn(kind.rules, type)) throw new Error('There is no such rule');
  const rule = kind.rules[type]!;
  const given = getParams(params, type);
  const [operand, message] = rule.hasOperand ? given : [undefined, given[0]];
  const check = { ...rule, type, operand };
  if (typeof message === 'string') check.message = () => message;
  // An operand that the rule can't work with must fail here, not when the customer sends the form.
  rule.test(kind.read(''), resolveReferences(operand, {}), '');
  return check;
}
