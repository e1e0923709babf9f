import { useToastState } from '@/framework/toasts/toastHost';

import type { TestedApp } from '../../../tests/content/hooks/openApp';
import { openBuyer } from '../../../tests/content/hooks/openBuyer';
import { ana, openShop } from '../../../tests/content/hooks/openShop';
import { useCartStore } from '../cart/useCartStore';
import { changeStore } from '../store/changeStore';
import { buyMissing } from './buyMissing';
import normalizeOrderStatus from './normalizeOrderStatus';
import { readOrder } from './readOrder';
import { placeOrder } from './testing/placeOrder';
import type { OrderItem } from './types';

const [rice, coffee] = ['9001', '9002'];

const shop = openShop();
const cart = useCartStore.getState;
const inCart = () => cart().items.map(({ id, quantity }) => `${id} x ${quantity}`);

let app: TestedApp;
let items: OrderItem[];

beforeEach(async () => {
  app = await openBuyer(shop.url);
  const { orderId } = await placeOrder(shop.control, ana.email, { 9001: 3, 9002: 2 });
  const reply = await readOrder(app.hooks, orderId);
  items = (reply.came === 'answer' && normalizeOrderStatus(reply.answer)?.items) || [];
});

test('what the cart lacks joins it with the units of the order, and the rest stays as it is', async () => {
  await cart().addItem({ id: rice!, quantity: 1 });
  expect(await buyMissing(app.hooks, items)).toEqual({ isInCart: true });
  expect(inCart()).toEqual(['9001 x 1', '9002 x 2']);
  const { price } = cart().items[1]!;
  expect(typeof price?.value).toBe('number');

  // Everything is there: that is no failure.
  expect(await buyMissing(app.hooks, items)).toEqual({ isInCart: true });
  expect(inCart()).toEqual(['9001 x 1', '9002 x 2']);
});

test('bags are not bought again', async () => {
  const [goods, bag] = items;
  await buyMissing(app.hooks, [goods!, { ...bag!, name: 'BOLSA Compostable x2' }]);
  expect(inCart()).toEqual(['9001 x 3']);
});

test('what can’t be had any more, or not as often, is told', async () => {
  await shop.control('PUT', `stock/${rice}`, { stock: 1 });
  await shop.control('PUT', `stock/${coffee}`, { stock: 0 });
  expect(await buyMissing(app.hooks, items)).toMatchObject({
    isInCart: true,
    notice: {
      text1: 'Agregamos 1 producto a tu carrito',
      text2: 'Agotado: Café molido 250 g. Sin más unidades: Arroz blanco 500 g.',
    },
  });
  expect(inCart()).toEqual(['9001 x 1']);
});

test.each([
  ['orderForm', 'drop', 'No pudimos leer tu carrito. Revísalo y vuelve a intentarlo.'],
  ['addToCart', 'refuse', 'No pudimos actualizar tu carrito. Revísalo.'],
])('%s fails: that is no success', async (match, kind, text) => {
  await cart().ensureCart();
  await shop.control('POST', 'faults', { match, kind });
  expect(await buyMissing(app.hooks, items)).toBeUndefined();
  expect(useToastState.getState().shown?.text1).toBe(text);
  await shop.control('DELETE', 'faults');
});

test('who goes to the other store meanwhile finds nothing of it there', async () => {
  const useCart: typeof app.hooks.useCart = async (input) => {
    const read = await app.hooks.useCart!(input);
    await changeStore(true, app.hooks);
    return read;
  };
  expect(await buyMissing({ ...app.hooks, useCart }, items)).toBeUndefined();
  expect(inCart()).toEqual([]);
});
