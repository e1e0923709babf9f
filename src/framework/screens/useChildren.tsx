import { type ComponentType, createElement, type ReactNode, useMemo } from 'react';

import { makeid } from '@/framework/utilities/makeid';

import type { BlockNode } from '../documents';
import { useStyleguide } from '../styles/StyleguideProvider';

import { FailureBoundary } from './FailureBoundary';
import { FailureBox } from './FailureBox';

type Ui = Record<string, ComponentType<any>>;

/**
 * The drawn children of a node. The list is built again only for another node record: a container
 * hands in the same record at every draw, or its children lose their state.
 */
export function useChildren(node: { children?: BlockNode[] } | undefined): ReactNode[] {
  if (!node) throw new Error('useChildren error block not found');
  const { ui } = useStyleguide().sharedComponents;
  return useMemo(() => (node.children ?? []).map((child) => drawNode(child, ui)), [node, ui]);
}

/** A document may hold anything in the place of a node; what can't be drawn fails on its own. */
function drawNode(node: BlockNode, ui: Ui): ReactNode {
  const isRecord = typeof node === 'object' && node !== null;
  const name = isRecord ? node.componentName || 'default' : JSON.stringify(node);
  return (
    <FailureBoundary key={makeid(8)} part={`componente: ${name}`} fallback={FailureBox}>
      {drawComponent(name, ui[name], node)}
    </FailureBoundary>
  );
}

function drawComponent(name: string, component: Ui[string] | undefined, node: BlockNode) {
  if (!component) return <UnknownComponent name={name} />;
  if (name === 'default') return <PlainNode view={component} node={node} />;
  return createElement(component, node);
}

/** The toolkit's view can't draw nodes itself. */
function PlainNode({ view: PlainView, node }: { view: Ui[string]; node: BlockNode }) {
  return <PlainView {...node}>{useChildren(node)}</PlainView>;
}

function UnknownComponent({ name }: { name: string }): ReactNode {
  throw new Error(`El componente ${name} no existe en la UI.`);
}
