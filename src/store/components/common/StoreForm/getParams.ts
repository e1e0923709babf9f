import { isRecord } from '@/framework/utilities/isRecord';

import { ref } from './schema/ref';
import { stringToRegex } from './stringToRegex';

/** What documents can call in the place of a param. */
const functions: Record<string, (...params: any[]) => unknown> = { ref };

/** A rule's params as the rule takes them. Throws on a pattern or a call that makes no sense. */
export function getParams(params: unknown[], rule: string): unknown[] {
  return params.map((param, place) => {
    if (rule === 'matches' && place === 0 && typeof param === 'string') return stringToRegex(param);
    if (!isCall(param)) return param;
    if (!Object.hasOwn(functions, param.type)) throw new Error(`There is no "${param.type}"`);
    const result = functions[param.type]!(...param.params);
    return rule === 'oneOf' ? [result] : result;
  });
}

const isCall = (param: unknown): param is { type: string; params: unknown[] } =>
  isRecord(param) &&
  typeof param.type === 'string' &&
  Array.isArray(param.params) &&
  param.params.length > 0;
