import type { BlockNode, SharedComponents } from '../documents';
import { isRecord } from '../utilities/isRecord';

/** Whether a customer finds anything in these nodes but what stands around a screen's content. A notice may be enough. */
export function hasContent(
  nodes: unknown,
  registry: SharedComponents,
  noticeIsEnough = false,
): boolean {
  return Array.isArray(nodes) && nodes.some((node) => isContent(node, registry, noticeIsEnough));
}

/** Whether this version of the app has the components of all these nodes and of those within them. */
export function isAllKnown(nodes: unknown, registry: SharedComponents): boolean {
  const all = nodes ?? [];
  return (
    Array.isArray(all) &&
    all.every(
      (node) =>
        isKnown(node, registry) && listsOf(node).every((nodes) => isAllKnown(nodes, registry)),
    )
  );
}

/** Whether a component of this name stands anywhere among these nodes. */
export const hasNode = (nodes: unknown, name: string): boolean =>
  Array.isArray(nodes) &&
  nodes.some(
    (node) =>
      isRecord(node) &&
      (node.componentName === name || listsOf(node).some((within) => hasNode(within, name))),
  );

const isKnown = (node: unknown, { ui }: SharedComponents): node is BlockNode =>
  isRecord(node) && Object.hasOwn(ui, nameOf(node));

const nameOf = ({ componentName }: BlockNode) => componentName || 'default';

/** The nodes within a node. Some have others for the main store, and customers of both need to find something. */
const listsOf = ({ children, childrenNotVrumo }: BlockNode): unknown[] =>
  childrenNotVrumo ? [children, childrenNotVrumo] : [children];

function isContent(node: unknown, registry: SharedComponents, noticeIsEnough: boolean): boolean {
  if (!isKnown(node, registry)) return false;
  const role = registry.roles?.[nameOf(node)];
  if (role === undefined) return true;
  if (role === 'furniture') return false;
  const props = isRecord(node.props) ? node.props : {};
  if (role !== 'holder') {
    if ('says' in role) return noticeIsEnough && role.says.every((field) => props[field]);
    if (props[role.shows]) return true;
  }
  return listsOf(node).every((nodes) => hasContent(nodes, registry, noticeIsEnough));
}
