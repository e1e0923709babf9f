import {
  createNavigationContainerRef,
  getActionFromState,
  type ParamListBase,
} from '@react-navigation/native';

import type { Linking } from './createLinking';

/** The container that is mounted now: signing in or out and an offline time bring a new one. */
export const navigation = createNavigationContainerRef<ParamListBase>();

let linking: Linking | undefined;
let isStaying = () => false;
let waiting: string | undefined;

/** Opens the screen that an app path names. A path that no route takes is logged and changes nothing. */
export function linkTo(path: string): void {
  // A screen may link on while it is being mounted, before its navigator listens, or right after signing
  // in or out, when the next container is still to come.
  if (!linking || !navigation.isReady() || !isStaying()) {
    waiting = path;
    return;
  }
  try {
    const state = linking.getStateFromPath(path);
    const action = state && getActionFromState(state, linking.config);
    if (action) navigation.dispatch({ ...action, target: navigation.getRootState()?.key });
    else if (__DEV__) console.warn(`No route takes the path ${path}`);
  } catch (error) {
    if (__DEV__) console.warn(`The path ${path} can't be opened`, error);
  }
}

/** `stays` tells at any later moment whether the container isn't about to be replaced. */
export function onNavigationReady(current: Linking, stays: () => boolean): void {
  linking = current;
  isStaying = stays;
  if (waiting === undefined) return;
  const path = waiting;
  waiting = undefined;
  linkTo(path);
}
