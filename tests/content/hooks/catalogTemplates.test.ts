/*
 * Describes the hooks for search, products, recommendations and auctions as a table for
 * testTemplates, with the input, the expected requests and the fields expected back. Shared
 * constants tie the rows together, so a product or bid means the same in each of them. The tests
 * after the table cover what needs several runs or a look at the headers: lost answers, cookies
 * and the key of the auction.
 */
import { openApp } from './openApp';
import { openShop } from './openShop';
import { type Expected, graphql, testTemplates } from './testTemplates';

/** Expects at least these fields: the whole input of a hook is sent along with them. */
const holding = (record: object) => expect.objectContaining(record);

const shop = openShop();
/** The product as the express store sells it. */
const rice = { id: '9001', productId: '1', name: 'Arroz blanco 500 g', price: { value: 2900 } };
/**
 * These are the ids of items, which differ from product ids: rice is item 9001 of product 1.
 * useProductsByIdentifier is given the former and useProductPersonalizeById the latter, so mixing
 * them up fails.
 */
const [riceSku, coffeeSku, televisionSku] = ['9001', '9002', '9003'];

const recommendations = 'POST /v1/api/personalizeservice/graph-model-recommendations';
const auctions = 'POST /v1/api/auctionservice/auctions';
const events = 'POST /v1/api/auctionservice/events';
/**
 * The bid id is built from the rice item and becomes "bid-9001", the same that the winner in
 * useCategoryOrSearchAuction is expected to have.
 */
const event = {
  id: 'm1x-abcde',
  occurredAt: '2026-03-01T10:00:00-05:00',
  placement: { path: '/arroz', position: 1, page: 1, pageSize: 15, categoryId: '' },
  resolvedBidId: `bid-${riceSku}`,
};
/**
 * Unlike the event above, a purchase names no bid and no placement, only the items with price and
 * quantity.
 */
const purchase = {
  id: 'm1x-abcde',
  occurredAt: '2026-03-01T10:00:00-05:00',
  items: [{ productId: '1', unitPrice: 3810, quantity: 2, vendorId: '1' }],
};
/**
 * Spread into both the input and the expected request, so these fields must reach the service
 * under the same names and with the same values.
 */
const pantry = {
  category_l1: 'Supermercado',
  category_l2: 'Despensa',
  category_l3: 'Not Available',
  filter_level: 'L2',
};
/**
 * Callers pass only itemId; recommendationType is missing from the inputs, so the hook has to add
 * it.
 */
const beside = { itemId: riceSku, recommendationType: 'alsoViewed' };

/**
 * One expectation for two hooks, which must send the same query and differ only in the cookies, as
 * a later test shows.
 */
const finds: Expected = {
  // The caller's term must arrive as fullText. Other fields may come along, which holding allows.
  input: async () => ({ input: { term: 'arroz', from: 0, to: 8, salesChannel: '5' } }),
  does: [[graphql, 'productSearch', holding({ fullText: 'arroz', from: 0, to: 8 })]],
  answers: { products: [{ recordsFiltered: 1, products: [rice] }] },
};

// Steps in does stand in the order in which they happen. For useTopSearches the machine's events
// are listed among the requests: it opens the search, the query runs, and then the suggestions are
// set. Empty objects in an answer hold the places of entries whose fields don't matter.
testTemplates(shop, {
  useCategorySearch: {
    does: [[graphql, 'getCategories', {}]],
    answers: { categories: [{ name: 'SUPERMERCADO', children: [{ name: 'Despensa' }] }, {}, {}] },
  },
  useTopSearches: {
    does: [
      ['topSearches OPEN_SEARCH'],
      [graphql, 'topSearches', {}],
      [
        'topSearches SET_SUGGESTIONS',
        { suggestions: [{ term: 'arroz' }, { term: 'café' }, { term: 'camiseta' }] },
      ],
    ],
  },
  useSearch: {
    // Department, category, collection and region each turn into a facet, in this order:
    // "supermercado" becomes category-1 and "13361" becomes productClusterIds. The sales channel
    // stays a variable of its own. The term has an accent, an ampersand and a percent sign to show
    // that it arrives unescaped.
    input: async () => ({
      input: {
        department: 'supermercado',
        category: 'Despensa',
        collection: '13361',
        term: 'arróz & 500 %',
        from: 0,
        to: 8,
        salesChannel: '5',
        regionId: 'v2.1',
      },
    }),
    does: [
      [
        graphql,
        'productSearch',
        holding({
          selectedFacets: [
            { key: 'category-1', value: 'supermercado' },
            { key: 'category-2', value: 'Despensa' },
            { key: 'productClusterIds', value: '13361' },
            { key: 'region-id', value: 'v2.1' },
          ],
          fullText: 'arróz & 500 %',
          from: 0,
          to: 8,
          salesChannel: '5',
        }),
      ],
    ],
    answers: { products: [{ recordsFiltered: 1, products: [rice] }] },
  },
  useSearchProduct: finds,
  useSearchWithoutCookies: finds,
  useProductSuggestions: {
    input: async () => ({ fullText: 'arr' }),
    does: [[graphql, 'productSuggestions', { fullText: 'arr' }]],
    answers: { suggestions: [{ products: [{ name: rice.name }] }] },
  },
  useProductsByIdentifier: {
    input: async () => ({ input: { values: [riceSku] } }),
    does: [[graphql, 'getProductsByIdentifier', holding({ values: [riceSku] })]],
    answers: { productsByIdentifier: [{ productId: rice.productId }] },
  },
  useProductPersonalizeById: {
    input: async () => ({ input: { values: [rice.productId] } }),
    does: [[graphql, 'getProductsByIdentifieID', holding({ values: [rice.productId] })]],
    answers: { productsByIdentifier: [{ items: [{ itemId: riceSku }] }] },
  },
  useProductsByIdentifierSC: {
    // Two items are asked for, but the expected answer for this sales channel has the coffee
    // alone, so callers can't pair answers with ids by position.
    input: async () => ({ input: { values: [televisionSku, coffeeSku], sc: '5' } }),
    does: [
      [
        graphql,
        'getProductsByIdentifierSC',
        holding({ values: [televisionSku, coffeeSku], sc: '5' }),
      ],
    ],
    answers: { productsByIdentifier: [{ items: [{ itemId: coffeeSku }] }] },
  },

  useGetUserID: {
    // The id is part of the URL, so its "@" has to be escaped as "%40", while the answer has it
    // plain.
    input: async () => ({ env: { id: 'ana@example.co' } }),
    does: [['GET /v1/api/personalizeservice/users?id=ana%40example.co']],
    answers: { userId: 'ana@example.co' },
  },
  useGetMostPopular: {
    input: async () => ({ userId: '', postalCode: '91001', ...pantry }),
    does: [[recommendations, holding({ request: { userId: '', postalCode: '91001', ...pantry } })]],
    answers: { recommendations: { productList: ['2', '1'] } },
  },
  useAlsoViewedRecommender: {
    // The text is written for the customer, so only the first name from userName is looked for in
    // it.
    input: async () => ({ userId: '7', userName: 'Ana Ruiz', ...pantry }),
    does: [
      [recommendations, holding({ request: { userId: '7', userName: 'Ana Ruiz', ...pantry } })],
    ],
    answers: {
      recommendations: { productList: ['2', '1'] },
      copyGenAI: expect.stringContaining('Ana'),
    },
  },

  useAlsoViewedUpsell: {
    input: async () => ({ userId: '7', itemId: riceSku, ...pantry }),
    does: [[recommendations, holding({ request: { userId: '7', ...beside, ...pantry } })]],
    answers: { recommendations: { productList: ['2'] }, copyGenAI: 'Otros también vieron' },
  },
  useCrossellingProducts: {
    // crossSelling stands after the spread of beside and so replaces its alsoViewed; the other
    // fields stay the same as for the upsell.
    input: async () => ({ userId: '7', itemId: riceSku, ...pantry }),
    does: [
      [
        recommendations,
        holding({
          request: { userId: '7', ...beside, recommendationType: 'crossSelling', ...pantry },
        }),
      ],
    ],
    answers: { recommendations: { productList: ['2'] } },
  },

  useCategoryOrSearchAuction: {
    input: async () => ({ auctions: [{ type: 'listings', slots: 4, searchQuery: 'arroz' }] }),
    does: [[auctions, { auctions: [{ type: 'listings', slots: 4, searchQuery: 'arroz' }] }]],
    answers: { results: [{ winners: [{ id: riceSku, resolvedBidId: event.resolvedBidId }] }] },
  },
  useSendAuctionEventsImpressions: {
    // The three hooks for events post to one path, and only the key around the list tells
    // impressions, clicks and purchases apart.
    input: async () => ({ impressions: [event] }),
    does: [[events, { impressions: [event] }]],
  },
  useSendAuctionEventsClicks: {
    input: async () => ({ clicks: [event] }),
    does: [[events, { clicks: [event] }]],
  },
  useSendAuctionEventsPurchases: {
    input: async () => ({ purchases: [purchase] }),
    does: [[events, { purchases: [purchase] }]],
  },
});

test('a failed search for top terms leaves those that are known', async () => {
  const app = await openApp(shop.url);
  // The first run has to succeed, so that there are suggestions which the failing second run could
  // wipe out.
  await app.run('useTopSearches');
  await shop.lose('topSearches');
  await app.run('useTopSearches');
  // The machine keeps plain strings, although its event carries objects with a term.
  expect(app.state('topSearches').context.suggestions).toEqual(['arroz', 'café', 'camiseta']);
});

test('a lost search is no empty list', async () => {
  const app = await openApp(shop.url);
  const search = () => app.run('useSearch', { input: { term: 'zapote', from: 0, to: 8 } });
  // A term without matches is still an answer, with zero records and an empty list.
  expect((await search())?.useSearch).toEqual({ products: [{ recordsFiltered: 0, products: [] }] });
  await shop.lose('productSearch');
  // A lost search leaves no result under the hook's name, so a screen can tell it from an empty
  // one.
  expect((await search())?.useSearch).toBeUndefined();
});

test('a search without the session tells nothing of it', async () => {
  const app = await openApp(shop.url);
  // The session comes first, since a missing cookie would prove nothing if there were no session
  // to tell of.
  await app.run('useCreateSession', { public: {} });
  const cookiesOf = async (hook: string) => {
    await app.run(hook, { input: { term: 'arroz' } });
    // Only the headers of the latest request are read, so this must follow directly after the run.
    return app.headers.at(-1)?.Cookie;
  };
  expect(await cookiesOf('useSearch')).toContain('vtex_segment=');
  expect(await cookiesOf('useSearchWithoutCookies')).toBe('');
});

test('the auction gets its key, and nothing of the customer', async () => {
  const app = await openApp(shop.url);
  await app.run('useSendAuctionEventsClicks', { clicks: [event] });
  expect(app.headers.at(-1)).toMatchObject({ Authorization: 'Bearer auction-key' });
  // toMatchObject passes over additional headers, so the absence of the cookie needs its own
  // check.
  expect(app.headers.at(-1)).not.toHaveProperty('Cookie');
});
