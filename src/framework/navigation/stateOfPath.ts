import { getStateFromPath } from '@react-navigation/native';

import type { LinkPaths } from './getNavigatorLinkingConfig';

/**
 * The navigation state that a path opens. The library makes regular expressions of all routes that it is given, which
 * holds up the start of a phone: it gets those alone that begin like the path.
 */
export function stateOfPath(
  path: string,
  config: { screens: LinkPaths },
): ReturnType<typeof getStateFromPath> {
  const start = startOf(path);
  return getStateFromPath(path, start ? { screens: routesFrom(start, config.screens) } : config);
}

function routesFrom(start: string, screens: LinkPaths, above = ''): LinkPaths {
  const routes: LinkPaths = {};
  for (const [name, entry] of Object.entries(screens)) {
    const route = typeof entry === 'string' ? { path: entry } : entry;
    const own = `${route.exact ? '' : above}/${route.path ?? ''}`;
    const inner = route.screens && routesFrom(start, route.screens, own);
    const paths = [own, ...(route.alias ?? []).map((alias) => `${above}/${alias}`)];
    const fits = paths.some((each) => beginAlike(startOf(each), start));
    if (fits || (inner && Object.keys(inner).length > 0)) {
      routes[name] = inner ? { ...route, screens: inner } : entry;
    }
  }
  return routes;
}

/** What a path begins with, up to its query or to what may stand there in several ways. */
const startOf = (path: string) =>
  path
    .split(/[?:*%]/, 1)[0]!
    .split('/')
    .filter(Boolean)
    .join('/');

const beginAlike = (one: string, other: string) => one.startsWith(other) || other.startsWith(one);
