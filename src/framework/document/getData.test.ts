import { httpRequest } from '@/device/http';

import { cmsFlag } from '../config/cmsFlag';
import { getData } from './getData';

jest.mock('@/device/http', () => ({ httpRequest: jest.fn() }));
jest.mock('@/device/deviceInfo', () => ({ deviceInfo: { appVersion: '7.1.0' } }));
jest.mock('@/device/settings', () => ({
  settings: { NORVANTA_FRAMEWORK_HOST: 'https://master.example' },
}));

const answer = (body: unknown, ok = true) =>
  jest.mocked(httpRequest).mockResolvedValue({ ok, status: 500, json: async () => body } as any);

const texts = {
  content: '{"a":1}',
  styles: '{}',
  hooks: '[]',
  machine: '{}',
  routes: '{}',
  theme: '{}',
};

test('element 0 of the list is the document, its six texts parsed, the rest as it is', async () => {
  answer([{ ...texts, versionApp: '3.4.0', more: '{}' }]);
  expect(await getData()).toEqual({
    content: { a: 1 },
    styles: {},
    hooks: [],
    machine: {},
    routes: {},
    theme: {},
    versionApp: '3.4.0',
    more: '{}',
  });
  answer({ message: 'nothing newer' });
  expect(await getData()).toEqual({ message: 'nothing newer' });
});

test('a configured version, or a caller who insists, asks for that version', async () => {
  answer({});
  const lastUrl = async (force?: boolean) => {
    await getData(force);
    return jest.mocked(httpRequest).mock.lastCall![0];
  };
  expect(await lastUrl()).toBe('https://master.example/app/v1/framework?versionApp=7.1.0');
  cmsFlag.versionBlock = '7&8';
  const versioned =
    'https://master.example/app/v1/framework-all-version?where=versionBlock=%227%268%22';
  expect(await lastUrl()).toBe(versioned);
  expect(await lastUrl(true)).toBe(versioned);
});

test.each([
  ['an empty list', [], true],
  ['a missing text', [{ ...texts, theme: undefined }], true],
  ['a text that is no JSON', [{ ...texts, theme: 'blue' }], true],
  ['an error status', { message: 'try later' }, false],
])('%s is a failure', async (_, body, ok) => {
  answer(body, ok);
  await expect(getData()).rejects.toThrow();
});
