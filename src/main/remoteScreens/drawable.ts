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
  const isEntrance = entrances.includes(name);
  const isKnown = () => isAllKnown(children, sharedComponents);
  const isWhole = !isEntrance || (isKnown() && leadsOn(name, children));
  const shown = name === expressHome ? children : children.filter(isForAll);
  if (isWhole && hasContent(shown, sharedComponents)) return true;
  // Beside what this version or the main store lacks a title says nothing.
  const isForBoth = shown.length === children.length;
  const mayBeNotice = !isEntrance && isForBoth && hasWayOut(name, children) && isKnown();
  if (mayBeNotice && hasContent(shown, sharedComponents, true)) return true;
  if (__DEV__) console.error(`The remote "${name}" is refused: it can't be drawn`);
  return false;
}

/** Whether a node has something for customers of the main store too: else they would see a white screen. */
const isForAll = ({ componentName, childrenNotVrumo }: BlockNode) =>
  componentName !== 'if-vrumo' || childrenNotVrumo !== undefined;

/** The screens without which nobody gets into the app. */
const entrances = ['store.splash', 'store.walkthrough'];

/** Whether customers get on from there. From the splash only the component `splash-view` leads on. */
const leadsOn = (name: string, nodes: BlockNode[]) =>
  name !== 'store.splash' || nodes.some(({ componentName }) => componentName === 'splash-view');

/** No customer of the main store sees it. */
const expressHome = 'store.home_vrumo';

/** Whether who finds nothing there gets away. Out of the express store only the header leads. */
const hasWayOut = (name: string, nodes: BlockNode[]) =>
  name !== expressHome || hasNode(nodes, 'header');
