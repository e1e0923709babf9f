import { createStoreServer, type StoreServer } from '../createStoreServer';

jest.mock('../catalog/buildCatalog', () => ({
  buildCatalog: () => jest.requireActual('../testing/smallCatalog').smallCatalog,
}));

let server: StoreServer;
beforeAll(async () => {
  server = await createStoreServer({ port: 0 });
});
afterAll(() => server.close());

async function update(values: Record<string, string>, cookie = '') {
  const entries = Object.entries({ country: 'COL', ...values });
  const answer = await fetch(`${server.url}/api/sessions`, {
    method: 'PATCH',
    headers: { 'Content-Type': 'application/json', Cookie: cookie },
    body: JSON.stringify({
      public: Object.fromEntries(entries.map(([name, value]) => [name, { value }])),
    }),
  });
  const { sessionToken, segmentToken } = await answer.json();
  const { channel, regionId } = JSON.parse(atob(segmentToken));
  return { sessionToken, channel, sellers: atob(regionId).split(';') };
}

test.each([
  ['no address', {}, '1', false],
  ['a town with a store nearby', { postalCode: '11001' }, '1', false],
  ['a town that gets appliances alone', { postalCode: '91001' }, '1', true],
  ['the express store', { postalCode: '11001', sc: '5' }, '5', false],
])('the segment of %s', async (_, values, channel, onlyAppliances) => {
  const session = await update(values);
  expect(session.channel).toBe(channel);
  expect(session.sellers.every((seller) => seller.endsWith('sfs'))).toBe(onlyAppliances);
});

test('a session remembers what it was told', async () => {
  const { sessionToken } = await update({ sc: '5' });
  const later = await update({ postalCode: '91001' }, `vtex_session=${sessionToken}`);
  expect(later).toMatchObject({ sessionToken, channel: '5' });
});
