import * as links from '@/framework/navigation/linkTo';
import { toastHost, useToastState } from '@/framework/toasts/toastHost';

import { openApp, type TestedApp } from '../../../tests/content/hooks/openApp';
import { openShop } from '../../../tests/content/hooks/openShop';
import { makeDeliveryAddress } from '../address/makeDeliveryAddress';
import { home } from '../address/testing/addresses';
import { useCartStore } from '../cart/useCartStore';
import { findSkus } from '../catalog/catalogRequests';
import { openExpress } from '../store/testing/openExpress';
import { buyList } from './buyList';

const [rice, coffee, television, shirtM, shirtL] = ['9001', '9002', '9003', '9004', '9005'];

const shop = openShop();
const cart = useCartStore.getState;
const inCart = () => cart().items.map(({ id, quantity }) => `${id} x ${quantity}`);
const told = () => {
  const { type, text1, text2 } = useToastState.getState().shown ?? {};
  return type === 'info' ? `${text1}: ${text2}` : type === 'error' ? text1 : text2;
};

let app: TestedApp;
const buy = (...skuIds: (string | undefined)[]) =>
  buyList(
    app.hooks,
    skuIds.map((skuId) => ({ skuId: skuId! })),
  );

beforeEach(async () => {
  cart().saveOrderFormId(undefined);
  await cart().forgetCustomer();
  app = await openApp(shop.url);
  openExpress();
});
afterEach(toastHost.hide);

test('the very SKUs go into the cart, each once, and what is there stays as it is', async () => {
  await makeDeliveryAddress(home);
  await shop.control('PUT', `stock/${shirtM}`, { stock: 4 });
  await cart().addItem({ id: rice!, quantity: 3 });
  await buy(rice, shirtL, shirtM);
  expect(inCart()).toEqual(['9001 x 3', '9005 x 1', '9004 x 1']);
  const sizes = cart().items.map(({ selectedSku }) => selectedSku?.[0]?.value);
  expect(sizes).toEqual([undefined, 'L', 'M']);
  expect(told()).toBe('Todos los productos de la lista fueron agregados a tu carrito');

  await buy(rice, shirtL, shirtM);
  expect(told()).toBe('Tu lista ya está agregada!');
  expect(inCart()).toHaveLength(3);
});

test('what was sold out since, or is not sold here, stays out and is told', async () => {
  await makeDeliveryAddress(home);
  const reply = await findSkus(app.hooks, [coffee!]);
  const [found] = reply.came === 'answer' ? reply.answer : [];
  expect(found?.price?.AvailableQuantity).toBe(8);
  await shop.control('PUT', `stock/${coffee}`, { stock: 0 });
  await buyList(app.hooks, [
    { skuId: rice! },
    { skuId: coffee!, found },
    { skuId: television! },
    // The number of a product, not of a SKU.
    { skuId: '4' },
  ]);
  expect(inCart()).toEqual(['9001 x 1']);
  expect(told()).toBe(
    'Agregamos 1 producto a tu carrito: Agotados: Café molido 250 g y Televisor 55 pulgadas. ' +
      '1 producto no se vende en esta tienda.',
  );
});

test('a product of which nobody can have any stays out and is told', async () => {
  await makeDeliveryAddress(home);
  const reply = await findSkus(app.hooks, [coffee!]);
  const [found] = reply.came === 'answer' ? reply.answer : [];
  await shop.lose('productsByIdentifier');
  await buyList(app.hooks, [{ skuId: coffee!, found: { ...found!, maximum_units_to_sell: '0' } }]);
  expect(told()).toBe('No pudimos agregar tu lista: Sin más unidades: Café molido 250 g.');
});

test('the sizes that are sold out are told apart', async () => {
  await makeDeliveryAddress(home);
  await shop.control('PUT', `stock/${shirtM}`, { stock: 0 });
  await buy(shirtL, shirtM);
  expect(inCart()).toEqual(['9005 x 1']);
  expect(told()).toMatch(/^Agregamos 1 producto a tu carrito: Agotado: .* \(M\)\.$/);
});

test('what the cart has, but can’t get any more, is to be seen to there', async () => {
  await makeDeliveryAddress(home);
  await cart().addItem([
    { id: rice!, name: 'Arroz' },
    { id: coffee!, name: 'Café', quantity: 3 },
  ]);
  const items = cart().items.map((line) =>
    line.id === coffee ? { ...line, availability: 'withoutStock' } : line,
  );
  useCartStore.setState({ items });
  await buy(rice, coffee);
  expect(told()).toBe('Lo demás ya está en tu carrito: Revisa en tu carrito: Café.');
});

test('when nothing can be looked up, what the screen has counts', async () => {
  await makeDeliveryAddress(home);
  const reply = await findSkus(app.hooks, [coffee!]);
  const [found] = reply.came === 'answer' ? reply.answer : [];
  await shop.lose('productsByIdentifier');
  await buyList(app.hooks, [{ skuId: coffee!, found }, { skuId: rice! }]);
  expect(inCart()).toEqual(['9002 x 1']);
  expect(told()).toBe(
    'Agregamos 1 producto a tu carrito: No pudimos consultar 1 producto. Vuelve a intentarlo.',
  );
});

test('what the platform refuses is no success, and can be bought again', async () => {
  await makeDeliveryAddress(home);
  await shop.control('POST', 'faults', { match: 'addToCart', kind: 'refuse' });
  await buy(rice, coffee);
  expect(told()).toBe('No pudimos actualizar tu carrito. Revísalo.');
  await shop.control('DELETE', 'faults');
  await cart().syncingOrderForm();
  await buy(rice, coffee);
  expect(inCart()).toEqual(['9001 x 1', '9002 x 1']);
  expect(told()).toBe('Todos los productos de la lista fueron agregados a tu carrito');
});

test('a cart that may not hold as many says so itself', async () => {
  await makeDeliveryAddress(home);
  const settings = [{ name: 'vrumo', active: true, limitProducts: 1 }];
  cart().setContextStorage({ settings } as never);
  await buy(rice, coffee);
  cart().setContextStorage(undefined as never);
  expect(inCart()).toEqual([]);
  expect(told()).toBe('No puedes agregar más de 1 unidades en total al carrito.');
});

test('without a delivery address the customer is asked for one first', async () => {
  const linkTo = jest.spyOn(links, 'linkTo').mockImplementation();
  await buy(rice);
  expect(linkTo.mock.calls).toEqual([['/geo/address']]);
  expect(inCart()).toEqual([]);
});
