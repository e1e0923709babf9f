import type { View } from './system/types';

/** The kinds of native views that behave in a way of their own. */

export const isText = ({ viewName }: View) => /^RCT(Selectable)?Text$/.test(viewName);
export const isField = ({ viewName }: View) => /TextInput/.test(viewName);
export const isPicture = ({ viewName }: View) => /ImageView$|ExpoImage/.test(viewName);
export const isWebPage = ({ viewName }: View) => viewName === 'RNCWebView';
export const isScroll = ({ viewName }: View) => /ScrollView$/.test(viewName);
export const isScreen = ({ viewName }: View) => viewName === 'RNSScreen';
export const isSafeArea = ({ viewName }: View) => viewName === 'RNCSafeAreaProvider';
export const isModal = ({ viewName }: View) => /ModalHostView$/.test(viewName);
/** Something that lies over the screen, such as a dialog. */
export const isWindow = (view: View) => isModal(view) && !view.isDown;

export const isAway = (view: View): boolean =>
  view.props.display === 'none' ||
  view.isDown ||
  (isScreen(view) && view.props.activityState === 0) ||
  // The system's own header, in whose place the app draws another one.
  (view.viewName === 'RNSScreenStackHeaderConfig' && view.props.hidden);

/** The screens that lie on each other. Those that were only drawn ahead aren't among them. */
export const pile = ({ children }: View): View[] => children.filter((view) => !isAway(view));

/** Of screens that lie on each other only the last one is there for a customer. */
export const uppermost = (view: View): View[] =>
  view.viewName === 'RNSScreenStack' ? pile(view).slice(-1) : view.children;

export const isInFront = (view: View): boolean =>
  isScreen(view) && !isAway(view) && (!view.parent || uppermost(view.parent).includes(view));

/** All views at any depth, parents first. Each of them then knows its parent. */
export function everyView(views: View[], parent?: View, found: View[] = []): View[] {
  for (const view of views) {
    view.parent = parent;
    found.push(view);
    everyView(view.children, view, found);
  }
  return found;
}

/** The same without those that no customer could see or scroll to. */
export function uncovered(views: View[], parent?: View, found: View[] = []): View[] {
  for (const view of views) {
    if (isAway(view)) continue;
    view.parent = parent;
    found.push(view);
    uncovered(uppermost(view), view, found);
  }
  return found;
}

/** A view and those around it. */
export function* outwards(view: View | undefined): Generator<View> {
  for (; view; view = view.parent) yield view;
}
