import {
  CommonActions,
  createNavigationContainerRef,
  getActionFromState,
  type NavigationState,
  type ParamListBase,
  StackActions,
  type StackNavigationState,
} from '@react-navigation/native';

import { isLasting } from '../screens/useCurrentBlock';
import type { Linking } from './createLinking';
import { stateOfPath } from './stateOfPath';

/** The container that is mounted now: signing in or out brings a new one. */
export const navigation = createNavigationContainerRef<ParamListBase>();

let linking: Linking | undefined;
let isStaying = () => false;
let waiting: Parameters<LinkTo> | undefined;

/**
 * Opens the screen that an app path names. A path that no route takes is logged and changes nothing. With
 * `replace` the way back doesn't lead to the screen that is left; one that can show what the path names stays open
 * and does. With `over` it leads to the screen that this other path names. Nobody goes back from tabs to other ones.
 */
export type LinkTo = (path: string, options?: { replace?: boolean; over?: string }) => void;

export const linkTo: LinkTo = (path, options) => {
  // A screen may link on while it is being mounted, before its navigator listens, or right after signing
  // in or out, when the next container is still to come.
  if (!linking || !navigation.isReady() || !isStaying()) {
    waiting = [path, options];
    return;
  }
  if (options?.over) linkTo(options.over);
  try {
    const found = wayTo(path, linking);
    const action =
      found?.type === 'NAVIGATE' && options?.replace ? replaceBy(found.payload) : found;
    if (action) navigation.dispatch({ target: navigation.getRootState()?.key, ...action });
    else if (__DEV__ && !hasRoute(path)) console.warn(`No route takes the path ${path}`);
  } catch (error) {
    if (__DEV__) console.warn(`The path ${path} can't be opened`, error);
  }
};

function wayTo(path: string, { getStateFromPath, config }: Linking) {
  const state = getStateFromPath(path);
  return state && actionFor(state, config);
}

/** The route that is drawn ahead. */
let ahead: string | undefined;

/** The navigation's action that opens the place that a link names. */
const actionFor: typeof getActionFromState = (state, config) => {
  const action = getActionFromState(state, config);
  if (action?.type !== 'NAVIGATE') return action;
  if (action.payload.name !== ahead) return inPlaceOfTabs(action.payload, false) ?? action;
  // Without this the library would look for the drawn route among the screens to go back to, and open nothing.
  return { ...action, payload: { ...action.payload, pop: false } };
};

type Place = { name: string; params?: object; path?: string };
type OpenRoute = NavigationState['routes'][number];

/** Whether a screen there mustn't begin anew, such as the page to pay on. */
const holdsLasting = ({ key, state }: Partial<OpenRoute>): boolean =>
  (!!key && isLasting(key)) || !!state?.routes.some(holdsLasting);

/**
 * Tabs take the place of other ones, with all that is open: each has a whole home, and nobody goes back to a store that
 * they have left. Only what mustn't begin anew stays, unless it is the screen in front and to be replaced. Nothing where
 * there is nothing to take away.
 */
function inPlaceOfTabs({ name, params, path }: Place, isReplacing: boolean) {
  const root = navigation.isReady() ? navigation.getRootState() : undefined;
  if (root?.type !== 'stack' || !linking?.isTabs(name)) return undefined;
  const { routes } = root;
  const index = routes.slice(0, isReplacing ? -1 : undefined).findLastIndex(holdsLasting) + 1;
  const taken = routes.slice(index);
  const tabs = taken.find((route) => linking!.isTabs(route.name));
  if (isReplacing ? taken.length === 1 : !tabs || tabs.name === name) return undefined;
  const opened = { ...(tabs?.name === name ? tabs : { name }), params, path };
  const left = { ...root, index, routes: [...routes.slice(0, index), opened] };
  return { ...CommonActions.reset(left), target: root.key };
}

/**
 * The same for a link from outside the app. One that comes while the first screen still leads on begins anew, as if it
 * had started the app: nobody goes back there.
 */
export const actionForLink =
  (first: string): typeof getActionFromState =>
  (state, config) =>
    navigation.getCurrentRoute()?.name === first ? undefined : actionFor(state, config);

/**
 * Draws what an app path names behind the open screen, so that a link there finds it ready. What this gives takes it
 * away again, unless it has been opened.
 */
export function drawAhead(path: string): () => void {
  const way = linking && navigation.isReady() && isStaying() ? wayTo(path, linking) : undefined;
  if (way?.type !== 'NAVIGATE') return () => {};
  const { name, params } = way.payload;
  const target = navigation.getRootState()?.key;
  navigation.dispatch({ ...CommonActions.preload(name, params), target });
  ahead = name;
  return () => {
    ahead = undefined;
    if (!navigation.isReady()) return;
    const root = navigation.getRootState() as StackNavigationState<ParamListBase>;
    if (root.key !== target || root.preloadedRoutes.length === 0) return;
    const without: typeof root = { ...root, preloadedRoutes: [] };
    navigation.dispatch({ ...CommonActions.reset(without), target });
  };
}

/** The path that leads to the open screen, if any does. */
export function openPath(): string | undefined {
  const root = navigation.isReady() ? navigation.getRootState() : undefined;
  return root && linking?.getPathFromState(root, linking.config);
}

/** Whether a route takes the path. To ask the linking would begin the way there, where it leads into the other store. */
export const hasRoute = (path: string): boolean =>
  !!linking && stateOfPath(path, linking.config) !== undefined;

/** Whether the screen of a path was there for guests alone, and the customer has signed in since. */
export function isGone(path: string): boolean {
  const open = navigation.isReady() && navigation.getRootState();
  const [route] = (linking && stateOfPath(path, linking.config)?.routes) ?? [];
  return !!open && !!route && !open.routeNames.includes(route.name);
}

function replaceBy(place: Place) {
  const { name, params, path } = place;
  const taken = inPlaceOfTabs(place, true);
  if (taken) return taken;
  const root = navigation.getRootState();
  const open = root?.routes.at(-1);
  if (!root || open?.name !== name) return StackActions.replace(name, params);
  const inner: { screen?: string; params?: object } = params ?? {};
  if (inner.screen && open.state?.type === 'stack') {
    return { ...StackActions.replace(inner.screen, inner.params), target: open.state.key };
  }
  return CommonActions.reset({
    ...root,
    routes: [...root.routes.slice(0, -1), { ...open, params, path }],
  });
}

/**
 * Has links open in this container from now on, first the one that has waited for it. `stays` tells whether the
 * container isn't about to be replaced.
 */
export function onNavigationReady(current: Linking, stays: () => boolean): void {
  const isLaunch = linking === undefined;
  linking = current;
  isStaying = stays;
  if (waiting === undefined) return;
  const [path, options] = waiting;
  waiting = undefined;
  if (isLaunch) {
    linkTo(path, options);
    return;
  }
  // Signing in or out has brought the splash again, and nobody goes back to that.
  linkTo(options?.over ?? path, { replace: true });
  if (options?.over) linkTo(path);
}
