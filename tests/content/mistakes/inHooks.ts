import type { ExecStep, HookTemplate } from '@/framework/documents';

import type { Content, Report } from './types';
import { walk } from './walk';

/** What the engine offers to steps beside the registry's helpers. */
const engineHelpers = {
  StateMachine: ['send', 'getData', 'listener'],
  Navigation: ['linkTo', 'route'],
  UI: ['openModal', 'closeModal'],
};

export function findInHooks(content: Content, report: Report) {
  const { rawHooks, queries, machine, sharedComponents, open } = content;
  const hooks = [...rawHooks.hooks.map(({ name }) => name), ...open.hooks];
  const helpers = new Set<string>(open.helpers);
  for (const [group, functions] of Object.entries({
    ...sharedComponents.utils,
    ...engineHelpers,
  })) {
    const names = Array.isArray(functions) ? functions : Object.keys(functions);
    for (const name of names) helpers.add(`${group}.${name}`);
  }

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
      if (hooks.includes(step.name)) continue;
      checkStep(step, [...place, 'middlewares', index], template.name);
    }
    walk(template, (value, keys) => {
      const leaf = value as { parseFunction?: string; function?: string } | undefined;
      if (!leaf?.parseFunction) return;
      checkHelper(leaf.parseFunction, leaf.function, [...place, ...keys]);
    });
  };

  const checkStep = (step: ExecStep, place: (string | number)[], own: string) => {
    if (step.name !== own) checkHelper(step.name, step.function, place);
    if (step.name === 'StateMachine') checkEvent(step.params ?? [], step.function, place);
    for (const branch of ['onSuccess', 'onError'] as const) {
      for (const [index, next] of (step[branch] ?? []).entries()) {
        checkStep(next, [...place, branch, index], own);
      }
    }
  };

  const checkHelper = (group: string, name = '', place: (string | number)[]) => {
    if (!helpers.has(`${group}.${name}`)) report(place, `there is no helper "${group}.${name}"`);
  };

  const checkEvent = ([name, type]: unknown[], call = '', place: (string | number)[]) => {
    const states = machine[String(name)]?.config.states;
    if (!states) return report(place, `there is no machine "${name}"`);
    const isKnown = Object.values(states).some(({ on }) => on?.[String(type)]);
    if (call === 'send' && !isKnown) report(place, `"${name}" has no event "${type}"`);
  };

  for (const [index, name] of (rawHooks.everywhere ?? []).entries()) {
    if (!hooks.includes(name)) report(['hooks', 'everywhere', index], `there is no hook "${name}"`);
  }
  rawHooks.hooks.forEach(checkTemplate);
}
