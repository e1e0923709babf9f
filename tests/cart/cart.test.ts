import { asyncProperty, check } from 'fast-check';

import { home } from '@/state/address/testing/addresses';

import { createStoreServer, type StoreServer } from '../../store-server/createStoreServer';
import { exchange } from '../exchange';
import { calendar } from './calendar';
import { failedBefore } from './failedBefore';
import { gifts, goods, plenty, warranty } from './goods';
import { Phone } from './Phone';
import { expectOnePlace, goShopping, steps, type Shop, type Step } from './shopping';

const runs = Number(process.env.RUNS || 100);
/** New trips only for who looks for faults: a change must not fail by one that it hasn't brought. */
const isLooking = process.env.npm_lifecycle_event === 'test:cart';
const seed = Number(process.env.SEED || (isLooking ? Date.now() % 2 ** 31 : 1));

const neighbour = {
  email: 'ana@example.co',
  addresses: [{ addressName: 'Casa', street: 'Calle 5 # 10-20', city: 'Cali', state: 'Valle' }],
};

let server: StoreServer;
let url: string;
beforeAll(async () => {
  for (const method of ['log', 'warn', 'error'] as const)
    jest.spyOn(console, method).mockImplementation();
  server = await createStoreServer({ port: 0 });
  // An address instead of a name, which would be looked up for each request.
  url = server.url.replace('localhost', '127.0.0.1');
  await control('POST', 'customers', neighbour);
  await control('PUT', 'gifts', gifts);
});
afterAll(() => server.close());

async function control(method: string, path: string, body?: object): Promise<any> {
  const answer = await exchange(`${url}/_store/${path}`, {
    method,
    headers: { 'Content-Type': 'application/json' },
    body: body && JSON.stringify(body),
  });
  if (!answer.ok) throw new Error(`${method} /_store/${path}: ${answer.status}`);
  return JSON.parse((await answer.text()) || 'null');
}

const shop: Shop = {
  setFault: (kind, match, times) => control('POST', 'faults', { kind, match, times }),
  endFaults: () => control('DELETE', 'faults'),
  setStock: (sku, stock) => control('PUT', `stock/${sku}`, { stock }),
  async add(orderFormId, line) {
    const query = `mutation($orderFormId: ID, $items: [ItemInput]) {
      addToCart(orderFormId: $orderFormId, items: $items) { id }
    }`;
    const variables = { orderFormId, items: [{ ...line, quantity: 1 }] };
    await exchange(`${url}/_v/private/graphql/v1`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ query, variables }),
    }).catch(() => {});
  },
  forget: (orderFormId) => control('DELETE', `carts/${orderFormId}`),
  async sell(orderFormId) {
    const order = control('POST', 'orders', { orderFormId, email: neighbour.email });
    return order.then(
      ({ orderId }) => orderId.split('-')[0],
      () => undefined,
    );
  },
  // Reads the cart by its cookie, because the tests' faults hit the request by which the phone reads it.
  async read(orderFormId) {
    const headers = { Cookie: `checkout.vtex.com=__ofid=${orderFormId}` };
    const answer = await exchange(`${url}/api/checkout/pub/orderForm`, { method: 'POST', headers });
    return JSON.parse(await answer.text());
  },
  async channelOf(session) {
    const headers = { Cookie: `vtex_session=${session}` };
    const answer = await exchange(`${url}/api/sessions`, { method: 'GET', headers });
    return Number(JSON.parse(await answer.text()).namespaces.store.channel.value);
  },
};

async function play(steps: Step[]) {
  calendar.daysAhead = 0;
  await shop.endFaults();
  for (const { id } of [...Object.values(goods), warranty]) await shop.setStock(id, plenty);
  const phone = await Phone.buy(url, 10);
  try {
    await goShopping(phone, shop, steps);
  } catch (error) {
    const { message } = error as Error;
    throw new Error([message, JSON.stringify(steps), ...phone.journal].join('\n'));
  }
}

/** Leaves out all steps without which the test still fails. */
async function shorten(steps: Step[]): Promise<Step[]> {
  for (let index = steps.length - 1; index >= 0; index--) {
    const fewer = steps.filter((_, other) => other !== index);
    const isEnough = await play(fewer).then(
      () => false,
      () => true,
    );
    if (isEnough) steps = fewer;
  }
  return steps;
}

describe('the session sells for the address that the phone has', () => {
  const leticia = { ...home, city: 'Leticia', state: 'Amazonas' };

  /** A phone whose orders go to Bogotá. */
  async function buyPhone(): Promise<Phone> {
    const phone = await Phone.buy(url, 10);
    await phone.finish(phone.app.makeDeliveryAddress(home));
    return phone;
  }

  test('in the next run of the app, if it could not be told of it', async () => {
    const phone = await buyPhone();
    await shop.setFault('drop', 'api/sessions', 2);
    await phone.finish(phone.app.makeDeliveryAddress(leticia));
    await phone.restart();
    await phone.pass(2000);
    expect(await expectOnePlace(phone)).toBe('Leticia');
  });

  test('as soon as it comes back with a cart', async () => {
    const phone = await buyPhone();
    const { app, cart } = phone;
    const email = 'ana@example.co';
    await phone.finish(app.makeDeliveryAddress(leticia));
    await phone.finish(cart.getState().keepCart(email));
    await phone.signOut();
    app.stateMachines.send('authentication', 'LOGIN', { user: { email } });
    app.stateMachines.send('authentication', 'LOGIN_SUCCESS');
    await phone.finish(cart.getState().moveToAccount(email));
    await phone.pass(2000);
    expect(await expectOnePlace(phone)).toBe('Leticia');
  });

  test('whenever the app is closed while that changes', async () => {
    for (let writes = 1; writes <= 15; writes++) {
      const phone = await buyPhone();
      await phone.closeAfter(writes, () => phone.app.makeDeliveryAddress(leticia));
      await phone.pass(2000);
      await expectOnePlace(phone);
    }
  });
});

test('an address has changed, though the cart took it only after the limit', async () => {
  const phone = await Phone.buy(url, 10);
  phone.network.travel = { there: 3000, back: 3000 };
  const delivery = await phone.finish(phone.app.makeDeliveryAddress(home));
  expect(delivery).toMatchObject({ outcome: 'changed' });
});

test.each(failedBefore)('%s', (_, steps) => play(steps));

test('when the app is closed in the middle of a change of stores, the customer is in one of them', async () => {
  for (let writes = 1; writes <= 20; writes++) {
    await play([
      ['add', 'rice', 2],
      ['wait', 9000],
      ['add', 'beans', 1],
      ['switch store', writes],
    ]);
  }
});

test(
  `whatever the network does, device and platform end up with what the customer last wished: SEED=${seed}`,
  async () => {
    const found = await check(asyncProperty(steps, play), {
      numRuns: runs,
      seed,
      endOnFailure: true,
    });
    if (!found.failed) return;
    await play(await shorten(found.counterexample![0]));
    // Alone it goes well: what went wrong has to do with the trips before it.
    throw found.errorInstance;
  },
  60_000 + 1000 * runs,
);
