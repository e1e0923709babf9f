import { type ComponentType, createElement, type ReactNode, useMemo } from 'react';

import { makeid } from '@/framework/utilities/makeid';

import type { BlockNode, SharedComponents } from '../documents';
import { useStyleguide } from '../styles/StyleguideProvider';

import { FailureBoundary } from './FailureBoundary';
import { hasContent } from './hasContent';

/**
 * The drawn children of a node. The list is built again only for another node record: a container
 * hands in the same record at every draw, or its children lose their state.
 */
export function useChildren(node: { children?: BlockNode[] } | undefined): ReactNode[] {
  if (!node) throw new Error('useChildren error block not found');
  const registry = useStyleguide().sharedComponents;
  return useMemo(() => drawNodes(node.children ?? [], registry), [node, registry]);
}

/**
 * A document may hold anything in the place of a node. What can't be drawn fails on its own. A holder fails too once it
 * has no content left, and in the end so does the screen, which says it.
 */
function drawNodes(nodes: BlockNode[], registry: SharedComponents): ReactNode[] {
  const failed = new Set<BlockNode>();
  const isLast = (node: BlockNode) => {
    failed.add(node);
    return !hasContent(
      nodes.filter((each) => !failed.has(each)),
      registry,
    );
  };
  return nodes.map((node) => {
    const isRecord = typeof node === 'object' && node !== null;
    const name = isRecord ? node.componentName || 'default' : JSON.stringify(node);
    return (
      <FailureBoundary key={makeid(8)} part={`componente: ${name}`} endsHolder={() => isLast(node)}>
        {drawComponent(name, registry.ui[name], node)}
      </FailureBoundary>
    );
  });
}

function drawComponent(name: string, component: ComponentType<any> | undefined, node: BlockNode) {
  if (!component) return <UnknownComponent name={name} />;
  if (name === 'default') return <PlainNode view={component} node={node} />;
  return createElement(component, node);
}

/** The toolkit's view can't draw nodes itself. */
function PlainNode({ view: PlainView, node }: { view: ComponentType<any>; node: BlockNode }) {
  return <PlainView {...node}>{useChildren(node)}</PlainView>;
}

function UnknownComponent({ name }: { name: string }): ReactNode {
  throw new Error(`El componente ${name} no existe en la UI.`);
}
