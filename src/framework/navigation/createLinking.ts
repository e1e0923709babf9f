import {
  findFocusedRoute,
  getPathFromState,
  getStateFromPath,
  type LinkingOptions,
  type ParamListBase,
} from '@react-navigation/native';

import { onUrl } from '@/device/links';

import type { RouteTree } from '../documents';
import { parseDeepLink } from '../links/parseDeepLink';
import { enqueueEvent } from '../links/pendingUrls';
import { getNavigatorLinkingConfig } from './getNavigatorLinkingConfig';
import { takeLaunchLink } from './launchLink';
import { NavigatorType } from './NavigatorType';
import { stateOfPath } from './stateOfPath';

type State = NonNullable<ReturnType<typeof getStateFromPath>>;
export type Linking = ReturnType<typeof createLinking>;

/**
 * How paths and the route tree's screens belong together. `placeOf` may open another path than a link names, or none for
 * now, and `placeOfPage` gives one for a URL that no route takes.
 */
export function createLinking(
  routes: RouteTree,
  placeOf = (link: string): string | undefined => link,
  placeOfPage = (_url: string): string | undefined => undefined,
) {
  const prefixes = routes.prefixes ?? [];
  const config = { screens: getNavigatorLinkingConfig(routes) };

  const stateOf = (link: string): State | undefined => {
    const path = placeOf(link);
    if (path === undefined) return undefined;
    const state = stateOfPath(path, config);
    if (state) readQuery(state, path);
    return state;
  };

  const pathOf = (url: string): string | undefined => {
    const prefix = prefixes.find((each) => url.startsWith(each));
    return prefix === undefined ? undefined : url.slice(prefix.length);
  };

  /** Pages of the web store have other addresses there than in the app, and places within them that it doesn't know. */
  const openable = (url: string): string => {
    const link = url.replace(/#.*/, '');
    const path = pathOf(link);
    const isKnown =
      path === undefined || stateOfPath(path, config) || parseDeepLink(link).length > 0;
    const place = isKnown ? undefined : placeOfPage(url);
    return place === undefined ? link : prefixes[0] + place;
  };

  /** Whether the link's path opens what the link names. That of "home?slug=panela" doesn't. */
  const hasScreenFor = (url: string): boolean => {
    const path = pathOf(url);
    if (path === undefined) return false;
    const state = stateOf(path.replace(/\?.*/, ''));
    if (!state) return false;
    const [named] = parseDeepLink(url);
    return !named || named.split('=')[0]! in (findFocusedRoute(state)?.params ?? {});
  };

  /** Gives a link as the navigation can open it. Those of other forms are for the screens that read them. */
  const take = (url: string): string => {
    const link = openable(url);
    if (!hasScreenFor(link)) enqueueEvent(link);
    return link;
  };

  return {
    prefixes,
    config,
    isTabs: (name: string) => routes.screens[name]?.type === NavigatorType.tab,
    getStateFromPath: stateOf,
    getPathFromState: (state, options) => getPathFromState(addressable(state), options),
    getInitialURL() {
      const url = takeLaunchLink();
      return url && take(url);
    },
    subscribe: (open) => onUrl((url) => open(take(url))),
  } satisfies LinkingOptions<ParamListBase> & { isTabs: unknown };
}

/** Servers refuse the addresses that a few pages of text would make. */
const longestText = 200;

/**
 * What a screen hands to the next one as a record, or at length, can't stand in an address, and "false" would be read as
 * a text.
 */
function addressable<Given extends Parameters<typeof getPathFromState>[0]>(state: Given): Given {
  const routes = state.routes.map(({ params, state: inner, ...route }) => ({
    ...route,
    ...(params && {
      params: Object.fromEntries(
        Object.entries(params).filter(
          ([, value]) =>
            typeof value !== 'object' && value !== false && String(value).length <= longestText,
        ),
      ),
    }),
    ...(inner && { state: addressable(inner) }),
  }));
  return { ...state, routes } as Given;
}

/**
 * An optional part of a path may also stand in its query, as in "/plp-search?collection=123"; the
 * library drops it there. Screens get one text for each name: the library makes a list of one that stands there
 * twice, and null of one without a value. It also calls what every object has, such as `toString`, on the record of
 * all params: none of them may bear such a name.
 */
function readQuery(state: State, path: string): void {
  const params = findFocusedRoute(state)?.params as Record<string, unknown> | undefined;
  const query = path.indexOf('?');
  if (!params || query < 0) return;
  // Without a configuration the library gives the query as it stands.
  const given = getStateFromPath(`any${path.slice(query)}`)?.routes[0]?.params as typeof params;
  for (const name in params) {
    if (name in Object.prototype) delete params[name];
    else params[name] = [params[name] ?? given?.[name]].flat()[0] ?? undefined;
  }
}
