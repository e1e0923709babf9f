import { startMachine } from '@/framework/machines/startMachine';

import actions from './actions';
import { cartManager, type CartManagerContext, type ProductLine } from './definition';

/** A running machine; with `stored`, one that was restored in its "active" state. */
function start(stored?: Partial<CartManagerContext>) {
  const { config } = cartManager;
  const machine = startMachine(
    stored
      ? { config: { ...config, initial: 'active', context: { ...config.context, ...stored } } }
      : cartManager,
    actions,
  );
  return {
    context: machine.state().context as CartManagerContext,
    state: () => machine.state().value,
    send: (type: string, payload?: object) => machine.send({ type, ...payload }),
  };
}

const panela = { id: 'panela', price: { itemId: '1', value: 3000 }, quantity: 2 };
const cafe = { id: 'cafe', price: { itemId: '2', value: 12000 }, quantity: 1 };
const copy = <Value>(value: Value): Value => JSON.parse(JSON.stringify(value));
const quantities = ({ products }: CartManagerContext) =>
  Object.fromEntries(products.map(({ id, quantity }) => [id, quantity]));

const failures = jest.spyOn(console, 'error');
afterEach(() => expect(failures).not.toHaveBeenCalled());

test('an empty cart takes products alone, a busy one none', () => {
  const { context, state, send } = start();
  for (const type of ['INC', 'DEC', 'MODIFY_QUANTITY']) send(type, { product: panela });
  expect(state()).toBe('cartEmpty');

  send('ADD', { product: panela, quantity: 3, selectedSku: [], selectedSkuImage: '' });
  expect(state()).toBe('active');
  expect(context).toMatchObject({
    products: [{ ...panela, quantity: 3, selectedSku: [], selectedSkuImage: '' }],
    details: { totalPrice: 9000, totalDiscount: 0 },
  });

  send('REVALIDATE');
  send('ADD', { product: cafe, quantity: 1 });
  send('FETCH_FROM_LOCAL');
  expect(quantities(context)).toEqual({ panela: 3 });
  send('CLEAR_CART');
  expect(state()).toBe('loading');
  expect(context.products).toEqual([]);
});

test.each<[string, Partial<ProductLine>, price: number, discount: number]>([
  ['three for the price of two', { quantity: 7, payXGetYFlag: threeForTwo() }, 7000, 2000],
  ['just as many as it takes', { quantity: 3, payXGetYFlag: threeForTwo() }, 3000, 1000],
  ['too few of them', { quantity: 2, payXGetYFlag: threeForTwo() }, 2000, 0],
  ['an offer without a name', { quantity: 3, payXGetYFlag: { payX: 2, getY: 3 } }, 3000, 0],
  [
    'a price below its list price',
    { quantity: 2, price: { value: 800, listPrice: 1000, discountPercentage: '20' } },
    1600,
    -400,
  ],
  [
    'hardly a discount',
    { quantity: 2, price: { value: 990, listPrice: 1000, discountPercentage: 1 } },
    1980,
    0,
  ],
  ['no price', { quantity: 2, price: undefined }, 0, 0],
])('totals with %s', (_, fields, totalPrice, totalDiscount) => {
  const { context, send } = start();
  send('ADD', { isFractional: true, products: [{ id: 'a', price: { value: 1000 }, ...fields }] });
  expect(context.details).toEqual({ totalPrice, totalDiscount });
});

function threeForTwo() {
  return { name: 'Paga 2 lleva 3', payX: '2', getY: '3' };
}

test.each<[string, object, panela: number]>([
  ['INC', { product: panela }, 3],
  ['INC', { product: { ...panela, quantity: 7 }, cartMode: true }, 8],
  ['INC', { product: panela, maximum: 5 }, 5],
  ['DEC', { product: panela }, 1],
  ['DEC', { product: { ...panela, quantity: 0.5 }, cartMode: true }, 0],
  ['MODIFY_QUANTITY', { product: { ...panela, id: 'other', quantity: 9 } }, 9],
  ['INC', { product: { id: 'unknown' } }, 2],
])('%s of %j gives %d units, and totals that follow', (type, payload, units) => {
  const { context, send } = start({ products: copy([panela, cafe]), loading: true });
  send(type, payload);
  expect(quantities(context)).toEqual({ panela: units, cafe: 1 });
  expect(context).toMatchObject({ loading: false, details: { totalPrice: units * 3000 + 12000 } });
});

test('a line without units stays, and only "+" wakes it', () => {
  const { context, send } = start({ products: copy([{ ...panela, quantity: 1 }]) });
  send('DEC', { product: panela });
  send('DEC', { product: panela });
  send('MODIFY_QUANTITY', { product: panela });
  expect(quantities(context)).toEqual({ panela: 0 });
  send('INC', { product: panela });
  expect(quantities(context)).toEqual({ panela: 1 });
});

test('a line takes the variant that the customer picks', () => {
  const { context, send } = start({ products: copy([panela, cafe]) });
  send('EDIT-VARIANT', { product: cafe, variantId: '500 g' });
  expect(context.products).toEqual([panela, { ...cafe, variantId: '500 g' }]);
});

test('adding a list, and an order again', () => {
  const { context, send } = start({ products: copy([panela]) });
  send('ADD', { isCustomList: true, products: [{ products: [cafe] }, { products: [panela] }] });
  expect(context.details.totalPrice).toBe(18000);

  const milk = { id: 'leche', quantity: 4 };
  send('ADD', { isOrderDetail: true, product: [milk, { id: 'panela', quantity: 6 }] });
  expect(context.products).toEqual([{ ...panela, quantity: 6 }, cafe, milk]);
  expect(context.details.totalPrice).toBe(18000);
});

test('each removal takes one line, and the note goes with the last', () => {
  const { context, send } = start({ products: copy([panela, cafe, panela]), observation: 'tocar' });
  send('REMOVE', { product: { id: 'unknown' } });
  send('REMOVE', { product: panela });
  expect(context.products.map(({ id }) => id)).toEqual(['cafe', 'panela']);
  send('REMOVE-UNAVAILABLE', { products: [{ id: 'unknown' }, cafe] });
  expect(context).toMatchObject({ products: [panela], observation: 'tocar' });
  send('REMOVE', { product: panela });
  expect(context).toMatchObject({ products: [], observation: '', details: { totalPrice: 0 } });
});

test("the platform's simulation changes the lines that it knows", () => {
  const { context, send } = start({ products: copy([panela, cafe]) });
  send('EDIT_PRICE', {
    prices: { price: 17000, discount: -1000 },
    cannotBeDelivered: true,
    priceDefinition: [
      { id: '2', priceDefinition: null },
      {
        id: '1',
        priceDefinition: {
          calculatedSellingPrice: 2500,
          total: 7500,
          sellingPrices: [{ quantity: 1 }, { quantity: 2 }],
        },
      },
    ],
  });
  expect(context).toMatchObject({
    details: {
      totalPriceCartSimulation: 17000,
      totalDiscountCartSimulation: 1000,
      cannotBeDelivered: true,
    },
    products: [
      { unitPrice: 2500, priceTotal: 7500, quantity: 3, quantityCartSimulation: 3 },
      { quantity: 1 },
    ],
  });
});

test('an installation is offered, chosen and dropped', () => {
  const { context, send } = start({ products: copy([panela]) });
  const offering = { id: 'i1', name: 'Instalación' };
  const chosen = () => context.products[0]!.selectedOffering;
  const offer = () =>
    send('OFFERINGS', {
      offerings: [
        { id: 'unknown', offerings: [] },
        { id: 'panela', offerings: [offering] },
      ],
    });

  offer();
  expect(context.products[0]).toMatchObject({
    offerings: [offering],
    selectedOffering: { state: false },
  });
  send('SELECTED-OFFERING', { idProduct: 'panela', offering });
  offer();
  expect(chosen()).toEqual({ state: true, ...offering });
  send('DESELECTED-OFFERING', { idProduct: 'panela' });
  expect(chosen()).toEqual({ state: false });
});

test('clearing gives fresh totals each time, and forgets the orders in progress', () => {
  const cleared = {
    totalPrice: 0,
    totalPriceCartSimulation: 0,
    totalDiscount: 0,
    totalPorcentage: 0,
    cannotBeDelivered: false,
  };
  const { context, state, send } = start({ products: copy([panela]), observation: 'tocar' });
  send('SET_USER_ORDER_IN_PROGRESS', { orderId: 'a', value: true, orderPlaced: true });
  send('CLEAR_CART');
  expect(state()).toBe('cartEmpty');
  expect(context).toMatchObject({
    products: [],
    observation: '',
    details: cleared,
    ordersStatuses: { isInProgress: [] },
  });

  send('ADD', {});
  send('EDIT_PRICE', { prices: { price: 5, discount: 1 }, cannotBeDelivered: true });
  send('CLEAR_CART');
  expect(context.details).toEqual(cleared);
});

test('what is told of the cart is kept as it is told', () => {
  const { context, send } = start({});
  const told = { loading: true, customData: { customApps: ['a'] }, observation: 'tocar' };
  for (const type of ['LOADING', 'SET_CUSTOM_DATA', 'OBSERVATION_ORDER']) send(type, told);
  send('SET_PREV_STATE', { state: 2 });
  expect(context).toMatchObject({ ...told, tabbarPrevState: 2 });
});

test('lines from the cloud set the own ones aside', () => {
  const { context, send } = start({ products: copy([panela]) });
  send('FETCH_FROM_CLOUD', { count: 1, products: [cafe] });
  expect(context).toMatchObject({ count: 1, products: [cafe], localProducts: [panela] });
  send('FETCH_FROM_CLOUD', { count: 0 });
  expect(context).toMatchObject({ count: 0, products: [cafe], localProducts: [cafe] });
});

describe('an order in progress', () => {
  const placed = { orderId: 'a', value: true, isDelayed: false, id: 0 };

  test.each<[string, news: object, expected: object]>([
    [
      'gets its status and the start of its countdown',
      { value: true, id: 3, startDate: '2024' },
      { ...placed, id: 3, startDate: '2024' },
    ],
    [
      'ends',
      { value: false, isDelayed: true, id: 0, startDate: '' },
      { ...placed, value: false, isDelayed: true },
    ],
    ['stays as it is without news', {}, placed],
  ])('%s', (_, news, expected) => {
    // A context that was stored before there were such orders.
    const { context, send } = start({ ordersStatuses: undefined });
    send('SET_USER_ORDER_IN_PROGRESS', { orderId: 'b', value: true });
    expect(context.ordersStatuses).toEqual({ isInProgress: [] });

    send('SET_USER_ORDER_IN_PROGRESS', { ...placed, orderPlaced: true, startDate: 'early' });
    send('SET_USER_ORDER_IN_PROGRESS', { orderId: 'a', ...news });
    expect(context.ordersStatuses.isInProgress).toEqual([expected]);
  });

  test('is listed once, beside others', () => {
    const { context, send } = start();
    for (const orderId of ['a', 'a', 'b']) {
      send('SET_USER_ORDER_IN_PROGRESS', { ...placed, orderId, orderPlaced: true });
    }
    expect(context.ordersStatuses.isInProgress).toEqual([placed, { ...placed, orderId: 'b' }]);
  });

  test('that has ended does not begin again, and leaves when its notice is closed', () => {
    const { context, send } = start();
    send('SET_USER_ORDER_IN_PROGRESS', { ...placed, orderPlaced: true });
    send('SET_USER_ORDER_IN_PROGRESS', { orderId: 'a', value: false });
    send('SET_USER_ORDER_IN_PROGRESS', { orderId: 'a', value: true });
    expect(context.ordersStatuses.isInProgress).toEqual([{ ...placed, value: false }]);
    send('REMOVE_USER_ORDER_IN_PROGRESS', { orderId: 'a' });
    expect(context.ordersStatuses.isInProgress).toEqual([]);
  });
});
