import { isRecord } from '@/framework/utilities/isRecord';
import { localDay } from '@/framework/utilities/localDay';

import { readDay } from '../fields/days';

/** A kind of value that a field can hold, and what documents can ask of it. */
export interface Kind<Value = any> {
  /** The value as the rules take it; undefined when the field holds none of this kind. */
  read(held: unknown): Value | undefined;
  /** What the customer reads when the field holds something else. */
  mismatch: string;
  rules: Record<string, Rule<Value>>;
}

export interface Rule<Value = any> {
  /** Whether the first param is what the value is compared with. The message follows it. */
  hasOperand: boolean;
  test(value: Value, operand: any, held: unknown): boolean;
  /** The message of rules that bring none of their own. */
  message(operand: any): string;
}

export const isAnswered = (held: unknown): boolean =>
  Array.isArray(held) ? held.length > 0 : String(held ?? '').trim() !== '';

const required: Rule = {
  hasOperand: false,
  test: (_value, _operand, held) => isAnswered(held),
  message: () => 'Completa este campo',
};

const compare = <Value, Operand>(
  test: (value: Value, operand: Operand) => boolean,
  message: (operand: Operand) => string,
): Rule<Value> => ({ hasOperand: true, test, message });

/** The options are read like the value: "3" and 3 are the same choice for a number. */
const oneOf = (read: Kind['read']): Rule =>
  compare(
    (value, options: unknown[]) => options.map(read).includes(value),
    () => 'Este valor no coincide',
  );

/** A value that isn't there is neither below nor above a limit. */
const limits = (read: Kind['read'], below: Rule['message'], above: Rule['message']) => ({
  min: compare((value: any, limit) => !(value < read(limit)), below),
  max: compare((value: any, limit) => !(value > read(limit)), above),
});

const lengths = (unit: string) => ({
  min: compare(
    (value: ArrayLike<unknown>, limit: number) => !(value.length < limit),
    (limit) => `${unit} como mínimo: ${limit}`,
  ),
  max: compare(
    (value: ArrayLike<unknown>, limit: number) => !(value.length > limit),
    (limit) => `${unit} como máximo: ${limit}`,
  ),
  length: compare(
    (value: ArrayLike<unknown>, length: number) => value.length === Number(length),
    (length) => `${unit}: ${length}`,
  ),
});

function readText(held: unknown): string | undefined {
  if (held instanceof Date) return localDay(held);
  return typeof held === 'object' && held !== null ? undefined : String(held ?? '');
}

function readNumber(held: unknown): number | undefined {
  const number = isAnswered(held) ? Number(held) : NaN;
  return Number.isNaN(number) ? undefined : number;
}

/** A box that nobody has touched isn't ticked. */
function readFlag(held: unknown): boolean | undefined {
  if (!isAnswered(held)) return false;
  return typeof held === 'boolean' ? held : undefined;
}

function readList(held: unknown): unknown[] | undefined {
  if (!isAnswered(held)) return [];
  return Array.isArray(held) ? held : undefined;
}

const readAny = (held: unknown) => (held === null || held === '' ? undefined : held);

export const kinds: Record<string, Kind> = {
  string: {
    read: readText,
    mismatch: 'Revisa este campo',
    rules: {
      required,
      oneOf: oneOf(readText),
      ...lengths('Caracteres'),
      matches: compare(
        // Unlike `test`, `search` starts at the beginning each time, whatever the flags.
        (value: string, pattern: RegExp) => value.search(pattern) !== -1,
        () => 'Revisa el formato',
      ),
      email: {
        hasOperand: false,
        test: (value: string) => /^[^\s@]+@[^\s@]+\.[^\s@.]+$/.test(value),
        message: () => 'Escribe un correo válido',
      },
    },
  },
  number: {
    read: readNumber,
    mismatch: 'Escribe un número',
    rules: {
      required,
      oneOf: oneOf(readNumber),
      ...limits(
        readNumber,
        (limit) => `El mínimo es ${limit}`,
        (limit) => `El máximo es ${limit}`,
      ),
    },
  },
  boolean: {
    read: readFlag,
    mismatch: 'Revisa este campo',
    rules: { required, oneOf: oneOf(readFlag) },
  },
  date: {
    read: readDay,
    mismatch: 'Elige una fecha',
    rules: {
      required,
      ...limits(
        readDay,
        () => 'Elige una fecha posterior',
        () => 'Elige una fecha anterior',
      ),
    },
  },
  array: {
    read: readList,
    mismatch: 'Revisa este campo',
    rules: { required, ...lengths('Opciones') },
  },
  object: {
    read: (held) => (isRecord(held) ? held : undefined),
    mismatch: 'Revisa este campo',
    rules: { required },
  },
  mixed: {
    read: readAny,
    mismatch: 'Revisa este campo',
    rules: { required, oneOf: oneOf(readAny) },
  },
};
