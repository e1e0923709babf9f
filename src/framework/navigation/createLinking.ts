import {
  findFocusedRoute,
  getStateFromPath,
  type LinkingOptions,
  type ParamListBase,
} from '@react-navigation/native';

import type { RouteTree } from '../documents';
import { enqueueEvent } from '../links/pendingUrls';
import { getNavigatorLinkingConfig } from './getNavigatorLinkingConfig';
import { takeLaunchLink } from './launchLink';

type State = NonNullable<ReturnType<typeof getStateFromPath>>;
export type Linking = ReturnType<typeof createLinking>;

/** How paths and the route tree's screens belong together. */
export function createLinking(routes: RouteTree) {
  const prefixes = routes.prefixes ?? [];
  const config = { screens: getNavigatorLinkingConfig(routes) };

  const stateOf = (path: string): State | undefined => {
    const state = getStateFromPath(path, config);
    if (state) fillFromQuery(state, path);
    return state;
  };

  const hasScreenFor = (url: string) =>
    prefixes.some((prefix) => url.startsWith(prefix) && stateOf(url.slice(prefix.length)));

  return {
    prefixes,
    config,
    getStateFromPath: stateOf,
    getInitialURL() {
      const url = takeLaunchLink();
      // Links of other forms are for the screens that read them.
      if (url && !hasScreenFor(url)) enqueueEvent(url);
      return url;
    },
  } satisfies LinkingOptions<ParamListBase>;
}

/**
 * An optional part of a path may also stand in its query, as in "/plp-search?collection=123"; the
 * library drops it there.
 */
function fillFromQuery(state: State, path: string): void {
  const params = findFocusedRoute(state)?.params as Record<string, unknown> | undefined;
  const query = path.indexOf('?');
  if (!params || query < 0) return;
  // Without a configuration the library gives the query as it stands.
  const given = getStateFromPath(`any${path.slice(query)}`)?.routes[0]?.params as typeof params;
  for (const name in params) params[name] ??= given?.[name];
}
