import { CommonActions, NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect } from 'react';

/** The open screens that may go, by the keys of their routes. */
const open = new Set<string>();

/**
 * Has the way back pass over the screen around the component once so many newer ones of its kind are open, unless it
 * stays. Browsers keep them all: they tell of no transition, and their history leads to each.
 */
export function useShortWayBack(most: number, stays: boolean): void {
  const screen = use(NavigationContext);
  const key = use(NavigationRouteContext)?.key;
  useEffect(() => {
    if (!screen || !key || stays) return undefined;
    open.add(key);
    const end = screen.addListener('transitionEnd' as never, () => {
      const state = screen.getState();
      const old = state.routes.filter((route) => open.has(route.key)).slice(0, -most);
      if (old.length === 0) return;
      const routes = state.routes.filter((route) => !old.includes(route));
      const left = { ...state, routes, index: routes.length - 1 };
      screen.dispatch({ ...CommonActions.reset(left), target: state.key });
    });
    return () => {
      end();
      open.delete(key);
    };
  }, [screen, key, most, stays]);
}
