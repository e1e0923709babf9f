import { openTestStore } from '../testing/openTestStore';

const rice = '9001';
const { send } = openTestStore();
const base = '/v1/api/auctionservice';

test.each([
  ['a category', { category: { id: '/supermercado/despensa' } }, [rice]],
  ['another category', { category: { id: '/moda' } }, []],
  ['words', { searchQuery: 'arroz' }, [rice]],
  ['a collection', { searchQuery: '13361' }, [rice]],
  ['no place', {}, []],
  ['a place without a name', { category: {} }, []],
])('auctions the first places of %s', async (_, place, winners) => {
  const auctions = [{ type: 'listings', slots: 4, ...place }];
  const { body } = await send('POST', `${base}/auctions`, { auctions });
  expect(body.results[0].winners.map(({ id }: { id: string }) => id)).toEqual(winners);
});

test('keeps whole events for those who want to read them', async () => {
  const event = {
    id: 'a-1',
    occurredAt: '2026-03-01T10:00:00-05:00',
    placement: { path: '/arroz' },
    resolvedBidId: `bid-${rice}`,
  };
  await send('POST', `${base}/events`, { clicks: [event] });
  const { status } = await send('POST', `${base}/events`, {
    impressions: [{ ...event, resolvedBidId: undefined }],
  });
  expect(status).toBe(400);
  expect((await send('GET', '/_store/ads')).body).toEqual([{ type: 'click', ...event }]);
});
