/*
 * Tests the recommender shelf from the customer's data to the names on its cards, with the service
 * hooks, the measuring and the cards replaced by mocks. A test queues answers for the recommender
 * and for the product lookup, renders, and lets time pass with look. Products are single letters,
 * so the order and choice of a whole shelf can be compared as one short string.
 */
import { act, render, screen } from '@testing-library/react-native';

import { logAttributionEvent } from '@/device/attribution';
import type { HookInput, OmniHook } from '@/framework/documents';
import { ExtensionProvider } from '@/framework/screens/ExtensionProvider';
import { product, seller, sku } from '@/state/catalog/catalogFixtures';

import { ProductPersonalizeRecommender } from './ProductPersonalizeRecommender';

/**
 * Jest lifts the mock factories above the imports and lets them name outer variables only if these
 * begin with "mock". They are read at the time of the call, so a test can change them before it
 * renders.
 */
let mockIsSignedIn = true;
let mockPlace = '-74,4';
const mockUser = { id: 'u1', firstName: 'Ana', lastName: 'Ruiz' };
jest.mock('@/framework/navigation/useAuth', () => ({ useAuth: () => mockIsSignedIn }));
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({
    StateMachine: {
      getData: () => ({
        context: { user: mockUser, addAddressForm: { geoCoordinates: mockPlace } },
      }),
    },
  }),
}));
jest.mock('@/framework/navigation/useWhileSeen', () => ({
  useWhileSeen: (value: unknown) => value,
}));
jest.mock('@/device/attribution', () => ({ logAttributionEvent: jest.fn(async () => 'ok') }));
/** Everything is in view at once. */
jest.mock('@/store/components/common/InView/measure', () => ({
  measure: async () => ({ x: 0, y: 0, width: 360, height: 100 }),
}));
/** What happens when the customer comes back after a long time. */
let mockRenew: (isAhead: () => boolean) => Promise<(() => void) | undefined>;
// Writes the names as one string and keeps the latest renew, so a test can call it as the real
// cards would.
jest.mock('./ShelfCards', () => ({
  ShelfCards({ products, renew }: { products: { name: string }[]; renew: typeof mockRenew }) {
    mockRenew = renew;
    const { Text } = jest.requireActual('react-native');
    return <Text testID="cards">{products.map(({ name }) => name).join('')}</Text>;
  },
}));
jest.useFakeTimers();

/**
 * The names matter: the component finds a hook by its key in hooks, and the answers below carry
 * the same name as their outer key.
 */
const useGetUserID = jest.fn<ReturnType<OmniHook>, [HookInput?]>();
const useAlsoViewedRecommender = jest.fn<ReturnType<OmniHook>, [HookInput?]>();
const useProductPersonalizeById = jest.fn<ReturnType<OmniHook>, [HookInput?]>();
const hooks = { useGetUserID, useAlsoViewedRecommender, useProductPersonalizeById };

/**
 * Splits the ids into letters: 'AB' recommends the products A and B, in that order.
 */
const recommend = (ids: string) => ({
  useAlsoViewedRecommender: {
    recommendations: { productList: [...ids] },
    copyGenAI: 'Ana, esto es para ti',
  },
});
/** Products with these names and ids; small letters are out of stock. */
const found = (names: string) => ({
  useProductPersonalizeById: {
    productsByIdentifier: [...names].map((name) => {
      // For 'b' the quantity is 0 and the id is 'B', so it answers a recommendation of B but is
      // sold out.
      const AvailableQuantity = name === name.toUpperCase() ? 7 : 0;
      const fields = { productId: name.toUpperCase(), productName: name };
      return product([sku(name, seller({ AvailableQuantity }))], fields);
    }),
  },
});

const shelf = (props: object = {}) => (
  <ExtensionProvider data={{ hooks }}>
    <ProductPersonalizeRecommender props={{ isActiveShowCaseCms: true, ...props }} />
  </ExtensionProvider>
);
/**
 * Moves the fake clock inside act, and lets promises settle along the way, so the state they set
 * is drawn before the next check.
 */
const look = () => act(() => jest.advanceTimersByTimeAsync(300));
/**
 * Undefined if there is no shelf, which differs from a shelf with an empty string.
 */
const cards = () => screen.queryByTestId('cards')?.props.children;

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  mockIsSignedIn = true;
  mockPlace = '-74,4';
  useGetUserID.mockResolvedValue({ useGetUserID: { userId: 'u9' } });
  // clearAllMocks forgets calls but not queued answers, so both hooks are reset lest one test's
  // leftovers reach the next. Unless a test queues more, the recommender then names no products.
  useAlsoViewedRecommender.mockReset().mockResolvedValue(recommend(''));
  useProductPersonalizeById.mockReset();
});

// A row holds two rounds of recommended ids and found names. In the first, A, B, C is the
// recommended order, whatever order the lookup answers in, and b is sold out, which leaves AC. In
// the second, F, G and H come twice but count once, so A to M make 13 and M is cut off. In the
// third, Z was found without being recommended and goes behind B and A.
test.each([
  ['the best first, without what is sold out', ['ABC', 'CAb'], ['', ''], 'AC'],
  ['twelve of two answers', ['ABCDEFGH', 'ABCDEFGH'], ['FGHIJKLM', 'FGHIJKLM'], 'ABCDEFGHIJKL'],
  ['what the service did not name last', ['BA', 'ZAB'], ['', ''], 'BAZ'],
])('shows %s', async (_, first, second, expected) => {
  for (const [ids, names] of [first, second] as [string, string][]) {
    useAlsoViewedRecommender.mockResolvedValueOnce(recommend(ids));
    useProductPersonalizeById.mockResolvedValueOnce(found(names));
  }
  render(shelf({ department: 'moda', filterLevel: 'L2' }));
  await look();
  expect(cards()).toBe(expected);
  expect(screen.getByRole('header', { name: 'Ana, esto es para ti' })).toBeVisible();
  // Shows the fallbacks as well: the department is given but no category, and the mocked shopper
  // has neither postal code, birth date nor gender.
  expect(useAlsoViewedRecommender.mock.calls[0]![0]).toEqual({
    userId: 'u9',
    category_l1: 'moda',
    category_l2: 'Not Available',
    category_l3: 'Not Available',
    filter_level: 'L2',
    geoCoordinates: '-74,4',
    postalCode: '',
    userName: 'Ana Ruiz',
    userDateOfBirth: '',
    userGender: '',
    hooks,
  });
});

test('the first answer shows while a second one is awaited, which stands behind it', async () => {
  // Takes the resolver out of the promise, so the test decides when the second answer arrives.
  let answer = (_: object) => {};
  useAlsoViewedRecommender
    .mockResolvedValueOnce(recommend('AB'))
    .mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  useProductPersonalizeById.mockResolvedValueOnce(found('AB')).mockResolvedValueOnce(found('CB'));
  render(shelf());
  await look();
  expect(cards()).toBe('AB');
  // B is on the shelf already, so of C and B only C is added, behind the first two.
  await act(async () => answer(recommend('CB')));
  expect(cards()).toBe('ABC');
});

test('a new address brings other products, and a failure leaves those that are there', async () => {
  useAlsoViewedRecommender.mockResolvedValueOnce(recommend('AB'));
  useProductPersonalizeById.mockResolvedValueOnce(found('AB'));
  render(shelf());
  await look();

  // A null answer stands for the failure.
  useAlsoViewedRecommender.mockResolvedValueOnce(null);
  mockPlace = '-75,6';
  // Changing mockPlace draws nothing by itself; the new render lets the component meet the new
  // address.
  screen.rerender(shelf({ subTitleCopy: 'Otra' }));
  await look();
  expect(cards()).toBe('AB');

  useAlsoViewedRecommender.mockResolvedValueOnce(recommend('C'));
  useProductPersonalizeById.mockResolvedValueOnce(found('C'));
  mockPlace = '-76,3';
  screen.rerender(shelf());
  await look();
  expect(cards()).toBe('C');
});

test('after a long time others are recommended, and who has moved on keeps those that are there', async () => {
  // Plays both steps of a renewal: renew prepares it and may return a function, and the shelf
  // changes only when that function is called.
  const renew = async (isAhead: boolean) => {
    const show = await mockRenew(() => isAhead);
    if (show) act(show);
    return cards();
  };
  const recommendOnce = (ids: string) => {
    useAlsoViewedRecommender.mockResolvedValueOnce(recommend(ids));
    useProductPersonalizeById.mockResolvedValueOnce(found(ids));
  };
  recommendOnce('AB');
  render(shelf());
  await look();

  useAlsoViewedRecommender.mockResolvedValueOnce(null);
  expect(await renew(false)).toBe('AB');
  recommendOnce('CD');
  expect(await renew(false)).toBe('CD');
  useProductPersonalizeById.mockResolvedValueOnce(found('DC'));
  // Who is ahead gets the same products looked up anew by their ids. They are found as D, C but
  // keep their places as C, D.
  expect(await renew(true)).toBe('CD');
  expect(useProductPersonalizeById.mock.lastCall![0]?.input).toEqual({ values: ['C', 'D'] });

  // The same products are recommended again.
  useProductPersonalizeById.mockResolvedValueOnce(found('DC'));
  expect(await renew(false)).toBe('CD');

  // The customer scrolls on while others are looked for.
  recommendOnce('EF');
  useProductPersonalizeById.mockResolvedValueOnce(found('DC'));
  // The first question is answered with false, so E and F are asked for; by the next one the
  // customer is ahead, and C and D are looked up again instead.
  const answers = [false, true];
  const show = await mockRenew(() => answers.shift() ?? true);
  act(show!);
  expect(cards()).toBe('CD');
});

test('without recommendations there is no shelf', async () => {
  render(shelf());
  await look();
  expect(screen.toJSON()).toBeNull();
});

test('asks nothing for who is not signed in', async () => {
  mockIsSignedIn = false;
  render(shelf());
  await look();
  expect(screen.toJSON()).toBeNull();
  // An absent shelf alone would not prove this, since an empty answer hides it too.
  expect(useGetUserID).not.toHaveBeenCalled();
});

test.each([
  [true, [['af_recommended_for_you_view_v3', {}]]],
  [false, []],
])('with its events switched to %s it reports %j', async (isActiveShowAnalytics, events) => {
  useAlsoViewedRecommender.mockResolvedValueOnce(recommend('A'));
  useProductPersonalizeById.mockResolvedValueOnce(found('A'));
  render(shelf({ analyticsTag: 'recommended for you', isActiveShowAnalytics }));
  await look();
  await look();
  // The list of calls is compared whole, so a view reported twice would fail as well.
  expect(jest.mocked(logAttributionEvent).mock.calls).toEqual(events);
});
