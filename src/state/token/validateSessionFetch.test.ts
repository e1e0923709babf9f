import { cookieJar } from '@/device/cookies';
import { httpRequest, type HttpAnswer } from '@/device/http';
import { commerceConfig } from '@/framework/config/commerceConfig';
import { createSessionFetch } from '@/state/session/createSessionFetch';

import { validateSessionFetch } from './validateSessionFetch';

jest.mock('@/device/http', () => ({ httpRequest: jest.fn() }));
jest.mock('@/state/session/createSessionFetch', () => ({ createSessionFetch: jest.fn() }));

const { domain } = commerceConfig.variables;
const input = { email: 'ana@example.co', sc: 1 };

const serve = (session: unknown, status = 200) =>
  jest
    .mocked(httpRequest)
    .mockResolvedValueOnce({ ok: status < 300, status, json: async () => session } as HttpAnswer);
const flagged = (value: unknown) => ({ namespaces: { profile: { isAuthenticated: { value } } } });

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation();
});

test.each<[unknown, boolean]>([
  [flagged(true), false],
  [flagged('1'), false],
  [{ namespaces: { ...flagged('False').namespaces, authentication: {} } }, false],
  [flagged('true'), true],
  [flagged(false), true],
  [{}, true],
])('the session %j needs another: %s', async (session, isCreated) => {
  serve(session);
  expect(await validateSessionFetch(input)).toBe(session);
  expect(jest.mocked(createSessionFetch).mock.calls).toEqual(isCreated ? [[input, undefined]] : []);
});

test('all cookies of the account go along', async () => {
  await cookieJar.set(domain, { name: 'a', value: '1' });
  await cookieJar.set(domain, { name: 'b', value: 'x=y' });
  serve({});
  await validateSessionFetch(input);
  expect(httpRequest).toHaveBeenCalledWith(
    `${domain}/api/sessions?items=*`,
    expect.objectContaining({ headers: { Accept: 'application/json', Cookie: 'a=1; b=x=y' } }),
  );
});

test('a failure is a value, and creates nothing', async () => {
  serve({}, 500);
  expect(await validateSessionFetch(input)).toEqual({
    errors: new Error('HTTP error! status: 500'),
  });
  jest.mocked(httpRequest).mockRejectedValueOnce(new Error('offline'));
  expect(await validateSessionFetch(input)).toEqual({ errors: new Error('offline') });
  expect(createSessionFetch).not.toHaveBeenCalled();
});
