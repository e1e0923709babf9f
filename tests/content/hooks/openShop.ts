import { createStoreServer } from '../../../store-server/createStoreServer';
import { exchange } from '../../exchange';

jest.mock('../../../store-server/catalog/buildCatalog', () => ({
  buildCatalog: () =>
    structuredClone(jest.requireActual('../../../store-server/testing/smallCatalog').smallCatalog),
}));

export const ana = {
  email: 'ana@example.co',
  password: 'Mango-42',
  firstName: 'Ana',
  addresses: [{ city: 'Cali', state: 'Valle Del Cauca', street: 'Calle 8 # 9-10' }],
};

/** The store, for as long as a test file runs. Each test finds it fresh, with Ana as its only customer. */
export function openShop() {
  let server: Awaited<ReturnType<typeof createStoreServer>>;

  const shop = {
    url: '',
    async control(method: string, path: string, body?: object) {
      const answer = await exchange(`${shop.url}/_store/${path}`, {
        method,
        headers: { 'Content-Type': 'application/json' },
        body: body && JSON.stringify(body),
      });
      if (!answer.ok) throw new Error(`${method} /_store/${path}: ${answer.status}`);
      return JSON.parse(await answer.text());
    },
    /** The newest code that was sent by e-mail. */
    async readCode(): Promise<string> {
      return (await shop.control('GET', 'mails')).at(-1).code;
    },
    /** From now on the store closes the connection to requests that match. */
    lose: (match: string) => shop.control('POST', 'faults', { match, kind: 'drop' }),
  };

  beforeAll(async () => {
    for (const method of ['log', 'warn', 'error'] as const)
      jest.spyOn(console, method).mockImplementation();
    server = await createStoreServer({ port: 0 });
    shop.url = server.url.replace('localhost', '127.0.0.1');
  });
  beforeEach(async () => {
    await shop.control('POST', 'reset');
    await shop.control('POST', 'customers', ana);
  });
  afterAll(() => server.close());
  return shop;
}

export type Shop = ReturnType<typeof openShop>;
