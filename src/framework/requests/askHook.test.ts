/*
 * Checks what `askHook` reads from a hook's run, with hooks built by the real `createCompiler` and
 * `runChain`, so that only the service's answer is made up. A run leaves its result under the
 * hook's name and its failure in a map beside it; the replies expected here depend on both. The
 * last test lets one hook go on with another and looks at the failure that is passed along.
 */
import type { MutationTools } from '../commerce/types';
import type { HookResult, HookTemplate } from '../documents';
import { createCompiler } from '../hooks/createCompiler';
import { runChain } from '../hooks/runChain';
import { askHook, hasFailed } from './askHook';
import type { Reply } from './Reply';

/** Runs a hook whose service answers so, and reads what came of it. */
function askAbout(answer: unknown, fields: Partial<HookTemplate> = {}) {
  const template: HookTemplate = {
    name: 'useProfile',
    parseResponse: { to: { name: 'profile.name' } },
    exec: [{ name: 'useProfile' }],
    ...fields,
  };
  const utils = {} as MutationTools['utils'];
  const compile = createCompiler({
    utils,
    fetch: ({ input, template }: any) =>
      runChain({ input, template, utils, fetch: async () => answer }, input, {}),
  });
  // The hook's key here must be the name in the template: `askHook` finds the hook and reads its
  // result by the same word.
  return askHook({ useProfile: compile(template) }, 'useProfile');
}

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());

test.each<[string, unknown, object]>([
  ['its answer', { profile: { name: 'Ana' } }, { came: 'answer', answer: { name: 'Ana' } }],
  ['a no', { refused: true, message: 'Not you' }, { came: 'refusal', reason: 'Not you' }],
  ['silence', undefined, { came: 'nothing' }],
  ['a service in trouble', { refused: true, unavailable: true }, { came: 'nothing' }],
])('a hook gives %s, whether its template asks for an answer or not', async (_, answer, reply) => {
  expect(await askAbout(answer)).toEqual(reply);
  expect(await askAbout(answer, { requires: ['profile.name'] })).toEqual(reply);
});

// `readReply` alone takes `{ profile: null }` for an answer, so `noteHookFailure` turns it into a
// refusal with the reason it was given.
test('an answer without what its template needs is none', async () => {
  const reply = { came: 'refusal', reason: 'The answer lacks "profile"' };
  expect(await askAbout({ profile: null }, { requires: ['profile'] })).toEqual(reply);
});

test('a hook that the screen lacks gives nothing', async () => {
  expect(await askHook({}, 'useProfile')).toEqual({ came: 'nothing' });
});

test.each<[string, HookResult | null, Reply<unknown>['came']]>([
  ['has failed', null, 'nothing'],
  ['has answered', {}, 'answer'],
])('a hook that goes on with one that %s has done the same', async (_, next, came) => {
  const template = {
    name: 'useStart',
    fetchOptions: { url: '' },
    parseResponse: {},
    exec: [{ name: 'useStart' }],
    businessLogic: { middlewares: [{ name: 'useNext' }] },
  };
  const utils = {} as MutationTools['utils'];
  const compile = createCompiler({
    utils,
    fetch: ({ input, template }: any) =>
      runChain({ input, template, utils, fetch: async () => undefined }, input, {}),
  });
  // `useStart` finds `useNext` among the hooks in its input. The service gives undefined in both
  // cases, so only what `useNext` returns makes the difference.
  const hooks = { useStart: compile(template), useNext: async () => next };
  expect(await askHook(hooks, 'useStart')).toMatchObject({ came });
  expect(hasFailed(await hooks.useStart({ hooks }))).toBe(came !== 'answer');
});
