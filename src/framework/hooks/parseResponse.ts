import type { JsonRecord } from '../documents';

export interface ParseRunners {
  exec?: (group: string, fn: string, value: unknown) => Promise<unknown> | unknown;
  syncExec?: (group: string, fn: string, value: unknown) => unknown;
}

/** A promise only when the mapping holds parse leaves that are waited for. */
export declare function parseResponse(
  data: unknown,
  mapping: { to?: JsonRecord } | undefined,
  runners?: ParseRunners,
): any;
