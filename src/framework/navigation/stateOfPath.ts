import { getStateFromPath } from '@react-navigation/native';

import type { LinkPaths, LinkRoute } from './getNavigatorLinkingConfig';

interface Config {
  screens: LinkPaths;
}

const fixedPaths = new WeakMap<Config, Map<string, LinkPaths>>();

/**
 * The navigation state that a path opens. Before it reads a path, the library makes regular expressions of all routes
 * that it is given, which holds up the start of a phone. A path without variable parts needs its own route alone.
 */
export function stateOfPath(path: string, config: Config): ReturnType<typeof getStateFromPath> {
  const fixed = fixedPaths.get(config) ?? findFixedPaths(config);
  const screens = fixed.get(plain(path.replace(/\?.*/, '')));
  return (screens && getStateFromPath(path, { screens })) ?? getStateFromPath(path, config);
}

/** The paths without variable parts, each with its route. */
function findFixedPaths(config: Config): Map<string, LinkPaths> {
  const routes = routesOf(config.screens);
  const fixed = new Map(routes.filter(([path]) => !/[:*]/.test(path)));
  // A route whose last parts may be left out takes the path without them too, and comes first.
  for (const [path] of routes) if (path.endsWith('?')) fixed.delete(path.replace(/\/:.*/, ''));
  fixedPaths.set(config, fixed);
  return fixed;
}

type Found = [path: string, route: LinkPaths];

/** Every path with its route alone, in the navigators around it. */
function routesOf(screens: LinkPaths, above = ''): Found[] {
  return Object.entries(screens).flatMap(([name, entry]) => {
    const route: LinkRoute = typeof entry === 'string' ? { path: entry } : entry;
    const { path, exact, alias = [], screens: inner = {} } = route;
    const own = `${exact ? '' : above}/${path ?? ''}`;
    const paths = alias.map((each) => `${above}/${each}`);
    if (path !== undefined) paths.unshift(own);
    return [
      ...paths.map((each): Found => [plain(each), { [name]: entry }]),
      ...routesOf(inner, own).map(([each, alone]): Found => [
        each,
        { [name]: { ...route, screens: alone } },
      ]),
    ];
  });
}

const plain = (path: string) => path.split('/').filter(Boolean).join('/');
