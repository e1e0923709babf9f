import { waitFor } from '@testing-library/react-native';

import { useToastState } from '@/framework/toasts/toastHost';

import { smallCatalog } from '../../../store-server/testing/smallCatalog';
import type { TestedApp } from '../../../tests/content/hooks/openApp';
import { openBuyer } from '../../../tests/content/hooks/openBuyer';
import { openShop } from '../../../tests/content/hooks/openShop';
import { chooseOffering } from './chooseOffering';
import { getOrderFormDataFetch } from './requests/getOrderFormDataFetch';
import { useCartStore } from './useCartStore';

const [rice, coffee, television] = ['9001', '9002', '9003'] as const;

// Every third television is free too.
Object.assign(smallCatalog.products[2]!.skus[0]!.offer, { stock: 9, payLess: { pay: 2, get: 3 } });

const shop = openShop();
const cart = useCartStore.getState;
const inCart = () => cart().items.map(({ id, quantity }) => `${id} x ${quantity}`);
async function onPlatform() {
  const { items = [] } = await getOrderFormDataFetch(cart().orderFormId!);
  return items.map(({ id, quantity, sellingPrice }) => `${id} x ${quantity} at ${sellingPrice}`);
}

let app: TestedApp;
beforeEach(async () => {
  app = await openBuyer(shop.url);
});

// Coffee costs $ 12.900, and every third is free.
test('who takes three of an offer sees one line, and changes it like any other', async () => {
  await cart().addItem({ id: coffee, quantity: 2 });
  expect(await cart().settle()).toBe(true);
  const { uniqueId } = cart().items[0]!;
  const steps: [act: () => unknown, units: number, total: string, platform: string[]][] = [
    [() => cart().incrementQuantity(uniqueId), 3, '$\u00a025.800', ['2 at 1290000', '1 at 0']],
    [() => cart().incrementQuantity(uniqueId), 4, '$\u00a038.700', ['3 at 1290000', '1 at 0']],
    [() => cart().updateQuantity(uniqueId, 6), 6, '$\u00a051.600', ['4 at 1290000', '2 at 0']],
    [() => cart().decrementQuantity(uniqueId), 5, '$\u00a051.600', ['4 at 1290000', '1 at 0']],
  ];
  for (const [act, units, total, platform] of steps) {
    await act();
    // Whoever pays at once isn't told that something has changed.
    const hasChanged = cart().watchForChange();
    expect(await cart().settle()).toBe(true);
    expect(hasChanged()).toBe(false);
    expect(inCart()).toEqual([`${coffee} x ${units}`]);
    expect(cart().getTotalPrice()).toBe(total);
    expect(await onPlatform()).toEqual(platform.map((line) => `${coffee} x ${line}`));
  }
  cart().removeItem(uniqueId);
  await cart().settle();
  expect([inCart(), await onPlatform()]).toEqual([[], []]);
});

test.each([
  ['a new product', 'addToCart', 'ORD027', [], 'Producto no disponible'],
  [
    'another unit',
    'updateItems',
    'cartMaxProductCountReached',
    [`${rice} x 1`],
    'Número de unidades no disponibles',
  ],
])('%s that is refused is missed, whatever the reason', async (_, match, code, held, text1) => {
  if (held.length > 0) await cart().addItem({ id: rice, quantity: 1 });
  await cart().settle();
  await shop.control('POST', 'faults', { match, kind: 'leave-out', code });
  await cart().addItem({ id: rice, quantity: 2 });
  expect(await cart().settle()).toBe(false);
  await waitFor(() => expect(useToastState.getState().shown).toMatchObject({ text1 }));
  expect(inCart()).toEqual(held);
});

test('a gift stands apart from the units that an offer gives of the same product', async () => {
  await shop.control('PUT', 'gifts', { [rice]: coffee });
  await cart().addItem([
    { id: coffee, quantity: 3 },
    { id: rice, quantity: 1 },
  ]);
  await cart().settle();
  expect(cart().items.map(({ id, quantity, isGift }) => [id, quantity, !!isGift])).toEqual([
    [coffee, 3, false],
    [rice, 1, false],
    [coffee, 1, true],
  ]);
});

test('an installation goes to the product that it was chosen for, whatever stands before it', async () => {
  await cart().addItem([
    { id: coffee, quantity: 3 },
    { id: television, quantity: 1 },
  ]);
  await cart().settle();
  const [, line] = cart().items;
  const [installation] = line!.offerings!;
  expect(await chooseOffering(app.hooks, line!, installation)).toBe(true);
  expect(cart().items.map(({ selectedOffering }) => selectedOffering?.id)).toEqual([
    undefined,
    installation!.id,
  ]);
});

test('all units of an offer get the installation or lose it, also when one request is lost', async () => {
  await cart().addItem({ id: television, quantity: 3 });
  await cart().settle();
  const [installation] = cart().items[0]!.offerings!;
  for (const wanted of [installation, undefined]) {
    await shop.control('POST', 'faults', { match: 'items/1/offerings', kind: 'drop', times: 1 });
    expect(await chooseOffering(app.hooks, cart().items[0]!, wanted)).toBe(true);
    expect(cart().items).toMatchObject([{ quantity: 3 }]);
    expect(cart().items[0]!.selectedOffering?.id).toBe(wanted?.id);
  }
});
