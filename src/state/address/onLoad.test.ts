import { cookieJar } from '@/device/cookies';
import type { ToastOptions } from '@/framework/toasts/types';

import { onLoad } from './onLoad';

jest.mock('@/device/cookies', () => ({ cookieJar: { get: jest.fn() } }));

const tokenOf = (region: string | null) =>
  btoa(JSON.stringify({ channel: '1', regionId: region && btoa(region) }));
const fillJar = (token?: string) =>
  jest
    .mocked(cookieJar.get)
    .mockResolvedValue(token ? { vtex_segment: { name: 'vtex_segment', value: token } } : {});

const setBanner = jest.fn();
const showToast = jest.fn<void, [ToastOptions]>();
const send = jest.fn();
const setFlag = jest.fn();
const load = (token?: string) => onLoad(setBanner, showToast, { send }, setFlag, token);

beforeEach(() => jest.resetAllMocks());

test.each([
  ['SW#a1sfs; b2sfs ', 'ElectroHogar', 10_000],
  ['SW#a1sfs;c3', 'Todos', 5000],
  ['', 'Todos', 5000],
  [null, 'Todos', 5000],
])('the region %j shows "%s"', async (region, value, visibilityTime) => {
  fillJar(tokenOf(region));
  await load();
  expect(setBanner).toHaveBeenLastCalledWith({ show: true, value });
  expect(showToast).toHaveBeenCalledWith(
    expect.objectContaining({ type: 'hiden', visibilityTime }),
  );
  const whitelabel = { name: region ?? '', value };
  expect(send).toHaveBeenCalledWith('geoManager', 'WHITELABEL', { whitelabel });

  expect(setFlag).not.toHaveBeenCalled();
  showToast.mock.lastCall![0].onHide!();
  expect(setBanner).toHaveBeenLastCalledWith({ show: false, value: '' });
  expect(setFlag).toHaveBeenCalledWith(false);
});

test('a given token is newer than the cookie', async () => {
  fillJar(tokenOf('SW#c3'));
  await load(tokenOf('SW#a1sfs'));
  expect(setBanner).toHaveBeenCalledWith({ show: true, value: 'ElectroHogar' });
});

test('without a readable segment nothing is shown', async () => {
  for (const token of [undefined, '%%']) {
    fillJar(token);
    await expect(load()).rejects.toThrow();
  }
  expect(setBanner).not.toHaveBeenCalled();
  expect(send).not.toHaveBeenCalled();
});
