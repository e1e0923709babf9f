import type { JsonRecord } from '@/framework/documents';
import { readEach } from '@/framework/utilities/readEach';
import { valueAt } from '@/framework/utilities/valueAt';

import { sectionExamples } from './content/sectionExamples';
import { shippedContent } from './content/shippedContent';

/**
 * A content configuration from outside, as its readers can trust it: what a section holds is of the kind
 * that its example has in its place. A list goes without an entry that is not, and the shipped section
 * stands in for any other.
 */
export function withSoundSections(content: JsonRecord): JsonRecord {
  const { fields } = (examplePlace ??= placeOf([sectionExamples])!);
  const sections = Object.entries(content).map(([name, section]) => {
    try {
      return [name, readLike(section, fields.get(name), name === whole)];
    } catch (error) {
      if (__DEV__) console.error(`The content configuration's "${name}" is refused:`, error);
      return [name, valueAt(shippedContent, [name])];
    }
  });
  return Object.fromEntries(sections);
}

/** What the examples have in a place. All entries of a list are in the same one. */
interface Place {
  kind: string;
  entry?: Place;
  fields: Map<string, Place | undefined>;
}

let examplePlace: Place | undefined;

/** This section counts as a whole: without the entry that has the express store's hours that store would be closed. */
const whole = 'pdpBenefits';

/** The place that holds the examples, of which the first one's kind counts. Not all of them need to have each field. */
function placeOf(examples: any[]): Place | undefined {
  if (examples.length === 0) return undefined;
  const kind = kindOf(examples[0]);
  if (kind === 'list') return { kind, entry: placeOf(examples.flat()), fields: new Map() };
  const names = kind === 'object' ? new Set(examples.flatMap(Object.keys)) : [];
  const valuesOf = (name: string) =>
    examples.map((example) => example[name]).filter((value) => value !== undefined);
  return { kind, fields: new Map(Array.from(names, (name) => [name, placeOf(valuesOf(name))])) };
}

/**
 * The value, if it is of its place's kind. A field without a value is left out, which every reader
 * expects, and a number may stand for a text.
 */
function readLike(value: any, place: Place | undefined, isWhole: boolean): unknown {
  if (value === null) throw new TypeError('null has no place there');
  const kind = kindOf(value);
  if (place && kind !== place.kind) {
    if (kind === 'number' && place.kind === 'string') return String(value);
    throw new TypeError(`${JSON.stringify(value)} is no ${place.kind}`);
  }
  if (kind === 'list') {
    const read = (entry: unknown) => readLike(entry, place?.entry, isWhole);
    return isWhole ? value.map(read) : readEach(value, read);
  }
  if (kind !== 'object') return value;
  const fields = Object.entries(value).flatMap(([name, field]) =>
    field === null ? [] : [[name, readLike(field, place?.fields.get(name), isWhole)]],
  );
  return Object.fromEntries(fields);
}

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value);
