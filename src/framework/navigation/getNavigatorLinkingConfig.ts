import type { RouteEntry, RouteTree } from '../documents';
import { NavigatorType } from './NavigatorType';

/** How links name a screen or a navigator. */
export interface LinkRoute {
  path?: string;
  exact?: boolean;
  alias?: string[];
  initialRouteName?: string;
  screens?: LinkPaths;
}

export type LinkPaths = Record<string, string | LinkRoute>;

/** The link paths of a navigator's screens, in the form that the navigation library matches. */
export function getNavigatorLinkingConfig(navigator: RouteTree | RouteEntry): LinkPaths {
  const screens = navigator.screens ?? {};
  // The path of a nested navigator alone names its first screen, whichever was open there last.
  const first =
    'type' in navigator ? (navigator.initialRouteName ?? Object.keys(screens)[0]) : undefined;

  return Object.fromEntries(
    Object.entries(screens).map(([name, entry]) => {
      const path = entry.path ?? name;
      if (entry.type !== NavigatorType.component) {
        const { exact } = entry;
        return [name, { path: entry.path, exact, screens: getNavigatorLinkingConfig(entry) }];
      }
      return [name, name === first ? { path, alias: [''] } : path];
    }),
  );
}
