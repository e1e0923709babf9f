import { waitFor } from '@testing-library/react-native';

import * as links from '@/framework/navigation/linkTo';
import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import { stateMachines } from '@/framework/machines/stateMachines';
import { useToastState } from '@/framework/toasts/toastHost';

import type { TestedApp } from '../../../tests/content/hooks/openApp';
import { openBuyer } from '../../../tests/content/hooks/openBuyer';
import { ana, openShop } from '../../../tests/content/hooks/openShop';
import { chooseOffering } from '../cart/chooseOffering';
import { warrantiesOf } from '../cart/lines/warrantiesOf';
import { lineOf } from '../cart/productLine';
import { getOrderFormDataFetch } from '../cart/requests/getOrderFormDataFetch';
import { useCartStore } from '../cart/useCartStore';
import { hold } from '../store/testing/weakSignal';
import { changeStore } from '../storeSwitch/changeStore';
import { warrantyOf } from '../warranty/testing/warrantyOf';
import { buyOrder } from './buyOrder';
import normalizeOrderDetail from './normalizeOrderDetail';
import { readOrder } from './readOrder';
import { placeOrder } from './testing/placeOrder';
import type { OrderItem } from './types';

const [rice, coffee, television, shirt] = ['9001', '9002', '9003', '9005'];

const shop = openShop();
const cart = useCartStore.getState;
const fail = (match: string, kind: string) => shop.control('POST', 'faults', { match, kind });
const inCart = () => cart().items.map(({ id, quantity }) => `${id} x ${quantity}`);
const told = () => {
  const { type, text1, text2 } = useToastState.getState().shown ?? {};
  return type === 'error' ? text1 : text2;
};

let app: TestedApp;

/** The lines of an order that Ana has placed. */
async function order(units: Record<string, number>, gift?: string) {
  const { orderId } = await placeOrder(shop.control, ana.email, units, { gift });
  const reply = await readOrder(app.hooks, orderId);
  return (reply.came === 'answer' && normalizeOrderDetail(reply.answer)?.items) || [];
}
async function buy(items: OrderItem[]) {
  const { taken, notice } = (await buyOrder(app.hooks, items)) ?? {};
  return {
    taken: taken?.map(({ product, quantity }) => `${product.id} x ${quantity}`),
    notice: notice && `${notice.text1}: ${notice.text2}`,
  };
}

beforeEach(async () => {
  app = await openBuyer(shop.url);
});

test('what the cart has grows by the order, and the rest joins it', async () => {
  const items = await order({ 9001: 3, 9002: 1 });
  // This change of the cart hasn't been sent to the platform yet.
  await cart().addItem({ id: rice!, quantity: 2 });
  expect(await buy(items)).toEqual({ taken: ['9001 x 5', '9002 x 1'] });
  expect(inCart()).toEqual(['9001 x 5', '9002 x 1']);

  await cart().addItem({ id: coffee!, quantity: 3 });
  expect(await cart().settle()).toBe(true);
  const { items: platform = [] } = await getOrderFormDataFetch(cart().orderFormId!);
  const unitsOf = (sku?: string) =>
    platform.reduce((sum, { id, quantity }) => sum + (id === sku ? quantity : 0), 0);
  expect([rice, coffee].map(unitsOf)).toEqual([5, 3]);
});

test.each(['productsByIdentifier', 'updateItems'])(
  'a unit that is added during the request "%s" comes on top',
  async (match) => {
    const items = await order({ 9001: 3 });
    await cart().addItem({ id: rice!, quantity: 1 });
    await cart().settle();
    await shop.control('POST', 'faults', { match, kind: 'delay', ms: 400, times: 1 });
    const buying = buy(items);
    await waitFor(async () => {
      const log = (await shop.control('GET', 'log')) as { field?: string }[];
      expect(log).toContainEqual(expect.objectContaining({ field: match }));
    });
    expect(await cart().incrementQuantity(cart().items[0]!.uniqueId)).toBe(true);
    expect((await buying).notice).toBeUndefined();
    expect(await cart().settle()).toBe(true);
    const { items: platform } = await getOrderFormDataFetch(cart().orderFormId!);
    expect(platform).toMatchObject([{ id: rice, quantity: 5 }]);
  },
);

test.each<[string, () => Promise<unknown>]>([
  ['signs out', () => app.run('useLogout')],
  ['changes stores', () => changeStore(true, app.hooks)],
])('who %s while the cart is read again finds nothing of it in the next one', async (_, leave) => {
  const items = await order({ 9001: 1 });
  let release: (() => void) | undefined;
  const useCart: typeof app.hooks.useCart = async (input) => {
    const lines = await app.hooks.useCart!(input);
    app.seen.length = 0;
    release = hold('/orderForm/', { times: 1, back: true });
    return lines;
  };
  const buying = buyOrder({ ...app.hooks, useCart }, items);
  await waitFor(() => expect(release && app.seen.join()).toContain('/orderForm/'));
  await leave();
  release!();
  expect(await buying).toBeUndefined();
  await cart().ensureCart();
  expect(await cart().settle()).toBe(true);
  expect(inCart()).toEqual([]);
});

test('what the cart has as a gift is bought all the same', async () => {
  const items = await order({ 9002: 1 });
  await shop.control('PUT', 'gifts', { [rice!]: coffee });
  await cart().addItem({ id: rice!, quantity: 1 });
  expect(await buy(items)).toEqual({ taken: ['9002 x 1'] });
  expect(inCart()).toEqual(['9001 x 1', '9002 x 1', '9002 x 1']);
});

test('a gift that comes with the order makes up for nothing', async () => {
  const items = await order({ 9001: 1, 9002: 4 });
  await shop.control('PUT', 'gifts', { [rice!]: coffee });
  await shop.control('PUT', `stock/${coffee}`, { stock: 3 });
  expect(await buy(items)).toEqual({
    taken: ['9001 x 1', '9002 x 3'],
    notice: 'Agregamos 4 de 5 productos: Sin más unidades: Café molido 250 g.',
  });
});

test('bags and gifts are not bought again', async () => {
  const [goods, bag, gift] = await order({ 9001: 1, 9002: 1 }, shirt);
  expect(gift).toMatchObject({ id: shirt, isGift: true });
  expect(await buy([goods!, { ...bag!, name: 'BOLSA Compostable x2' }, gift!])).toEqual({
    taken: ['9001 x 1'],
  });
  expect(inCart()).toEqual(['9001 x 1']);
});

test('a warranty comes again with its product, as long as it is offered', async () => {
  const sellWarranties = (isActive: boolean) =>
    useCmsConfigStore.setState({ context: { configExtendedWarranty: { isActive } } as never });
  await shop.control('PUT', `stock/${television}`, { stock: 9 });
  const warranty = await warrantyOf(television!);
  const items = await order({ 9001: 1, 9003: 2, [warranty]: 1 });

  sellWarranties(true);
  expect(await buy(items)).toEqual({ taken: ['9001 x 1', '9003 x 2'] });
  const line = lineOf(television!, cart().items)!;
  expect(warrantiesOf(line, cart().items)).toMatchObject([{ id: warranty, quantity: 1 }]);
  expect(inCart()).toHaveLength(3);

  sellWarranties(false);
  expect(await buy(items)).toEqual({
    taken: ['9001 x 2', '9003 x 4'],
    notice: 'Agregamos 3 de 4 productos: Sin garantía extendida: Televisor 55 pulgadas.',
  });
  expect(cart().getTotalQuantity()).toBe(7);
});

test('a warranty that the platform refuses is missed', async () => {
  useCmsConfigStore.setState({ context: { configExtendedWarranty: { isActive: true } } as never });
  await shop.control('PUT', `stock/${television}`, { stock: 9 });
  const items = await order({ 9003: 1, [await warrantyOf(television!)]: 1 });
  await shop.control('POST', 'faults', { match: 'addToCart', kind: 'refuse', skip: 1 });
  expect(await buy(items)).toEqual({
    taken: ['9003 x 1'],
    notice: 'Agregamos 1 de 2 productos: Sin garantía extendida: Televisor 55 pulgadas.',
  });
});

test('who had it installed hears that it comes without, unless the cart’s line has that', async () => {
  await shop.control('PUT', `stock/${television}`, { stock: 9 });
  const [goods, ordered] = await order({ 9001: 1, 9003: 1 });
  const items = [goods!, { ...ordered!, services: ['Instalación'] }];
  expect(await buy(items)).toEqual({
    taken: ['9001 x 1', '9003 x 1'],
    notice:
      'Agregamos 2 productos a tu carrito: Vuelve a elegir los servicios, como la instalación.',
  });

  const line = lineOf(television!, cart().items)!;
  expect(await chooseOffering(app.hooks, line, line.offerings?.[0])).toBe(true);
  expect(await buy(items)).toEqual({ taken: ['9001 x 2', '9003 x 2'] });
});

test('what can’t be had any more, or not as often, is told', async () => {
  const items = await order({ 9001: 4, 9002: 1, 9005: 2 });
  await shop.control('PUT', `stock/${coffee}`, { stock: 0 });
  await shop.control('PUT', `stock/${shirt}`, { stock: 1 });
  // A customer can buy at most six units of rice.
  await cart().addItem({ id: rice!, quantity: 4 });
  expect(await buy(items)).toEqual({
    taken: ['9001 x 6', '9005 x 1'],
    notice:
      'Agregamos 3 de 7 productos: Agotado: Café molido 250 g. ' +
      'Sin más unidades: Arroz blanco 500 g y Camiseta básic... (L).',
  });
  expect(inCart()).toEqual(['9001 x 6', '9005 x 1']);
});

test('the express store sells what it has, and not more than it brings', async () => {
  const items = await order({ 9001: 1, 9005: 1 });
  expect(await changeStore(true, app.hooks)).toBe(true);
  expect(await buy(items)).toEqual({
    taken: ['9001 x 1'],
    notice: 'Agregamos 1 de 2 productos: 1 producto no se vende en esta tienda.',
  });

  cart().setContextStorage({
    settings: [{ name: 'vrumo', active: true, limitProducts: 1 }],
  } as never);
  expect(await buy(items)).toEqual({});
  cart().setContextStorage(undefined as never);
  expect(told()).toBe('No puedes agregar más de 1 unidades en total al carrito.');
  expect(inCart()).toEqual(['9001 x 1']);
});

test.each([
  ['orderForm', 'drop', 'No pudimos leer tu carrito. Revísalo y vuelve a intentarlo.'],
  ['productsByIdentifier', 'drop', 'No pudimos agregar tu pedido. Vuelve a intentarlo.'],
  ['addToCart', 'refuse', 'No pudimos agregar tu pedido. Vuelve a intentarlo.'],
  ['addToCart', 'drop', 'No pudimos agregar tu pedido. Vuelve a intentarlo.'],
])('%s: %s', async (match, kind, text) => {
  const items = await order({ 9001: 1 });
  await cart().ensureCart();
  await fail(match, kind);
  expect(await buy(items)).toEqual({});
  expect(told()).toBe(text);

  await shop.control('DELETE', 'faults');
  expect(await buy(items)).toEqual({ taken: ['9001 x 1'] });
});

test('what the cart has taken counts, whatever became of the answer', async () => {
  const items = await order({ 9001: 1, 9002: 1 });
  await fail('addToCart', 'lose-answer');
  expect(await buy(items)).toEqual({ taken: ['9001 x 1', '9002 x 1'] });
});

test('only a part of it was refused', async () => {
  const items = await order({ 9001: 1, 9002: 1 });
  await cart().addItem({ id: rice!, quantity: 1 });
  await cart().settle();
  await fail('addToCart', 'refuse');
  expect(await buy(items)).toEqual({
    taken: ['9001 x 2'],
    notice: 'Agregamos 1 de 2 productos: No pudimos agregar: Café molido 250 g.',
  });
});

test('without a delivery address the customer is asked for one first', async () => {
  const items = await order({ 9001: 1 });
  stateMachines.send('geoManager', 'CLEAR-ADD-ADDRESS-FORM');
  const linkTo = jest.spyOn(links, 'linkTo').mockImplementation();
  expect(await buy(items)).toEqual({});
  expect(linkTo.mock.calls).toEqual([['/geo/address']]);
  expect(inCart()).toEqual([]);
});
