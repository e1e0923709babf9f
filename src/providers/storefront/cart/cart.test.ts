import { act } from '@testing-library/react-native';

import { cookies } from '../cookies';
import { connection, money, openShop } from '../testing/openShop';
import useAddItem from './useAddItem';
import useCart, { handler } from './useCart';
import useRemoveItem from './useRemoveItem';
import useUpdateItem from './useUpdateItem';

interface LineInput {
  variantId: string;
  quantity: number;
}

/** A service that keeps checkouts, and refuses more than 99 of a thing. */
function openCarts() {
  const checkouts: { completedAt?: string; lines: Map<string, number> }[] = [];

  const payload = (id: string, change: LineInput[] = []) => {
    const { lines, completedAt } = checkouts[Number(id)]!;
    if (change.some(({ quantity }) => quantity > 99)) {
      return { checkoutUserErrors: [{ message: 'Only 99 left' }] };
    }
    for (const { variantId, quantity } of change) lines.set(variantId, quantity);
    const total = money(1000 * [...lines.values()].reduce((sum, quantity) => sum + quantity, 0));
    const checkout = {
      __typename: 'Checkout',
      id,
      completedAt,
      webUrl: `https://shop.example/${id}`,
      subtotalPriceV2: total,
      totalTaxV2: money(0),
      totalPriceV2: total,
      createdAt: '2026-03-01',
      taxesIncluded: true,
      lineItems: connection(
        [...lines].map(([variantId, quantity]) => ({
          id: `line-${variantId}`,
          title: variantId,
          quantity,
          variant: {
            id: variantId,
            title: 'Default Title',
            selectedOptions: [{ name: 'Title', value: 'Default Title' }],
            priceV2: money(1000),
            product: { handle: variantId },
          },
        })),
      ),
    };
    return { checkout, checkoutUserErrors: [] };
  };

  const shop = openShop({
    node: ({ id }: { id: string }) => (checkouts[Number(id)] ? payload(id).checkout : null),
    checkoutCreate: ({ input }: { input: { lineItems: LineInput[] } }) =>
      payload(String(checkouts.push({ lines: new Map() }) - 1), input.lineItems),
    checkoutLineItemsAdd: (add: { checkoutId: string; lineItems: LineInput[] }) =>
      payload(
        add.checkoutId,
        add.lineItems.map(({ variantId, quantity }) => ({
          variantId,
          quantity: quantity + (checkouts[Number(add.checkoutId)]!.lines.get(variantId) ?? 0),
        })),
      ),
    checkoutLineItemsUpdate: (update: {
      checkoutId: string;
      lineItems: { id: string; quantity: number }[];
    }) =>
      payload(
        update.checkoutId,
        update.lineItems.map(({ id, quantity }) => ({ variantId: id.slice(5), quantity })),
      ),
    checkoutLineItemsRemove: (removal: { checkoutId: string; lineItemIds: string[] }) => {
      const { lines } = checkouts[Number(removal.checkoutId)]!;
      for (const id of removal.lineItemIds) lines.delete(id.slice(5));
      return payload(removal.checkoutId);
    },
  });
  return { shop, checkouts };
}

const useHooks = () => {
  const cart = useCart();
  const item = cart.data?.lineItems[0];
  return {
    cart,
    add: useAddItem(),
    update: useUpdateItem({ item, wait: 5 }),
    remove: useRemoveItem({ item }),
  };
};
type Hooks = ReturnType<typeof useHooks>;

beforeEach(() => cookies.remove('shopify_checkoutId'));

const greaterThan0 = 'The item quantity has to be a valid integer greater than 0';
const noLine = 'Invalid input used for this operation';

test.each<[string, (hooks: Hooks) => Promise<unknown>, Record<string, number> | string]>([
  ['one is added without a quantity', ({ add }) => add({ variantId: 'pan' }), { arroz: 2, pan: 1 }],
  ['more of the same', ({ add }) => add({ variantId: 'arroz', quantity: 3 }), { arroz: 5 }],
  ['none', ({ add }) => add({ variantId: 'pan', quantity: 0 }), greaterThan0],
  ['half a one', ({ add }) => add({ variantId: 'pan', quantity: 1.5 }), greaterThan0],
  ['too many', ({ add }) => add({ variantId: 'pan', quantity: 100 }), 'Only 99 left'],
  ['another quantity', ({ update }) => update({ quantity: 7 }), { arroz: 7 }],
  [
    'the last of several quantities',
    ({ update }) => Promise.all([3, 4, 5].map((quantity) => update({ quantity }))),
    { arroz: 5 },
  ],
  ['a quantity of none', ({ update }) => update({ quantity: 0 }), {}],
  [
    'a half',
    ({ update }) => update({ quantity: 2.5 }),
    'The item quantity has to be a valid integer',
  ],
  ['a line is removed', ({ remove }) => remove(), {}],
])('%s', async (_, change, outcome) => {
  const { shop } = openCarts();
  const hooks = await shop.use(useHooks);
  await act(() => hooks.current.add({ variantId: 'arroz', quantity: 2 }));
  const asked = shop.asked.length;

  let message: string | undefined;
  await act(() => change(hooks.current).catch((error) => (message = error.message)));
  const lines = hooks.current.cart.data!.lineItems.map(({ name, quantity }) => [name, quantity]);
  if (typeof outcome === 'string') expect(message).toBe(outcome);
  expect(Object.fromEntries(lines)).toEqual(typeof outcome === 'string' ? { arroz: 2 } : outcome);
  expect(hooks.current.cart.isEmpty).toBe(lines.length === 0);
  expect(shop.asked.length - asked).toBeLessThanOrEqual(1);
});

test('what is added first goes into one checkout, however much comes at once', async () => {
  const { shop, checkouts } = openCarts();
  const hooks = await shop.use(useHooks);
  expect(hooks.current.cart.isEmpty).toBe(true);
  const goods = ['arroz', 'pan', 'leche'];
  await act(() => Promise.all(goods.map((variantId) => hooks.current.add({ variantId }))));
  expect(checkouts.map(({ lines }) => [...lines.keys()])).toEqual([goods]);
});

test('a paid checkout is forgotten, and the next addition opens another', async () => {
  const { shop, checkouts } = openCarts();
  const hooks = await shop.use(useHooks);
  await act(() => hooks.current.add({ variantId: 'arroz' }));
  checkouts[0]!.completedAt = '2026-03-02';
  await act(() => hooks.current.cart.mutate());
  expect(hooks.current.cart.data).toBeNull();
  await act(() => hooks.current.add({ variantId: 'pan' }));
  expect(hooks.current.cart.data).toMatchObject({ url: 'https://shop.example/1' });
});

test('a late answer about a paid checkout leaves the next one open', async () => {
  await cookies.set('shopify_checkoutId', 'next', { expires: 30 });
  const fetch = async () => ({ node: { completedAt: '2026-03-02' } });
  await handler.fetcher!({ input: { cartId: 'paid' }, fetch });
  expect(await cookies.get('shopify_checkoutId')).toBe('next');
});

test('nothing changes on the screen for an addition without an answer', async () => {
  const { shop } = openCarts();
  const hooks = await shop.use(useHooks);
  await act(() => hooks.current.add({ variantId: 'arroz' }));
  shop.loses = 'checkoutLineItemsAdd';
  await act(() => expect(hooks.current.add({ variantId: 'pan' })).rejects.toThrow('Network'));
  expect(hooks.current.cart.data?.lineItems).toHaveLength(1);
});

test('a line can’t be removed or changed before there is one', async () => {
  const hooks = await openCarts().shop.use(useHooks);
  await expect(hooks.current.remove()).rejects.toThrow(noLine);
  await expect(hooks.current.update({ quantity: 1 })).rejects.toThrow(noLine);
});
