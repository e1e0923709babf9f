import type { JsonRecord } from '@/framework/documents';
import { isRecord } from '@/framework/utilities/isRecord';
import { valueAt } from '@/framework/utilities/valueAt';

import { shippedContent } from './content/shippedContent';

/**
 * A content configuration from outside, as its readers can trust it: what a section holds is of the kind
 * that the shipped content has in its place. The shipped section stands in for one that is not.
 */
export function withSoundSections(content: JsonRecord): JsonRecord {
  const sections = Object.entries(content).map(([name, section]) => {
    const shipped = valueAt(shippedContent, [name]);
    try {
      return [name, readLike(section, shipped === undefined ? [] : [shipped])];
    } catch (error) {
      if (__DEV__) console.error(`The content configuration's "${name}" is refused:`, error);
      return [name, shipped];
    }
  });
  return Object.fromEntries(sections);
}

/**
 * The value, if it is of its examples' kind. A field without a value is left out, which every reader
 * expects, and a number may stand for a text.
 */
function readLike(value: unknown, examples: unknown[]): unknown {
  if (value === null) throw new TypeError('null has no place there');
  const [example] = examples;
  if (example !== undefined && kindOf(value) !== kindOf(example)) {
    if (typeof value === 'number' && typeof example === 'string') return String(value);
    throw new TypeError(`${JSON.stringify(value)} is no ${kindOf(example)}`);
  }
  if (Array.isArray(value)) return value.map((entry) => readLike(entry, examples.flat()));
  if (!isRecord(value)) return value;
  const fields = Object.entries(value)
    .filter(([, field]) => field !== null)
    .map(([name, field]) => [name, readLike(field, known(examples, name))]);
  return Object.fromEntries(fields);
}

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value);

/** What the examples have under a name, which not all of them need to have. */
const known = (examples: unknown[], name: string) =>
  examples.map((example) => valueAt(example, [name])).filter((value) => value !== undefined);
