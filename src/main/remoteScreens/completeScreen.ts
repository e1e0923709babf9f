import blocks from '@/content/blocks';
import { rawHooks } from '@/content/hooks';
import { routes } from '@/content/routes';
import { styles } from '@/content/styles';
import type { BlockNode, ScreenBlock } from '@/framework/documents';
import { ofShape } from '@/framework/utilities/ofShape';

import { shapes } from './shapes';
import { withoutNulls } from './withoutNulls';

/**
 * A screen by other hands, with what its authors needn't know of: the hooks that our components call, the sheets that
 * they are drawn with, `props` on every node, and the way back for who comes to a code without an address.
 */
export function completeScreen(name: string, block: ScreenBlock): ScreenBlock {
  const { children, ...rest } = withoutNulls(block) as ScreenBlock;
  let wayBack = waysBack.get(name);
  visit(children, name, (node, place) => {
    if (place.name === 'given-address') wayBack = undefined;
    if (typeof node.props !== 'object') node.props = {};
    const shape = shapes[place.name];
    if (shape) node.props = ofShape(shape, node.props) ?? {};
    // What customers of the main store find in place of the children has two names.
    node.childrenNotVrumo ??= node.props!.False;
    for (const list of lists) if (!Array.isArray(node[list])) node[list] = undefined;
    nameHooks(node, place);
    if (!hasOwnLook(place)) nameSheets(node, place);
  });
  if (wayBack && Array.isArray(children)) children.push(wayBack);
  return { ...rest, importContext: hookNames, children };
}

/** Where a node stands: on a screen, and within another component unless it is one of the outermost. */
interface Place {
  screen: string;
  holder?: string;
  /** The node's own component. */
  name: string;
}

type Visit = (node: BlockNode, place: Place) => void;

/** The fields that hold the nodes within a node. */
const lists = ['children', 'childrenNotVrumo'];

function visit(nodes: unknown, screen: string, act: Visit, holder?: string): void {
  if (!Array.isArray(nodes)) return;
  for (const node of nodes) {
    // What is no node fails by itself.
    if (typeof node !== 'object') continue;
    const name = node.componentName || 'default';
    act(node, { screen, holder, name });
    for (const list of lists) if (node[list]) visit(node[list], screen, act, name);
  }
}

// What our own screens name

const sheetFields = ['style', 'styles', 'stylesProductList'];
const hookFields = ['context', 'contextCancel', 'contextDetail', 'contextSendOTP'];
const fields = [...sheetFields, ...hookFields];

/** The parts of a node whose fields name something. */
const parts = ['node', 'props'] as const;

/** All names that they have in a field, by each kind that their nodes are of. */
const ours = new Map<string, string[]>();

/** What leads to the step that asks for an address, by the screens that need one. */
const waysBack = new Map<string, BlockNode>();

/**
 * The kinds of a node, from the narrowest on. A box to tick has another look than a field to write into, and a text that
 * leads somewhere another one than a title.
 */
function kindsOf(node: BlockNode, { screen, holder, name }: Place): string[] {
  const kind = `${name} ${holder === 'link' ? 'in a link' : (node.props?.variant ?? '')}`;
  return [`${kind} ${screen}`, kind, name];
}

for (const [screen, { children }] of Object.entries(blocks)) {
  visit(children, screen, (node, place) => {
    if (place.name === 'given-address') waysBack.set(screen, node);
    const kinds = kindsOf(node, place);
    for (const part of parts) {
      const said = part === 'node' ? node : node.props;
      for (const field of fields) {
        if (typeof said?.[field] !== 'string') continue;
        for (const kind of kinds) {
          const key = `${kind} ${part} ${field}`;
          ours.set(key, [...(ours.get(key) ?? []), said[field]]);
        }
      }
    }
  });
}

// What others have to name

const hookNames: string[] = rawHooks.hooks.map(({ name }) => name);

/** These do nothing without their `context`. */
const idleWithoutHook = ['product-detail', 'logout', 'delete-account', 'validate-session'];

/** A hook that the app lacks becomes ours, if our screens agree on one. One that isn't there can be meant so. */
function nameHooks(node: BlockNode, place: Place): void {
  const props = node.props!;
  for (const field of hookFields) {
    const isMeant = field !== 'context' || !idleWithoutHook.includes(place.name);
    if (props[field] === undefined && isMeant) continue;
    if (hookNames.includes(props[field] as string)) continue;
    const [name, ...others] = new Set(ours.get(`${place.name} props ${field}`));
    if (name && others.length === 0) props[field] = name;
  }
}

const plain = ['grid', 'rich-text', 'link', 'image', 'modal', 'slider'];

/** Plain things look as their screen says. Only the steps of a sign-in, which consist of them, all look alike. */
function hasOwnLook({ screen, holder, name }: Place): boolean {
  if (!plain.includes(name)) return false;
  const isStep = screen.replace('store.', '') in routes.screens.auth.screens;
  return !isStep || !(name === 'grid' ? !holder : ['rich-text', 'link'].includes(name));
}

/** A sheet that the app lacks, or that isn't named, becomes the one that most of our screens name there. */
function nameSheets(node: BlockNode, place: Place): void {
  for (const part of parts) {
    const said = part === 'node' ? node : node.props!;
    for (const field of sheetFields) {
      const key = `${part} ${field}`;
      if (!ours.has(`${place.name} ${key}`) || `styles.${said[field]}` in styles) continue;
      said[field] = usualSheet(node, place, key);
    }
  }
}

function usualSheet(node: BlockNode, place: Place, key: string): string {
  const kind = kindsOf(node, place).find((kind) => ours.has(`${kind} ${key}`));
  return commonest(ours.get(`${kind} ${key}`)!);
}

/** Loops alone: each start asks this for hundreds of nodes. */
function commonest(names: string[]): string {
  const times: Record<string, number> = {};
  for (const name of names) times[name] = (times[name] ?? 0) + 1;
  let most = names[0]!;
  for (const name of names) if (times[name]! > times[most]!) most = name;
  return most;
}
