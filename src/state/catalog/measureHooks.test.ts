import type { HookTemplate } from '@/framework/documents';
import { createCompiler } from '@/framework/hooks/createCompiler';
import { runChain } from '@/framework/hooks/runChain';
import { askHook } from '@/framework/requests/askHook';
import { importHooks } from '@/framework/screens/importHooks';
import { reportError } from '@/framework/telemetry/reportError';

import { measureHooks } from './measureHooks';

jest.mock('@/framework/telemetry/reportError', () => ({ reportError: jest.fn() }));

test.each([
  ['an answer', { total: 0 }, { came: 'answer', answer: { total: 0 } }, 0],
  ['a refusal', { refused: true, message: 'No' }, { came: 'refusal', reason: 'No' }, 1],
  ['silence', undefined, { came: 'nothing' }, 1],
])('%s comes out of a measured hook as it went in', async (_, answer, reply, reports) => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockImplementation();
  const template: HookTemplate = { name: 'useSearch', requires: [], exec: [{ name: 'useSearch' }] };
  const utils: any = {};
  const compile = createCompiler({
    utils,
    fetch: () => runChain({ template, utils, fetch: async () => answer }, {}, {}),
  });
  const hooks = measureHooks({ useSearch: compile(template) }, { useSearch: 'Search' }, 'List');
  expect(await askHook(hooks, 'useSearch')).toEqual(reply);
  expect(reportError).toHaveBeenCalledTimes(reports);
});

test('a hook that the screen lacks is told as missing only once it is wanted', async () => {
  const told = jest.spyOn(console, 'error').mockImplementation();
  const screen = importHooks({ hooks: [] }, [], jest.fn());
  const hooks = measureHooks(screen, { useSearch: 'Search' }, 'List');
  expect(told).not.toHaveBeenCalled();
  await askHook(hooks, 'useSearch');
  expect(told).toHaveBeenCalledTimes(1);
});
