import { valueAt } from '@/framework/utilities/valueAt';

import type { Theme } from '../documents';

const token = /\{.*\}/;

/**
 * Puts the theme's values in the place of the tokens of a sheet map, at any depth. It rewrites the record
 * that it is given: whoever holds the map sees the values.
 */
export function computeClasses<T extends object>(record: T, theme: Theme): T {
  const entries = record as Record<string, unknown>;
  for (const key of Object.keys(entries)) {
    const value = entries[key];
    if (typeof value === 'string') {
      if (token.test(value)) entries[key] = valueAt(theme, value.replace('{', '').replace('}', ''));
    } else if (typeof value === 'object' && value !== null) {
      computeClasses(value, theme);
    }
  }
  return record;
}
