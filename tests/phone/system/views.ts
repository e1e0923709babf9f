/*
 * Keeps the trees that the app's renderer builds and carries events back to it. The renderer
 * creates and clones nodes through `viewManager`, gathers the topmost in a child set and hands
 * that to `completeRoot`, which stores it in `roots` and lets the machine draw. Events take the
 * opposite way: `tell` passes them to the handler that the renderer has registered, and holds
 * their priority in a shared variable meanwhile. The measuring functions all take their numbers
 * from `machine.boxOf` and differ in which they give, and in what order.
 */
import { nativeCode } from './linked';
import { isAndroid, machine } from './machine';
import { later, run } from './run';
import type { View } from './types';

export const roots = new Map<number, View[]>();

type Props = View['props'];
type Numbers = (...numbers: number[]) => void;
type Handler = (instance: object, event: string, payload: object) => void;

/** React's priorities for what an event leads to. */
const priorities = { now: 2, soon: 8, usual: 32, whenIdle: 268_435_456 };
/**
 * Differs from the usual only while `tell` runs the handler, which is when the renderer can ask
 * for it.
 */
let priority = priorities.usual;
/**
 * Until the renderer registers its own handler, events end here without effect.
 */
let handle: Handler = () => {};

const known = new Set(nativeCode.views);
/**
 * A toolkit view is asked for with a prefix that its entry lacks: `ViewManagerAdapter_A_B` is
 * looked up as `A_B`.
 */
const isDrawn = (name: string) =>
  known.has(name) || name.replace(/^ViewManagerAdapter_/, '') in nativeCode.toolkitViews;

/**
 * New props are laid over the old ones, so a prop that isn't named keeps its value. The children
 * always get an array of their own; otherwise `appendChild` on the copy would also change the view
 * that it replaces. Only a copy with new props counts as a change: from 2, `cloneNodeWithNewProps`
 * leads to 3 and `cloneNode` stays at 2.
 */
const copy = (view: View, props?: Props, children = view.children): View => {
  const changed = { ...view.props, ...props };
  return {
    ...view,
    changes: view.changes + (props ? 1 : 0),
    props: isAndroid ? { ...changed, accessibilityState: stateAfter(view, changed) } : changed,
    description: isAndroid ? descriptionOf(changed) || view.description : undefined,
    children: [...children],
  };
};

/** Android leaves a view switched off until it is told the opposite. */
const stateAfter = ({ props }: View, { accessibilityState: now }: Props) =>
  now && { ...now, disabled: now.disabled ?? props.accessibilityState?.disabled };

/** Android changes what it calls a view, but never stops calling it something. */
const descriptionOf = ({ accessibilityLabel, accessibilityState, accessibilityValue }: Props) =>
  [accessibilityLabel, accessibilityState?.busy && 'ocupado', accessibilityValue?.text]
    .filter(Boolean)
    .join(', ');

function measure(view: View, tell: Numbers): void {
  // Hands over the box in its own order: place in the parent, size, place on the screen.
  tell(...machine.boxOf(view));
}

function measureInWindow(view: View, tell: Numbers): void {
  const [, , width, height, left, top] = machine.boxOf(view);
  tell(left, top, width, height);
}

/**
 * Subtracts places on the screen, so neither view has to be the other's parent: with left edges at
 * 30 and 10 the result is 20. The failure callback is never called.
 */
function measureLayout(view: View, other: View, _onFailure: () => void, tell: Numbers): void {
  const [, , width, height, left, top] = machine.boxOf(view);
  const [, , , , otherLeft, otherTop] = machine.boxOf(other);
  tell(left - otherLeft, top - otherTop, width, height);
}

function getBoundingClientRect(view: View): number[] {
  const [, , width, height, left, top] = machine.boxOf(view);
  return [left, top, width, height];
}

/** Changes a view without the renderer, as each step of an animation does. */
function setNativeProps(view: View, props: Props): void {
  // Written into the view itself. Later clones carry these values along, since `copy` starts from
  // the view's props, until new props override them.
  Object.assign(view.props, props);
  view.changes++;
  machine.onDraw();
}

/** What the app can do with a view that is there. */
export const viewTools = {
  measure,
  measureInWindow,
  measureLayout,
  getBoundingClientRect,
  setNativeProps,
};

/** Where the app's renderer builds its tree. A view never changes: another one takes its place. */
export const viewManager = {
  createNode(tag: number, viewName: string, _root: number, props: Props, instance: object): View {
    if (!isDrawn(viewName)) machine.fail(`No native code draws ${viewName}`);
    const description = isAndroid ? descriptionOf(props ?? {}) : undefined;
    return { tag, viewName, props: props ?? {}, children: [], changes: 0, instance, description };
  },
  cloneNode: (view: View) => copy(view),
  cloneNodeWithNewProps: (view: View, props: Props) => copy(view, props),
  // The new children follow one by one.
  cloneNodeWithNewChildren: (view: View) => copy(view, undefined, []),
  cloneNodeWithNewChildrenAndProps: (view: View, props: Props) => copy(view, props, []),
  createChildSet: (): View[] => [],
  // Changes the parent in place, which is why it must get a node or clone that isn't on the screen
  // yet.
  appendChild(parent: View, child: View) {
    parent.children.push(child);
    return parent;
  },
  appendChildToSet: (views: View[], child: View) => void views.push(child),
  completeRoot(root: number, views: View[]) {
    roots.set(root, views);
    machine.onDraw();
  },
  registerEventHandler: (handler: Handler) => void (handle = handler),
  ...viewTools,
  dispatchCommand: machine.command,
  // Nothing is animated. The end is reported in a later turn, so the caller has finished its own
  // work by then.
  configureNextLayoutAnimation: (_config: object, onEnd?: () => void) => later(() => onEnd?.()),
  setIsJSResponder() {},
  sendAccessibilityEvent() {},
  findShadowNodeByTag_DEPRECATED: () => null,
  unstable_DefaultEventPriority: priorities.usual,
  unstable_DiscreteEventPriority: priorities.now,
  unstable_ContinuousEventPriority: priorities.soon,
  unstable_IdleEventPriority: priorities.whenIdle,
  unstable_getCurrentEventPriority: () => priority,
};

export function tell(view: View, event: string, payload: object, urgency = priorities.now): void {
  priority = urgency;
  // `run` catches what the handler throws and reports it, so the priority is set back afterwards
  // even when the app fails.
  run(() => handle(view.instance, event, payload));
  priority = priorities.usual;
}
