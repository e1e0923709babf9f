import { httpRequest } from '@/device/http';
import type { CompiledHooks, HookInput } from '@/framework/documents';

import { findSponsored, putFirst, reportClick, reportImpressions } from './auction';
import type { CatalogProduct, NormalizedProduct } from './types';

const place = { searchQuery: 'arroz' };
const bids = [
  { id: '1', resolvedBidId: 'bid 1', rank: 1 },
  { id: '2', resolvedBidId: 'bid 2', rank: 2 },
];
const winners = bids.map(({ id, resolvedBidId }) => ({ id, resolvedBidId }));

const inCatalogue = (itemId: string, AvailableQuantity: number): CatalogProduct => ({
  productId: `p${itemId}`,
  items: [
    {
      itemId,
      sellers: [
        {
          sellerId: '1',
          sellerName: 'Norvanta',
          commertialOffer: { Price: 10, ListPrice: 10, AvailableQuantity },
        },
      ],
    },
  ],
});

const auctionHooks = (answers: Record<string, unknown>) => {
  const asked: [string, HookInput | undefined][] = [];
  const hooks: CompiledHooks = Object.fromEntries(
    Object.entries(answers).map(([name, answer]) => [
      name,
      async (input) => {
        asked.push([name, input]);
        return { [name]: await answer };
      },
    ]),
  );
  return { hooks, asked };
};

test('the winners in stock stand on top of the list, and none of them twice', async () => {
  const { hooks, asked } = auctionHooks({
    useCategoryOrSearchAuction: { results: [{ winners: bids }] },
    useProductsByIdentifier: { productsByIdentifier: [inCatalogue('1', 0), inCatalogue('2', 5)] },
  });
  const sponsored = await findSponsored(hooks, place);
  expect(asked[0]![1]).toMatchObject({ auctions: [{ type: 'listings', slots: 4, ...place }] });
  // Another product can have the number of one of these SKUs.
  expect(asked[1]![1]).toMatchObject({ input: { values: ['1', '2'], onlySkus: true } });
  expect(sponsored.winners).toEqual(winners);

  const list = ['3', '2', '1', '4'].map((id) => ({ id }) as NormalizedProduct);
  const shown = putFirst(sponsored, list).map(({ id, isSponsored }) => [id, !!isSponsored]);
  expect(shown).toEqual([
    ['2', true],
    ['3', false],
    ['4', false],
  ]);
});

test.each([
  ['no answer', { useCategoryOrSearchAuction: undefined }],
  ['no winners', { useCategoryOrSearchAuction: { results: [] } }],
  [
    'winners whom the catalogue does not tell',
    { useCategoryOrSearchAuction: { results: [{ winners: bids }] }, useProductsByIdentifier: null },
  ],
  ['an auction that takes too long', { useCategoryOrSearchAuction: new Promise(() => {}) }],
])('%s leaves the list as it is', async (_, answers) => {
  jest.useFakeTimers();
  const found = findSponsored(auctionHooks(answers).hooks, place);
  await jest.advanceTimersByTimeAsync(1000);
  expect(await found).toEqual({ winners: [], products: [] });
  jest.useRealTimers();
});

test('nobody waits for winners where even the quickest answer comes late', async () => {
  jest.useFakeTimers();
  const answer = async (ms: number, ok: boolean) => {
    globalThis.fetch = (async () => {
      await new Promise((resolve) => setTimeout(resolve, ms));
      return { ok, status: ok ? 200 : 404, headers: new Headers(), text: async () => '' };
    }) as unknown as typeof fetch;
    const request = httpRequest('https://shop.example');
    await jest.advanceTimersByTimeAsync(ms);
    await request;
  };
  const isAuctioned = async () => {
    const { hooks, asked } = auctionHooks({ useCategoryOrSearchAuction: { results: [] } });
    await findSponsored(hooks, place);
    return asked.length > 0;
  };
  expect(await isAuctioned()).toBe(true);
  await answer(700, true);
  await answer(5, false);
  expect(await isAuctioned()).toBe(false);
  await answer(400, true);
  await answer(3000, true);
  expect(await isAuctioned()).toBe(true);
  // After many slow answers the quick one from before no longer counts.
  for (let page = 1; page <= 20; page++) await answer(700, true);
  expect(await isAuctioned()).toBe(false);
  jest.useRealTimers();
});

test('each look and the tap on a winner are reported with their bids', () => {
  const { hooks, asked } = auctionHooks({
    useSendAuctionEventsImpressions: {},
    useSendAuctionEventsClicks: {},
  });
  reportImpressions(hooks, winners, '/arroz', 'ana');
  reportClick(hooks, '2', winners, place);
  reportClick(hooks, '3', winners, place);
  reportClick(hooks, '2', winners, null);

  const event = (path: string, resolvedBidId: string, opaqueUserId?: string) => ({
    id: expect.stringMatching(/^\w+-\w+$/),
    occurredAt: expect.stringMatching(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d[+-]\d\d:\d\d$/),
    placement: { path, position: 1, page: 1, pageSize: 15, categoryId: '' },
    resolvedBidId,
    opaqueUserId,
  });
  expect(asked).toEqual([
    ['useSendAuctionEventsImpressions', { impressions: [event('/arroz', 'bid 1', 'ana')], hooks }],
    ['useSendAuctionEventsImpressions', { impressions: [event('/arroz', 'bid 2', 'ana')], hooks }],
    ['useSendAuctionEventsClicks', { clicks: [event('mobile: arroz', 'bid 2')], hooks }],
  ]);
});
