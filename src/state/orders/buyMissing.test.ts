import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import { useToastState } from '@/framework/toasts/toastHost';

import type { TestedApp } from '../../../tests/content/hooks/openApp';
import { openBuyer } from '../../../tests/content/hooks/openBuyer';
import { ana, openShop } from '../../../tests/content/hooks/openShop';
import { useCartStore } from '../cart/useCartStore';
import { changeStore } from '../storeSwitch/changeStore';
import { warrantyOf } from '../warranty/testing/warrantyOf';
import { buyMissing } from './buyMissing';
import normalizeOrderStatus from './normalizeOrderStatus';
import { readOrder } from './readOrder';
import { placeOrder } from './testing/placeOrder';
import type { OrderItem } from './types';

const [rice, coffee, television] = ['9001', '9002', '9003'];

const shop = openShop();
const cart = useCartStore.getState;
const inCart = () => cart().items.map(({ id, quantity }) => `${id} x ${quantity}`);

let app: TestedApp;
let items: OrderItem[];

beforeEach(async () => {
  app = await openBuyer(shop.url);
  items = await order({ 9001: 3, 9002: 2 });
});

async function order(units: Record<string, number>) {
  const { orderId } = await placeOrder(shop.control, ana.email, units);
  const reply = await readOrder(app.hooks, orderId);
  return (reply.came === 'answer' && normalizeOrderStatus(reply.answer)?.items) || [];
}

test('what the cart lacks joins it with the units of the order, and the rest stays as it is', async () => {
  await cart().addItem({ id: rice!, quantity: 1 });
  expect(await buyMissing(app.hooks, items)).toMatchObject({
    isInCart: true,
    notice: { text2: expect.stringMatching(/^Agregamos lo que faltaba/) },
  });
  expect(inCart()).toEqual(['9001 x 1', '9002 x 2']);
  const { price } = cart().items[1]!;
  expect(typeof price?.value).toBe('number');

  expect(await buyMissing(app.hooks, items)).toMatchObject({
    isInCart: true,
    notice: { text2: 'Estos productos ya están en tu carrito' },
  });
  expect(inCart()).toEqual(['9001 x 1', '9002 x 2']);
});

test('what the cart has as a gift is lacking all the same', async () => {
  await shop.control('PUT', 'gifts', { [rice!]: coffee });
  await cart().addItem({ id: rice!, quantity: 1 });
  await cart().settle();
  expect(await buyMissing(app.hooks, items)).toMatchObject({ isInCart: true });
  expect(cart().items).toMatchObject([{ id: rice }, { id: coffee, quantity: 2 }, { isGift: true }]);
});

test('bags are not bought again', async () => {
  const [goods, bag] = items;
  await buyMissing(app.hooks, [goods!, { ...bag!, name: 'BOLSA Compostable x2' }]);
  expect(inCart()).toEqual(['9001 x 3']);
});

test('a warranty joins the product that the cart has lacked, and no other', async () => {
  useCmsConfigStore.setState({ context: { configExtendedWarranty: { isActive: true } } as never });
  await shop.control('PUT', `stock/${television}`, { stock: 9 });
  const warranty = await warrantyOf(television!);
  const covered = await order({ 9003: 1, [warranty]: 1 });
  expect(await buyMissing(app.hooks, covered)).toEqual({ isInCart: true });
  expect(cart().items).toMatchObject([{ id: television }, { id: warranty, isWarranty: true }]);

  cart().removeItem(cart().items[1]!.uniqueId);
  await buyMissing(app.hooks, covered);
  expect(inCart()).toEqual(['9003 x 1']);
});

test('who had it installed hears that it comes without', async () => {
  await shop.control('PUT', `stock/${television}`, { stock: 9 });
  const [ordered] = await order({ 9003: 1 });
  const installed = [{ ...ordered!, services: ['Instalación'] }];
  expect(await buyMissing(app.hooks, installed)).toMatchObject({
    isInCart: true,
    notice: { text2: 'Vuelve a elegir los servicios, como la instalación.' },
  });
  expect(await buyMissing(app.hooks, installed)).toMatchObject({
    notice: { text2: 'Estos productos ya están en tu carrito' },
  });
});

test('what the store doesn’t sell is told, though the table of warranties can’t be read', async () => {
  await shop.control('PUT', `stock/${television}`, { stock: 9 });
  const covered = await order({ 9001: 1, 9003: 1, 9005: 1, [await warrantyOf(television!)]: 1 });
  expect(await changeStore(true, app.hooks)).toBe(true);
  await shop.control('POST', 'faults', { match: 'documents', kind: 'drop' });
  expect(await buyMissing(app.hooks, covered)).toMatchObject({
    notice: {
      text1: 'Agregamos 1 de 4 productos',
      text2: '3 productos no se venden en esta tienda.',
    },
  });
});

test('what can’t be had any more, or not as often, is told', async () => {
  await shop.control('PUT', `stock/${rice}`, { stock: 1 });
  await shop.control('PUT', `stock/${coffee}`, { stock: 0 });
  expect(await buyMissing(app.hooks, items)).toMatchObject({
    isInCart: true,
    notice: {
      text1: 'Agregamos 1 de 5 productos',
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
