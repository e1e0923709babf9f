import { cookieJar } from '@/device/cookies';
import { httpRequest, type HttpAnswer } from '@/device/http';
import { commerceConfig } from '@/framework/config/commerceConfig';
import { startMachines, stateMachines } from '@/framework/machines/stateMachines';
import { machine } from '@/state/machines/machine';
import { machineActions } from '@/state/machines/machineActions';
import { createSessionFetch } from '@/state/session/createSessionFetch';
import { sessionInTurn } from '@/state/session/sessionInTurn';

import { validateSessionFetch } from './validateSessionFetch';

jest.mock('@/device/http', () => ({ httpRequest: jest.fn() }));
jest.mock('@/state/session/createSessionFetch', () => ({ createSessionFetch: jest.fn() }));

const { domain } = commerceConfig.variables;
const ana = { email: 'ana@example.co' };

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
  expect(await validateSessionFetch(ana)).toBe(session);
  expect(jest.mocked(createSessionFetch).mock.calls).toEqual(
    isCreated ? [[{ ...ana, sc: 1 }, undefined]] : [],
  );
});

test('the other session sells for the address that the customer has chosen by then', async () => {
  startMachines({ machine, machineActions });
  const choice = sessionInTurn(async () => {
    const addAddressForm = { city: 'Cali', postalCode: '76001', geoCoordinates: '-76.5,3.4' };
    stateMachines.send('geoManager', 'UPDATE_USER_LOCATION', { addAddressForm });
  });
  serve({});
  await Promise.all([validateSessionFetch(ana), choice]);
  await sessionInTurn(async () => {});
  const place = { postalCode: '76001', geoCoordinates: '-76.5,3.4', sc: 1 };
  expect(createSessionFetch).toHaveBeenCalledWith({ ...ana, ...place }, undefined);
});

test('all cookies of the account go along', async () => {
  await cookieJar.set(domain, { name: 'a', value: '1' });
  await cookieJar.set(domain, { name: 'b', value: 'x=y' });
  serve({});
  await validateSessionFetch(ana);
  expect(httpRequest).toHaveBeenCalledWith(
    `${domain}/api/sessions?items=*`,
    expect.objectContaining({ headers: { Accept: 'application/json', Cookie: 'a=1; b=x=y' } }),
  );
});

test('a failure is a value, and creates nothing', async () => {
  serve({}, 500);
  expect(await validateSessionFetch(ana)).toEqual({
    errors: new Error('HTTP error! status: 500'),
  });
  jest.mocked(httpRequest).mockRejectedValueOnce(new Error('offline'));
  expect(await validateSessionFetch(ana)).toEqual({ errors: new Error('offline') });
  expect(createSessionFetch).not.toHaveBeenCalled();
});
