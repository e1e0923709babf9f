import type { ExecStep, HookResult, JsonRecord } from '../documents';
import { addVarToString } from '../utilities/addVarToString';
import { isRecord } from '../utilities/isRecord';
import { parseResponse, type ParseRunners } from './parseResponse';

/** Lays the result that a step depends on over the data that its parameters name. */
export function withResult(data: JsonRecord, results: HookResult, dependsOn?: string): JsonRecord {
  if (!dependsOn || !Object.hasOwn(results, dependsOn)) return data;
  const result = results[dependsOn];
  return typeof result === 'object' && result !== null
    ? { ...data, ...result }
    : { ...data, [dependsOn]: result };
}

export async function resolveParams(
  { params = [] }: ExecStep,
  data: JsonRecord,
  runners?: ParseRunners,
): Promise<unknown[]> {
  const values: unknown[] = [];
  for (const param of params) {
    values.push(
      isRecord(param)
        ? await parseResponse(data, { to: param }, runners)
        : addVarToString(param, data),
    );
  }
  return values;
}

/** Joins the records among a step's parameters into one. */
export const mergeRecords = (values: unknown[]): JsonRecord =>
  Object.assign({}, ...values.filter(isRecord));
