import type { JsonRecord } from '../documents';
import { isRecord } from '../utilities/isRecord';
import { valueAt } from '../utilities/valueAt';

export interface ParseRunners {
  exec?: (group: string, fn: string, value: unknown) => Promise<unknown> | unknown;
  syncExec?: (group: string, fn: string, value: unknown) => unknown;
}

interface ParseLeaf {
  pathValue: string;
  parseFunction: string;
  function: string;
  sync?: boolean;
}

/**
 * Builds a record whose leaves name where in the data their values come from. A text that leads to
 * nothing stands for itself: others recognise a missing value by the text of its path. A leaf that is
 * `{ pathValue }` alone leaves its field out instead.
 *
 * A promise only when the mapping holds parse leaves that are waited for.
 */
export function parseResponse(
  data: unknown,
  mapping: { to?: JsonRecord } | undefined,
  runners: ParseRunners = {},
): any {
  if (Array.isArray(data)) return data;
  return run(mapRecord(data, mapping?.to ?? {}, runners));
}

/** Yields whatever must be waited for, so that mappings without such leaves are complete at once. */
type Mapping<Result> = Generator<PromiseLike<unknown>, Result, any>;

function* mapRecord(data: unknown, to: JsonRecord, runners: ParseRunners): Mapping<JsonRecord> {
  const record: JsonRecord = {};
  for (const [key, leaf] of Object.entries(to)) {
    if (isRecord(leaf) && Object.keys(leaf).length === 0) continue;
    if (isBarePath(leaf)) {
      const value = valueAt(data, leaf.pathValue);
      if (value !== undefined && value !== null) record[key] = value;
      continue;
    }
    try {
      record[key] = yield* mapLeaf(data, leaf, runners);
    } catch (error) {
      console.error('Error in Hook Action', error);
    }
  }
  return record;
}

function* mapLeaf(data: unknown, leaf: unknown, runners: ParseRunners): Mapping<unknown> {
  if (typeof leaf === 'string') {
    const path = leaf.includes('{') && leaf.includes('}') ? leaf.replace(/[{}]/g, '') : leaf;
    return valueAt(data, path) || path;
  }
  if (Array.isArray(leaf)) return valueAt(data, leaf) || leaf;
  if (!isRecord(leaf)) return leaf;
  if (!isParseLeaf(leaf)) return yield* mapRecord(data, leaf, runners);

  const value = leaf.pathValue === '/' ? data : valueAt(data, leaf.pathValue);
  if (leaf.sync) return runners.syncExec?.(leaf.parseFunction, leaf.function, value);
  const result = runners.exec?.(leaf.parseFunction, leaf.function, value);
  return isPromise(result) ? yield result : result;
}

function run(
  mapping: Mapping<JsonRecord>,
  step = mapping.next(),
): JsonRecord | PromiseLike<JsonRecord> {
  if (step.done) return step.value;
  return step.value.then(
    (value) => run(mapping, mapping.next(value)),
    (error) => run(mapping, mapping.throw(error)),
  );
}

function isParseLeaf(leaf: object): leaf is ParseLeaf {
  return 'pathValue' in leaf && 'parseFunction' in leaf;
}

const isBarePath = (leaf: unknown): leaf is { pathValue: string } =>
  isRecord(leaf) && typeof leaf.pathValue === 'string' && Object.keys(leaf).length === 1;

function isPromise(value: unknown): value is PromiseLike<unknown> {
  return typeof (value as PromiseLike<unknown> | undefined)?.then === 'function';
}
