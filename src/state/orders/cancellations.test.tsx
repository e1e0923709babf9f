import type { ReactNode } from 'react';
import { renderHook, waitFor } from '@testing-library/react-native';

import { ExtensionProvider } from '@/framework/screens/ExtensionProvider';
import { toastHost, useToastState } from '@/framework/toasts/toastHost';

import { usePlacedOrders } from '../checkout/usePlacedOrders';
import { awaitDecision, awaitOrder, hearOfOrders, listenForDecision } from './cancellations';
import { notePaidCart } from './purchases';

const told = () => {
  const { shown } = useToastState.getState();
  return shown?.text1 ?? shown?.text2;
};
const cancel = (id: string) => hearOfOrders([{ id, status: 'canceled' }]);

beforeEach(toastHost.hide);

test.each([
  ['each order of a purchase that was just made', '1500', 'Pedido Cancelado: #1500-02'],
  ['none of one that somebody only looks at', '1400', undefined],
])('a cancellation is told of %s', async (_, group, text) => {
  jest.spyOn(console, 'error').mockImplementation();
  notePaidCart('1500', 'paid');
  const orders = [`${group}-01`, `${group}-02`].map((orderId) => ({ orderId, items: [] }));
  const hooks = { useOrderPlaced: async () => ({ useOrderPlaced: { ProductSearch: orders } }) };
  const { result } = renderHook(() => usePlacedOrders(group), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <ExtensionProvider data={{ hooks }}>{children}</ExtensionProvider>
    ),
  });
  await waitFor(() => expect(result.current.orders).toHaveLength(2));
  cancel(`${group}-02`);
  expect(told()).toBe(text);
});

test('an older answer doesn’t bring a cancelled order back', () => {
  awaitOrder('1700-01');
  cancel('1700-01');
  expect(told()).toBe('Pedido Cancelado: #1700-01');
  toastHost.hide();
  listenForDecision('1700-01')('cancellation-requested');
  hearOfOrders([{ id: '1700-01', status: 'handling' }]);
  cancel('1700-01');
  expect(told()).toBeUndefined();
});

test('who was away while the shop refused to cancel is told', () => {
  const start = Date.now();
  const now = jest.spyOn(Date, 'now').mockReturnValue(start);
  awaitDecision('2000-01');
  // The order's state may not say yet that its cancellation was requested.
  listenForDecision('2000-01')('payment-approved');
  expect(told()).toBeUndefined();

  now.mockReturnValue(start + 20 * 60_000);
  listenForDecision('2000-01')('payment-approved');
  expect(told()).toBe('La tienda no alcanzó a cancelar tu pedido: sigue en pie.');
  now.mockRestore();
});

test('the first order of a run doesn’t replace those that were awaited before', async () => {
  jest.resetModules();
  const { storage } = jest.requireActual<typeof import('@/device/storage')>('@/device/storage');
  const key = 'cancellations-storage';
  const before = { state: { orders: { '1800-01': 'comes' } }, version: 0 };
  await storage.setItem(key, JSON.stringify(before));
  const nextRun = jest.requireActual<typeof import('./cancellations')>('./cancellations');
  nextRun.awaitOrder('1900-01');
  await waitFor(async () =>
    expect(JSON.parse((await storage.getItem(key))!).state.orders).toEqual({
      '1800-01': 'comes',
      '1900-01': 'comes',
    }),
  );
});
