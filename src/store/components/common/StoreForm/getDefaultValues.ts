import type { JsonRecord } from '@/framework/documents';
import { parseResponse } from '@/framework/hooks/parseResponse';
import { isRecord } from '@/framework/utilities/isRecord';

/**
 * What the fields hold at first. Values with placeholders, such as "{context.user.email}", are filled from
 * the state of a machine.
 */
export function getDefaultValues(given: JsonRecord | undefined, state: unknown): JsonRecord {
  if (!given) return {};
  return hasPlaceholder(given) ? parseResponse(state, { to: leavingOut(given) }) : given;
}

function hasPlaceholder(value: unknown): boolean {
  if (typeof value === 'string') return /\{[^{}]+\}/.test(value);
  return typeof value === 'object' && value !== null && Object.values(value).some(hasPlaceholder);
}

/**
 * The template with each path that leads to nothing left out, so that its field is empty and not filled with the path.
 */
function leavingOut(template: JsonRecord): JsonRecord {
  const leaves = Object.entries(template).map(([name, leaf]) => {
    if (isRecord(leaf) && !('pathValue' in leaf)) return [name, leavingOut(leaf)];
    const isPath = typeof leaf === 'string' && (hasPlaceholder(leaf) || leaf.includes('context'));
    return [name, isPath ? { pathValue: leaf.replace(/[{}]/g, '') } : leaf];
  });
  return Object.fromEntries(leaves);
}
