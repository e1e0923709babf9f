import { findFocusedRoute } from '@react-navigation/native';

import type { RouteEntry } from '@/framework/documents';
import { createLinking } from '@/framework/navigation/createLinking';

import type { Content, Report } from './types';

const iconOptions = ['tabBarIconName', 'headerRightIconName', 'headerLeftIconName'];

export function findInRoutes({ routes, blocks, sharedComponents }: Content, report: Report) {
  const linking = createLinking(routes);
  const names = new Set<string>();

  const check = (screens: Record<string, RouteEntry>, parents: string[], paths: string[]) => {
    for (const [name, entry] of Object.entries(screens)) {
      const place = ['routes', ...parents, name];
      for (const option of iconOptions) {
        const icon = entry.options?.[option];
        if (icon && !(String(icon) in sharedComponents.icons)) {
          report([...place, option], `there is no icon "${icon}"`);
        }
      }
      const component = entry.options?.customComponent;
      if (component && !(String(component) in sharedComponents.ui)) {
        report([...place, 'customComponent'], `there is no component "${component}"`);
      }

      const path = [...paths, entry.path ?? name];
      if (entry.screens) {
        check(entry.screens, [...parents, name], path);
        continue;
      }
      names.add(name);
      if (!blocks[`store.${name}`]) report(place, `there is no block "store.${name}"`);
      const link = linkOf(path);
      const opened = screenOf(link);
      if (opened !== [...parents, name].join(' › ')) {
        report(place, `its link ${link} opens ${opened ?? 'nothing'}`);
      }
    }
  };

  /** The screen that a link opens, with the navigators around it. */
  const screenOf = (link: string) => {
    let state = linking.getStateFromPath(link);
    const target = state && findFocusedRoute(state);
    const route: string[] = [];
    while (state) {
      const next = state.routes.at(-1)!;
      route.push(next.name);
      if (next === target) return route.join(' › ');
      state = next.state;
    }
    return undefined;
  };

  check(routes.screens, [], []);
  for (const key of Object.keys(blocks)) {
    if (!names.has(key.replace('store.', ''))) report(['blocks', key], 'no route shows it');
  }
}

/** A link to the screen, with a value for each parameter. */
const linkOf = (paths: string[]) =>
  `/${paths
    .join('/')
    .split('/')
    .filter(Boolean)
    .map((part) => (part.startsWith(':') ? part.replace(/[:?]/g, '') : part))
    .join('/')}`;
