import { toastHost } from '@/framework/toasts/toastHost';

import { clock } from '@/device/clock';
import { storage } from '@/device/storage';

import { cartStorage } from '../cartStorage';
import { createCartStore } from '../createCartStore';
import { NetworkQueue } from '../networkQueue';
import type { CartItem, CartProduct } from '../types';
import { Platform } from './Platform';

export const product = (id: string, facts: Partial<CartProduct> = {}): CartProduct => ({
  id,
  name: id,
  price: { value: 1000, itemId: id, sellerId: '1' },
  ...facts,
});

export const line = (id: string, uniqueId: string, quantity: number, facts?: object): CartItem => ({
  ...product(id, facts),
  uniqueId,
  quantity,
});

export const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

const show = jest.spyOn(toastHost, 'show').mockImplementation();

/** What the customer was told since the last call, as "error 800: Text". */
export const notices = (): string[] =>
  show.mock.calls
    .splice(0)
    .map(
      ([{ type, text1, text2, visibilityTime }]) => `${type} ${visibilityTime}: ${text1 ?? text2}`,
    );

const save = (key: string, value: object) => storage.setItem(key, JSON.stringify(value));

/** The cart as the app's start finds it in the phone's storage. */
export const startCart = (platform: Platform) =>
  createCartStore({
    storage: cartStorage(storage),
    clock,
    networkQueue: new NetworkQueue(clock),
    requests: platform.requests,
    openCart: () => platform.openCart(),
    resumeCart: (orderFormId) => platform.resumeCart(orderFormId),
    showCart: async (orderFormId) => void (await platform.showCart(orderFormId)),
    ordersSince: platform.ordersSince,
    onReachabilityChange() {},
  }).getState;

/** The cart of a ten-year-old, with these lines on the phone and on the platform. */
export async function openCart(
  lines: CartItem[] = [],
  store = { name: 'norvanta', limitProducts: 0 },
) {
  jest.useFakeTimers({ now: new Date(2026, 0, 1) });
  const user = { id: 'u1', email: 'ana@example.com', birthDate: '2015-06-01' };
  await save('authentication-xstate', [{ value: 'authorized', context: { user } }]);
  const settings = [{ sc: 1, wl: [], active: true, ...store }];
  await save('settingsStore-xstate', [{ value: 'default', context: { settings } }]);
  await save('cart-storage', { state: { orderFormId: 'c1', items: lines }, version: 0 });
  await storage.removeItem('cart-queue-storage');

  const platform = new Platform(lines);
  const cart = startCart(platform);
  await cart().syncingOrderForm();
  await pass(2000);
  platform.takeLog();
  notices();
  return { cart, platform };
}

/** What these lines have, such as "2 Arroz". */
export const withUnits = (lines: { id: string; quantity: number }[]) =>
  lines.map(({ id, quantity }) => `${quantity} ${id}`).sort();
