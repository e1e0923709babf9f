import { storage } from '@/device/storage';
import { reportError } from '@/framework/telemetry/reportError';

import { checkOrderFormId } from './checkOrderFormId';
import { useCartStore } from './useCartStore';

jest.mock('@/framework/telemetry/reportError', () => ({ reportError: jest.fn() }));

interface Ids {
  cookie?: string;
  store?: string;
  machine?: string | null;
  /** The stored record. */
  local?: string;
}

async function check({ cookie, store, machine, local }: Ids) {
  jest.mocked(reportError).mockClear();
  useCartStore.setState({ orderFormId: store });
  await storage.removeItem('cart-storage');
  if (local) await storage.setItem('cart-storage', local);
  const name = 'checkout.vtex.com';
  await checkOrderFormId(
    { getData: () => ({ value: 'default', context: { idCart: machine } as never }) },
    cookie ? { [name]: { name, value: cookie } } : {},
    { email: 'ana@example.co', id: '7' },
  );
  return jest.mocked(reportError).mock.lastCall?.[0].attributes;
}

const same = {
  cookie: '__ofid=c1',
  store: 'c1',
  machine: '__ofid=c1',
  local: '{"state":{"orderFormId":"c1"}}',
};

test('carts that agree are no news, nor is none anywhere', async () => {
  expect(await check(same)).toBeUndefined();
  expect(await check({})).toBeUndefined();
  expect(await check({ machine: null, local: '{"state":' })).toBeUndefined();
});

test('a cart that differs anywhere is reported with all four, and whose it is', async () => {
  expect(await check({ ...same, machine: '__ofid=c2' })).toMatchObject({
    email: 'ana@example.co',
    user_id: '7',
    cookie_ofid: 'c1',
    store_ofid: 'c1',
    machine_ofid: 'c2',
    local_ofid: 'c1',
  });
  expect(await check({ ...same, cookie: undefined })).toMatchObject({ cookie_ofid: '' });
  expect(await check({ ...same, store: 'c2' })).toMatchObject({ store_ofid: 'c2' });
  expect(await check({ ...same, local: 'damaged' })).toMatchObject({ local_ofid: '' });
});
