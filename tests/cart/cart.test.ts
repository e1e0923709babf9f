import { assert, asyncProperty } from 'fast-check';

import { storage } from '@/device/storage';
import { commerceConfig } from '@/framework/config/commerceConfig';

import { createStoreServer, type StoreServer } from '../../store-server/createStoreServer';
import { exchange } from './exchange';
import { Phone } from './Phone';
import { failedBefore } from './failedBefore';
import { goods, goShopping, steps, type Shop, type Step } from './shopping';

jest.mock('react-native-toast-message', () => ({ __esModule: true, default: { show: jest.fn() } }));

const runs = Number(process.env.RUNS || 100);
const seed = process.env.SEED ? Number(process.env.SEED) : undefined;

let server: StoreServer;
beforeAll(async () => {
  for (const method of ['log', 'warn', 'error'] as const)
    jest.spyOn(console, method).mockImplementation();
  server = await createStoreServer({ port: 0 });
  commerceConfig.variables.domain = server.url;
});
afterAll(() => server.close());

async function control(method: string, path: string, body?: object): Promise<void> {
  const answer = await exchange(`${server.url}/_store/${path}`, {
    method,
    headers: { 'Content-Type': 'application/json' },
    body: body && JSON.stringify(body),
  });
  if (!answer.ok) throw new Error(`${method} /_store/${path}: ${answer.status}`);
}

const shop: Shop = {
  setFault: (kind, match, times) => control('POST', 'faults', { kind, match, times }),
  endFaults: () => control('DELETE', 'faults'),
  setStock: (sku, stock) => control('PUT', `stock/${sku}`, { stock }),
  async linesOf(orderFormId) {
    const answer = await exchange(`${server.url}/api/checkout/pub/orderForm/${orderFormId}`);
    return JSON.parse(await answer.text()).items;
  },
};

async function play(steps: Step[]) {
  await shop.endFaults();
  for (const { id } of Object.values(goods)) await shop.setStock(id, 50);
  for (const key of [
    'cart-storage',
    'cart-queue-storage',
    'geoManager-xstate',
    'settingsStore-xstate',
  ])
    await storage.removeItem(key);
  const phone = new Phone(20);
  await phone.openCart(1);
  await goShopping(phone, shop, steps);
}

test.each(failedBefore)('%s', (_, steps) => play(steps));

test('whatever the network does, device and platform end up with what the customer last wished', async () => {
  await assert(asyncProperty(steps, play), { numRuns: runs, seed });
}, 600_000);
