import { sharedComponents } from '@/content/sharedComponents';
import type { BlockNode, Blocks } from '@/framework/documents';
import { hasContent, hasNode, isAllKnown } from '@/framework/screens/hasContent';

import { completeScreen } from './completeScreen';

/** The platform's screens that this version can show, complete; the shipped ones stay in place of the others. */
export function drawable(content: Blocks = {}): Blocks {
  const complete = Object.entries(content).map(
    ([name, block]) => [name, completeScreen(name, block)] as const,
  );
  return Object.fromEntries(complete.filter(([name, { children }]) => isDrawable(name, children)));
}

function isDrawable(name: string, children: BlockNode[]): boolean {
  const isKnown = isAllKnown(children, sharedComponents);
  const isWhole = (isKnown || !entrances.includes(name)) && leadsOn(name, children);
  // Beside what this version lacks a title says nothing.
  if (isWhole && hasContent(children.filter(isForAll), sharedComponents, isKnown)) return true;
  if (__DEV__) console.error(`The remote "${name}" is refused: it can't be drawn`);
  return false;
}

/** Whether a node has something for customers of the main store too: else they would see a white screen. */
const isForAll = ({ componentName, childrenNotVrumo }: BlockNode) =>
  componentName !== 'if-vrumo' || childrenNotVrumo !== undefined;

/** The screens without which nobody gets into the app. */
const entrances = ['store.splash', 'store.walkthrough'];

/** The components that alone lead on from a screen. Out of the express store it is the header, also once that closes. */
const waysOn: Partial<Record<string, string>> = {
  'store.splash': 'splash-view',
  'store.home_vrumo': 'header',
};

const leadsOn = (name: string, nodes: BlockNode[]) => !waysOn[name] || hasNode(nodes, waysOn[name]);
