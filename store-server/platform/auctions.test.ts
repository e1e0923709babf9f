import { openTestStore } from '../testing/openTestStore';

const rice = '9001';
const { send } = openTestStore();
const key = { Authorization: 'Bearer any' };
const post = (path: string, body: object, headers: object = key) =>
  send('POST', `/v1/api/auctionservice/${path}`, body, '', headers);

test.each([
  ['a category', { category: { id: '/supermercado/despensa' } }, [rice]],
  ['another category', { category: { id: '/moda' } }, []],
  ['words', { searchQuery: 'arroz' }, [rice]],
  ['a collection', { searchQuery: '13361' }, [rice]],
  ['no place', {}, []],
  ['a place without a name', { category: {} }, []],
])('auctions the first places of %s', async (_, place, winners) => {
  const auctions = [{ type: 'listings', slots: 4, ...place }];
  const { body } = await post('auctions', { auctions });
  expect(body.results[0].winners.map(({ id }: { id: string }) => id)).toEqual(winners);
});

test('keeps whole events for those who want to read them', async () => {
  const event = {
    id: 'a-1',
    occurredAt: '2026-03-01T10:00:00-05:00',
    placement: { path: '/arroz' },
    resolvedBidId: `bid-${rice}`,
  };
  const { id, occurredAt } = event;
  const purchase = { id, occurredAt, items: [{ productId: '1', unitPrice: 2400, quantity: 2 }] };
  await post('events', { clicks: [event] });
  await post('events', { purchases: [purchase] });
  for (const half of [
    { impressions: [{ ...event, resolvedBidId: undefined }] },
    { purchases: [{ ...purchase, items: [] }] },
  ]) {
    expect((await post('events', half)).status).toBe(400);
  }
  expect((await send('GET', '/_store/ads')).body).toEqual([
    { type: 'click', ...event },
    { type: 'purchase', ...purchase },
  ]);
});

test.each(['auctions', 'events'])('asks for a key to its %s', async (path) => {
  expect((await post(path, {}, {})).status).toBe(401);
  expect((await post(path, {})).status).toBe(400);
});
