import { linkTo } from '@/framework/navigation/linkTo';

import { openApp, type TestedApp } from '../../../tests/content/hooks/openApp';
import { ana, openShop } from '../../../tests/content/hooks/openShop';
import { useCartStore } from '../cart/useCartStore';
import { findPurchase, takePaidCart } from '../orders/purchases';
import { returnFromBank } from './returnFromBank';

const mockDispatch = jest.fn();
let mockOpen: string[];
jest.mock('@/framework/navigation/linkTo', () => ({
  ...jest.requireActual('@/framework/navigation/linkTo'),
  linkTo: jest.fn(),
  navigation: {
    isReady: () => true,
    getCurrentRoute: () => ({ key: mockOpen.at(-1), name: mockOpen.at(-1) }),
    getRootState: () => ({ routes: mockOpen.map((name) => ({ name })) }),
    dispatch: (action: unknown) => mockDispatch(action),
  },
}));

const shop = openShop();
let app: TestedApp;
let orderFormId: string;
beforeEach(async () => {
  jest.clearAllMocks();
  app = await openApp(shop.url);
  orderFormId = await app.fillCart('9001');
  const { saveOrderFormId, enterCheckout } = useCartStore.getState();
  saveOrderFormId(orderFormId);
  enterCheckout(orderFormId);
  mockOpen = ['cart', 'checkout'];
});

const buy = () => shop.control('POST', 'orders', { orderFormId, email: ana.email });

test('who comes back from their bank has paid the cart, also over a weak signal', async () => {
  await buy();
  await shop.control('POST', 'faults', { match: 'GET /api/checkout', kind: 'drop', times: 1 });
  expect(returnFromBank('41')).toBe(true);
  await app.hearAll();
  expect(jest.mocked(linkTo).mock.calls).toEqual([['/order-placed/41', { replace: true }]]);
  expect(takePaidCart('41')).toBe(orderFormId);
});

test('who has opened something else above the checkout meanwhile has paid too', async () => {
  await buy();
  mockOpen.push('product');
  expect(returnFromBank('41')).toBe(true);
  await app.hearAll();
  expect(mockDispatch.mock.calls).toMatchObject([[{ payload: { name: 'checkout' } }]]);
  expect(jest.mocked(linkTo).mock.calls).toEqual([['/order-placed/41', { replace: true }]]);
});

test.each([
  ['still has the cart', undefined],
  ['says nothing of it', 'drop'],
  ['is in trouble', 'error'],
])('a link alone pays nothing while the platform %s', async (_, kind) => {
  if (kind) await shop.control('POST', 'faults', { match: 'GET /api/checkout', kind });
  returnFromBank('42');
  await app.hearAll();
  expect(jest.mocked(linkTo).mock.calls).toEqual([['/order-placed/42']]);
  expect(findPurchase('42')).toBeUndefined();
});

test('nobody is taken from where they have gone meanwhile, nor from anywhere but the checkout', async () => {
  await buy();
  returnFromBank('43');
  mockOpen = ['cart', 'order-placed'];
  await app.hearAll();
  expect(returnFromBank('43')).toBe(false);
  expect(linkTo).not.toHaveBeenCalled();
  expect(findPurchase('43')).toBeUndefined();
});
