import { amountOf } from './amountOf';
import { isRecord } from './isRecord';

/** What an answer is expected to hold, as far as its readers would fail without it. */
export type Shape<Value> = Value extends string
  ? 'text'
  : Value extends number
    ? 'number'
    : Value extends readonly (infer Entry)[]
      ? readonly [Shape<Entry>]
      : Value extends object
        ? { [Field in keyof Value]?: Shape<NonNullable<Value[Field]>> }
        : never;

type AnyShape = 'text' | 'number' | readonly [AnyShape] | { [field: string]: AnyShape };

/**
 * A value of a service as its readers can trust it: what has another form than the shape says is missing, and numbers
 * and their texts stand for each other. Fields that the shape doesn't name stay as they are.
 */
export const ofShape = <Value>(
  shape: Shape<NoInfer<Value>>,
  value: Value | null | undefined,
): Value | undefined => read(shape as AnyShape, value) as Value | undefined;

function read(shape: AnyShape, value: unknown): unknown {
  if (shape === 'number') return amountOf(value);
  if (shape === 'text') return typeof value === 'number' ? String(value) : textOnly(value);
  if (isList(shape)) {
    if (!Array.isArray(value)) return undefined;
    const known: unknown[] = [];
    for (const entry of value) {
      const sound = read(shape[0], entry);
      if (sound !== undefined) known.push(sound);
    }
    // A list none of whose entries can be read isn't empty: it counts as missing.
    return known.length > 0 || value.length === 0 ? known : undefined;
  }
  if (!isRecord(value)) return undefined;
  const known = { ...value };
  for (const name in shape) {
    const part = value[name];
    if (part === undefined) continue;
    const field = shape[name]!;
    // Most parts are as they should be, and a start reads thousands.
    if (field === scalars[typeof part]) continue;
    const sound = read(field, part);
    if (sound === undefined) delete known[name];
    else known[name] = sound;
  }
  return known;
}

const scalars: Partial<Record<string, AnyShape>> = { string: 'text', number: 'number' };

const isList = (shape: object): shape is readonly [AnyShape] => Array.isArray(shape);

const textOnly = (value: unknown) => (typeof value === 'string' ? value : undefined);
