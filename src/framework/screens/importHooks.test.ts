import type { HookTemplate, OmniHook } from '../documents';

import { computeHooks, importHooks } from './importHooks';

const first: HookTemplate = { name: 'useCart', exec: [] };
const second: HookTemplate = { name: 'useCart', exec: [] };
const search: HookTemplate = { name: 'useSearch', exec: [] };
const compile = jest.fn((template: HookTemplate) => template as unknown as OmniHook);

test('a screen gets one hook for each name that has a template', () => {
  const hooks = importHooks(
    { hooks: [first, second, search] },
    ['useCart', 'useNothing', 'useCart'],
    compile,
  );
  expect(hooks).toEqual({ useCart: first });
  expect(hooks.useCart).toBe(first);
  expect(compile).toHaveBeenCalledTimes(1);
});

test('no templates give no hooks', () => {
  expect(computeHooks(undefined, compile)).toEqual({});
});
