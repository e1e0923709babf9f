import type { SharedComponents } from '../documents';
import { isRecord } from '../utilities/isRecord';

/** Whether a customer finds anything in these nodes but what stands around a screen's content. */
export function hasContent(nodes: unknown, registry: SharedComponents): boolean {
  return Array.isArray(nodes) && nodes.some((node) => isContent(node, registry));
}

function isContent(node: unknown, registry: SharedComponents): boolean {
  if (!isRecord(node)) return false;
  const name = String(node.componentName || 'default');
  if (!Object.hasOwn(registry.ui, name)) return false;
  const role = registry.roles?.[name];
  return role === 'holder' ? hasContent(node.children, registry) : role === undefined;
}
