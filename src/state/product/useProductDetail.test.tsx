/*
 * Runs `useProductDetail` without a screen and steers what reaches it from outside: the route's
 * params, the active store, the address and the answers to its requests. A request waits in
 * `mockAsked`, in the order of asking, until a test answers it, so the test decides which answer
 * comes late, fails or never comes. The mocks read shared variables that `beforeEach` sets anew. A
 * test sets its params before it calls `open`, and makes later changes of store or address through
 * `follow`, which draws the hook again.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ContextType, ReactNode } from 'react';

import { logAnalyticsEvent } from '@/device/analytics';
import { onAppStateChange } from '@/device/appState';

import { priceOf, rice } from '../catalog/cardFixtures';
import { seller } from '../catalog/catalogFixtures';
import type { NormalizedProductDetail } from '../catalog/types';
import { useShopChanges } from '../store/useShopChanges';
import { productWith } from './productFixtures';
import { showSku } from './showSku';
import { useProductDetail } from './useProductDetail';

/** Nothing is drawn in this test, so nothing waits for a frame. */
jest.mock('@/framework/screens/afterFrame', () => ({
  // `act` is the callback here, not the function of the testing library. Calling off does nothing,
  // as the callback has run by then; an answer that comes too late is dropped by the `isCurrent`
  // flag of the effect that asked.
  afterFrame(act: () => void) {
    act();
    return () => {};
  },
}));
jest.mock('@/device/analytics', () => ({ logAnalyticsEvent: jest.fn() }));
jest.mock('@/device/appState', () => ({ onAppStateChange: jest.fn(() => () => {}) }));
// Jest lifts these mocks above the imports, and lets their factories use outer variables only if
// their names begin with `mock`. `mockScreen` is declared further down, which works because it is
// read only when the hook is called.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockScreen,
  useFocusEffect: jest.requireActual('react').useEffect,
}));
const mockScreen = { isFocused: jest.fn(() => true) };
/** What happens when the customer comes back after a long time. */
let mockRenew: () => Promise<(() => void) | undefined>;
jest.mock('@/framework/navigation/useRenewal', () => ({
  // Keeps the callback of the latest draw. A test that calls `mockRenew` starts a new reading and
  // gets a promise of the function that would show it, or of undefined when the reading failed.
  useRenewal: (read: typeof mockRenew) => void (mockRenew = read),
}));
const mockLeaveClosedStore = jest.fn(async () => false);
jest.mock('../storeSwitch/useChangeStore', () => ({
  useChangeStore: () => ({ leaveClosedStore: mockLeaveClosedStore }),
}));

const mockLinkTo = jest.fn();
let mockParams: object;
let mockIsExpress: boolean;
let mockAddress: object;
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({
    Navigation: { linkTo: mockLinkTo, route: () => ({ name: 'product', params: mockParams }) },
    StateMachine: {
      // Just one of the two settings is active. The first makes the requests carry sales channel
      // 1, the second, for the express store, 5.
      getData: () => ({
        context: {
          settings: [{ active: !mockIsExpress }, { active: mockIsExpress }],
          addAddressForm: mockAddress,
        },
      }),
    },
  }),
}));

/**
 * A request that waits for its answer. Answering without a product makes the reading a failure.
 */
interface Asked {
  salesChannel: number;
  answer: (product?: NormalizedProductDetail) => Promise<void>;
}
let mockAsked: Asked[];
const mockHooks = {
  useProduct: ({ input }: { input: Pick<Asked, 'salesChannel'> }) =>
    new Promise((resolve) =>
      mockAsked.push({
        ...input,
        // Resolving within `act` lets the hook take in the answer before the test goes on to look
        // at it.
        answer: (product) =>
          act(async () => resolve({ useProduct: product && { product: [product] } })),
      }),
    ),
};
jest.mock('@/framework/screens/ExtensionProvider', () => ({
  useExtension: () => ({ hooks: mockHooks }),
}));

/**
 * M costs one more than S, so a price tells both the reading and the SKU that it comes from: with
 * `shirt(100)`, 100 is S and 101 is M.
 */
const shirt = (price: number) =>
  productWith(['Talla'], {
    s: { values: ['S'], stock: 5, sellers: [seller({ Price: price, AvailableQuantity: 5 })] },
    m: { values: ['M'], stock: 5, sellers: [seller({ Price: price + 1, AvailableQuantity: 5 })] },
  });
/**
 * The card names M although S comes first and is in stock, so a page that forgot its card would
 * show the price of S.
 */
const card = { ...rice, price: priceOf(90, { itemId: 'm' }) };

function open() {
  const { result, rerender } = renderHook(() => useProductDetail('useProduct'), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <NavigationContext value={mockScreen as unknown as ContextType<typeof NavigationContext>}>
        {children}
      </NavigationContext>
    ),
  });
  // A change of a mock's variable draws nothing by itself, hence the `rerender`. Advancing the
  // timers asynchronously also lets pending promises settle.
  const follow = async (change: () => void) => {
    act(change);
    rerender({});
    await act(() => jest.advanceTimersByTimeAsync(1));
  };
  return {
    follow,
    page: () => result.current,
    price: () => result.current.infoProduct?.price?.value,
    changeStore: () => follow(() => (mockIsExpress = !mockIsExpress)),
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  // This empties the recorded calls but keeps the implementations, so `mockLeaveClosedStore` still
  // answers false by default.
  jest.clearAllMocks();
  mockAsked = [];
  mockIsExpress = false;
  mockAddress = {};
  mockParams = { slug: 'camiseta', productInfo: card };
});

test('the card stands for its SKU until the product is there; each look is reported once', async () => {
  const { page, price } = open();
  expect(price()).toBe(90);
  await mockAsked[0]!.answer(shirt(100));
  expect(price()).toBe(101);
  act(() => page().onStateChangeSelectedSku([{ displayName: 'Talla', value: 'S' }]));
  expect(price()).toBe(100);
  // The price of the item is the 101 of M divided by a million, while `value` beside it stays 101.
  const item = { item_id: 'm', item_name: 'Arroz', price: 0.000101, quantity: 5 };
  expect(jest.mocked(logAnalyticsEvent).mock.calls).toEqual([
    ['view_item', { currency: 'COP', value: 101, items: [expect.objectContaining(item)] }],
  ]);
});

// The card was opened in the first store, so it loses its price of 90 on the change. The first
// answer then finds its effect cleaned up and is ignored, and the second one shows 201, the price
// of M in `shirt(200)`.
test('nothing that one store asks is shown in the other, however late its answer comes', async () => {
  const { page, price, changeStore } = open();
  await changeStore();
  expect(page().infoProduct).toMatchObject({ name: card.name, price: undefined });
  await mockAsked[0]!.answer(shirt(100));
  expect(price()).toBeUndefined();
  await mockAsked[1]!.answer(shirt(200));
  expect(price()).toBe(201);
  expect(mockAsked.map(({ salesChannel }) => salesChannel)).toEqual([1, 5]);
});

test('the page of one store hands its choice over to that of the other, and not its price', () => {
  mockIsExpress = true;
  const [chosen] = shirt(100).items.slice(1);
  // `from` makes the card count as one of the main store, whatever text it holds. As the page is
  // in the express store, the price goes, but fields and choice stay.
  mockParams = { slug: 'camiseta', productInfo: showSku(shirt(100), chosen), from: 'norvanta' };
  const { page, price } = open();
  expect(price()).toBeUndefined();
  expect(page().fields).toEqual([
    expect.objectContaining({ id: 'Talla', values: [{ label: 'S' }, { label: 'M' }] }),
  ]);
  expect(page().selectedSku).toEqual([{ displayName: 'Talla', value: 'M' }]);
});

test('what could not be loaded is asked for again, and the card stays meanwhile', async () => {
  const { page, price } = open();
  await mockAsked[0]!.answer();
  expect(page().problem).toBe('failure');
  act(() => page().retry());
  expect(page().problem).toBeUndefined();
  expect(price()).toBe(90);
  await mockAsked[1]!.answer(shirt(100));
  expect(price()).toBe(101);
});

test('a product that is read again keeps its SKU, sold out or not, and is no second look', async () => {
  const { page, price } = open();
  await mockAsked[0]!.answer(shirt(100));
  // Not awaited yet: the promise settles only when the test has answered the second request.
  const renewed = mockRenew();
  const [small, medium] = shirt(200).items;
  const soldOut = [seller({ Price: 201, AvailableQuantity: 0 })];
  // M is sold out now while S is not, so only the remembered SKU, handed to `startingSku` as
  // `lineSku`, keeps the page on M.
  await mockAsked[1]!.answer({ ...shirt(200), items: [small!, { ...medium!, sellers: soldOut }] });
  act((await renewed)!);
  expect([page().sku?.itemId, price()]).toEqual(['m', 201]);
  expect(logAnalyticsEvent).toHaveBeenCalledTimes(1);

  const lost = mockRenew();
  await mockAsked[2]!.answer();
  expect(await lost).toBeUndefined();
});

test.each([
  ['other shops', () => useShopChanges.setState((count) => count + 1, true)],
  ['another address', () => (mockAddress = { street: `Calle ${mockAsked.length}` })],
])('a product is read again for %s, and stays when it can’t be', async (_, change) => {
  const { page, price, follow } = open();
  await mockAsked[0]!.answer(shirt(100));
  await follow(change);
  await mockAsked[1]!.answer();
  expect([page().problem, price()]).toEqual([undefined, 101]);
  await follow(change);
  await mockAsked[2]!.answer(shirt(200));
  expect(price()).toBe(201);
});

// The requests are, in order, the first store's, its renewal and the other store's. The renewal is
// answered last, and its function changes nothing because the reading that it was to replace is no
// longer the current one; otherwise the price would be 151.
test('what was read again for one store says nothing of the other', async () => {
  const { price, changeStore } = open();
  await mockAsked[0]!.answer(shirt(100));
  const renewed = mockRenew();
  await changeStore();
  await mockAsked[2]!.answer(shirt(200));
  await mockAsked[1]!.answer(shirt(150));
  act((await renewed)!);
  expect(price()).toBe(201);
});

test('whom the closed express store lets go finds themselves at the home of the other one, unless they have gone on', async () => {
  open();
  await act(async () => {});
  const [comeBack] = jest.mocked(onAppStateChange).mock.calls[0]!;
  // One `true` for each of the two returns. At the first the screen is not in focus, so the
  // customer is not sent home although the store was left.
  mockLeaveClosedStore.mockResolvedValueOnce(true).mockResolvedValueOnce(true);
  mockScreen.isFocused.mockReturnValueOnce(false);
  await act(async () => comeBack('active'));
  expect(mockLinkTo).not.toHaveBeenCalled();
  await act(async () => comeBack('active'));
  expect(mockLinkTo).toHaveBeenCalledWith('/home');
});

test('a link of the web store opens the SKU that it names', async () => {
  mockParams = { slug: 'camiseta', skuId: 'm' };
  const { page } = open();
  await mockAsked[0]!.answer(shirt(100));
  expect(page().selectedSku).toEqual([{ displayName: 'Talla', value: 'M' }]);
});

// Text in place of a card is no record, so it is dropped, and with no product read yet there is
// nothing to show.
test('an address that names a card has none', () => {
  mockParams = { slug: 'camiseta', productInfo: 'x' };
  expect(open().page().infoProduct).toBeUndefined();
});
