import type { HookTemplate, OmniHook } from '../documents';

import { computeHooks, importHooks } from './importHooks';

const first: HookTemplate = { name: 'useCart', exec: [] };
const second: HookTemplate = { name: 'useCart', exec: [] };
const search: HookTemplate = { name: 'useSearch', exec: [] };
const compile = jest.fn((template: HookTemplate) => template as unknown as OmniHook);

test('a screen gets one hook for each name that has a template, and those that all screens have', () => {
  const names = ['useCart', 'useNothing', 'useCart'];
  const hooks = importHooks({ hooks: [first, second, search] }, names, compile);
  expect(hooks).toEqual({ useCart: first });
  expect(hooks.useCart).toBe(first);
  expect(compile).toHaveBeenCalledTimes(1);

  const everywhere = ['useSearch', 'useLogout'];
  expect(importHooks({ hooks: [first, search], everywhere }, names, compile)).toEqual({
    useSearch: search,
    useCart: first,
  });
});

test('no templates give no hooks', () => {
  expect(computeHooks(undefined, compile)).toEqual({});
});

test('asking for a hook that the block lacks is told once', () => {
  const loud = jest.spyOn(console, 'error').mockImplementation();
  const hooks = importHooks({ hooks: [{ name: 'useCart', exec: [] }] }, ['useCart'], () =>
    jest.fn(),
  );
  for (const name of ['useCart', 'useOrders', 'useOrders', 'CookieManager']) hooks[name]?.();
  expect(loud.mock.calls).toEqual([[expect.stringContaining('"useOrders"')]]);
});
