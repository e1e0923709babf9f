/*
 * Checks that routes, blocks, icons and components fit together in both directions. Each screen
 * must have its block, and its link must lead back to that very screen; the blocks met on the way
 * are collected, so that those left over can be reported at the end.
 */
import { findFocusedRoute } from '@react-navigation/native';

import { createLinking } from '@/framework/navigation/createLinking';

import { entriesOf } from '../entriesOf';
import type { Content, Report } from './types';

const iconOptions = ['tabBarIconName', 'headerRightIconName', 'headerLeftIconName'];

export function findInRoutes({ routes, blocks, sharedComponents }: Content, report: Report) {
  const linking = createLinking(routes);
  const shown = new Set<string>();
  if (!(routes.initialRouteName in routes.screens)) {
    report(['routes', 'initialRouteName'], `there is no route "${routes.initialRouteName}"`);
  }

  for (const { entry, names, link } of entriesOf(routes)) {
    const place = ['routes', ...names];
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
    // A navigator shows no block of its own, so the block and link checks are for screens alone.
    if (entry.screens) continue;

    const block = `store.${names.at(-1)}`;
    shown.add(block);
    if (!blocks[block]) report(place, `there is no block "${block}"`);
    const opened = screenAt(link);
    // The navigators count too: for the names `tabs` and `home` the block is "store.home", but the
    // link has to open "tabs › home".
    if (opened !== names.join(' › ')) {
      report(place, `its link ${link} opens ${opened ?? 'nothing'}`);
    }
  }

  for (const block of Object.keys(blocks)) {
    if (!shown.has(block)) report(['blocks', block], 'no route shows it');
  }

  /** The screen that a link opens, with the navigators around it. */
  function screenAt(link: string): string | undefined {
    let state = linking.getStateFromPath(link);
    const target = state && findFocusedRoute(state);
    const names: string[] = [];
    while (state) {
      const next = state.routes.at(-1)!;
      names.push(next.name);
      // Compared as objects, not by name, since a navigator and a screen in it could share one.
      if (next === target) return names.join(' › ');
      state = next.state;
    }
    return undefined;
  }
}
