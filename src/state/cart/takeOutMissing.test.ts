import { waitFor } from '@testing-library/react-native';

import { ToastService } from '@/framework/toasts/ToastService';

import { openApp } from '../../../tests/content/hooks/openApp';
import { openShop } from '../../../tests/content/hooks/openShop';
import { makeDeliveryAddress } from '../address/makeDeliveryAddress';
import { home } from '../address/testing/addresses';
import { getOrderFormDataFetch } from './requests/getOrderFormDataFetch';
import { takeOutMissing } from './takeOutMissing';
import { useCartStore } from './useCartStore';

const shop = openShop();
const cart = useCartStore.getState;
const rice = '9001';
const coffee = '9002';
const television = '9003';
const leticia = { ...home, city: 'Leticia', state: 'Amazonas' };

test.each([
  ['what has run out goes, and the units that there are stay', home, [[coffee, 1]]],
  ['what the address rules out goes', leticia, [[television, 2]]],
])('%s', async (_, address, left) => {
  await cart().forgetCustomer();
  await openApp(shop.url);
  const stock = (units: Record<string, number>) =>
    Promise.all(
      Object.entries(units).map(([sku, stock]) => shop.control('PUT', `stock/${sku}`, { stock })),
    );
  await stock({ [television]: 5 });
  const skus = address === home ? [rice, coffee] : [rice, television];
  await cart().addItem(skus.map((id) => ({ id, quantity: 2 })));
  await cart().settle();
  await makeDeliveryAddress(address);
  if (address === home) await stock({ [rice]: 0, [coffee]: 1 });
  await cart().syncingOrderForm();

  const tell = jest.spyOn(ToastService, 'show');
  await shop.control('POST', 'faults', { match: 'updateItems', kind: 'delay', ms: 300 });
  const taking = takeOutMissing(cart().unavailableChangedItems);
  await waitFor(() => expect(cart().isSyncing).toBe(true));
  // The customer goes to the checkout at once, and has agreed to the units that there are.
  expect(await cart().settle()).toBe(true);
  await taking;
  const disappointment = { text1: expect.stringContaining('disponible') };
  expect(tell).not.toHaveBeenCalledWith(expect.objectContaining(disappointment));
  const unitsOf = (lines: { id: string; quantity: number }[]) =>
    lines.map(({ id, quantity }) => [id, quantity]);
  expect(unitsOf(cart().items)).toEqual(left);
  expect(unitsOf((await getOrderFormDataFetch(cart().orderFormId!)).items!)).toEqual(left);
  expect(cart().unavailableChangedItems).toEqual([]);
});

test('who has agreed to fewer of one product hears that there are fewer of another', async () => {
  await cart().forgetCustomer();
  await openApp(shop.url);
  await cart().addItem([rice, coffee].map((id) => ({ id, quantity: 2 })));
  await cart().settle();
  const lineOf = (sku: string) => cart().items.find(({ id }) => id === sku)!;
  for (const sku of [rice, coffee]) await shop.control('PUT', `stock/${sku}`, { stock: 1 });

  const tell = jest.spyOn(ToastService, 'show');
  await cart().updateQuantity(lineOf(coffee).uniqueId, 3);
  await takeOutMissing([{ ...lineOf(rice), availability: 'withoutStock' }]);
  const shortage = expect.objectContaining({ text1: 'Número de unidades no disponibles' });
  await waitFor(() => expect(tell).toHaveBeenCalledWith(shortage));
});
