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
    const known = value
      .map((entry) => read(shape[0], entry))
      .filter((entry) => entry !== undefined);
    // Where nothing can be read nobody knows that there is nothing.
    return known.length > 0 || value.length === 0 ? known : undefined;
  }
  if (!isRecord(value)) return undefined;
  const known = { ...value };
  for (const [name, field] of Object.entries(shape)) {
    if (value[name] === undefined) continue;
    const sound = read(field, value[name]);
    if (sound === undefined) delete known[name];
    else known[name] = sound;
  }
  return known;
}

const isList = (shape: object): shape is readonly [AnyShape] => Array.isArray(shape);

const textOnly = (value: unknown) => (typeof value === 'string' ? value : undefined);
