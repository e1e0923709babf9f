import type { HookTemplate } from '@/framework/documents';
import { createCompiler } from '@/framework/hooks/createCompiler';
import { runChain } from '@/framework/hooks/runChain';
import { askHook } from '@/framework/requests/askHook';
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
