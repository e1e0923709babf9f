import { sharedComponents } from '@/content/sharedComponents';
import type { BlockNode, Blocks } from '@/framework/documents';
import { hasContent, isAllKnown } from '@/framework/screens/hasContent';

import { completeScreen } from './completeScreen';

/** The platform's screens that this version can show, complete; the shipped ones stay in place of the others. */
export function drawable(content: Blocks = {}): Blocks {
  const complete = Object.entries(content).map(
    ([name, block]) => [name, completeScreen(name, block)] as const,
  );
  return Object.fromEntries(complete.filter(([name, { children }]) => isDrawable(name, children)));
}

function isDrawable(name: string, children: BlockNode[]): boolean {
  const isWhole =
    !entrances.includes(name) ||
    (isAllKnown(children, sharedComponents) && leadsOn(name, children));
  if (isWhole && hasContent(children.filter(isForAll), sharedComponents)) return true;
  if (__DEV__) console.error(`The remote "${name}" is refused: it can't be drawn`);
  return false;
}

/** What only customers of the express store find there leaves all others with a white screen. */
const isForAll = ({ componentName, childrenNotVrumo }: BlockNode) =>
  componentName !== 'if-vrumo' || childrenNotVrumo !== undefined;

/** Nobody gets into the app without them. */
const entrances = ['store.splash', 'store.walkthrough'];

/** From the splash nothing else leads on. */
const leadsOn = (name: string, nodes: BlockNode[]) =>
  name !== 'store.splash' || nodes.some(({ componentName }) => componentName === 'splash-view');
