import { AppState } from 'react-native';

import { openUrl } from '../links';
import { openApp } from './openApp';

jest.mock('../links', () => ({ openUrl: jest.fn() }));

const page = 'https://banco.example/instalar?a=1';
const link = (parts: string) => `intent://pagar/7?de=1#Intent;${parts};end`;
const instead = `S.browser_fallback_url=${encodeURIComponent(page)}`;

test.each([
  ['banco://pagar/7', 'banco://pagar/7', undefined],
  [link(`scheme=banco;package=co.banco;${instead}`), 'banco://pagar/7?de=1', page],
  [link('scheme=banco'), 'banco://pagar/7?de=1', undefined],
  [
    link('scheme=banco;S.browser_fallback_url=javascript%3Aalert(1)'),
    'banco://pagar/7?de=1',
    undefined,
  ],
  [link('scheme=banco;S.browser_fallback_url=%'), 'banco://pagar/7?de=1', undefined],
])('%s opens %s, or leads to %s', async (url, opened, fallback) => {
  jest.mocked(openUrl).mockResolvedValueOnce().mockRejectedValueOnce(new Error('No app'));
  expect(await openApp(url)).toBeUndefined();
  expect(openUrl).toHaveBeenLastCalledWith(opened);
  expect(await openApp(url)).toBe(fallback);
});

test('a page behind another app opens none', async () => {
  jest.mocked(openUrl).mockClear();
  AppState.currentState = 'background';
  await openApp('banco://pagar/7');
  expect(openUrl).not.toHaveBeenCalled();
});
