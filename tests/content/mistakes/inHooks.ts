/*
 * Reports names in the hook templates that lead nowhere, such as unknown helpers, GraphQL
 * documents, links, machines and events. The sets of hook, helper and result names are built
 * first, and the checks share them. Each template then has its steps and middlewares checked,
 * where a step leads on to its success and error branches. A last walk through the whole template
 * finds parse functions and dependencies at any depth. A mistake goes to `report` with its path
 * and the search goes on, so one run can gather many.
 */
import type { ExecStep, HookTemplate } from '@/framework/documents';
import { createLinking } from '@/framework/navigation/createLinking';

import type { Content, Report } from './types';
import { walk } from './walk';

/** What the engine offers to steps beside the registry's helpers. */
const engineHelpers = {
  StateMachine: ['send', 'getData', 'listener'],
  Navigation: ['linkTo', 'route'],
  UI: ['openModal', 'closeModal'],
};

export function findInHooks(content: Content, report: Report) {
  const { rawHooks, queries, machine, sharedComponents, routes } = content;
  const linking = createLinking(routes);
  const hooks = rawHooks.hooks.map(({ name }) => name);
  const helpers = new Set<string>();
  // `UI` becomes "UI.openModal" and "UI.closeModal". A group of the engine replaces a shared one
  // of the same name whole, as the spread doesn't merge their functions.
  for (const [group, functions] of Object.entries({
    ...sharedComponents.utils,
    ...engineHelpers,
  })) {
    const names = Array.isArray(functions) ? functions : Object.keys(functions);
    for (const name of names) helpers.add(`${group}.${name}`);
  }
  // Steps leave their results under their own names, helpers under their groups'.
  const results = new Set([...hooks, ...[...helpers].map((helper) => helper.split('.')[0])]);

  const checkTemplate = (template: HookTemplate) => {
    const place = ['hooks', template.name];
    const query = template.fetchOptions?.query;
    if (query && !(query in queries)) {
      report([...place, 'fetchOptions', 'query'], `there is no GraphQL document "${query}"`);
    }
    for (const [index, step] of template.exec.entries()) {
      checkStep(step, [...place, 'exec', index], template.name);
    }
    for (const [index, step] of (template.businessLogic?.middlewares ?? []).entries()) {
      // A middleware may be another hook, which is no helper, so it is passed over here.
      if (hooks.includes(step.name)) continue;
      checkStep(step, [...place, 'middlewares', index], template.name);
    }
    walk(template, (value, keys) => {
      const { parseFunction, function: name, dependsOn } = (value ?? {}) as Record<string, string>;
      if (parseFunction) checkHelper(parseFunction, name, [...place, ...keys]);
      if (dependsOn && !results.has(dependsOn)) {
        report([...place, ...keys], `no step leaves a result under "${dependsOn}"`);
      }
    });
  };

  const checkStep = (step: ExecStep, place: (string | number)[], own: string) => {
    const { name, function: call, params = [] } = step;
    // A step with its template's own name isn't looked up as a helper, but its branches still are
    // checked.
    if (name !== own) checkHelper(name, call, place);
    if (name === 'StateMachine') checkMachine(call, params, place);
    if (call === 'linkTo' && !linking.getStateFromPath(String(params[0]))) {
      report(place, `no route takes the link "${params[0]}"`);
    }
    for (const branch of ['onSuccess', 'onError'] as const) {
      for (const [index, next] of (step[branch] ?? []).entries()) {
        checkStep(next, [...place, branch, index], own);
      }
    }
  };

  const checkHelper = (group: string, name: string | undefined, place: (string | number)[]) => {
    // Without a function name the group has to be a full "group.name" already, because a bare
    // group is never in the set.
    const helper = name ? `${group}.${name}` : group;
    if (!helpers.has(helper)) report(place, `there is no helper "${helper}"`);
  };

  const checkMachine = (
    call: string | undefined,
    [name, what, action, options]: any[],
    place: (string | number)[],
  ) => {
    const states = machine[name]?.config.states;
    if (!states) return report(place, `there is no machine "${name}"`);
    const checkEvent = (event: string) => {
      // One state that takes the event is enough: the data doesn't tell which state the machine
      // will be in.
      const isKnown = Object.values(states).some(({ on }) => on?.[event]);
      if (!isKnown) report(place, `"${name}" has no event "${event}"`);
    };
    if (call === 'send') checkEvent(what);
    if (call === 'listener') {
      if (!states[what]) report(place, `"${name}" has no state "${what}"`);
      checkEvent(options?.waitFor);
      // The action of a listener is a call with its own function and params, so a `send` inside it
      // is checked like a direct one.
      checkMachine(action.function, action.params, place);
    }
  };

  for (const [index, name] of (rawHooks.everywhere ?? []).entries()) {
    if (!hooks.includes(name)) report(['hooks', 'everywhere', index], `there is no hook "${name}"`);
  }
  rawHooks.hooks.forEach(checkTemplate);
}
