import { openTestStore } from '../testing/openTestStore';

const [rice, coffee] = ['9001', '9002'];
const { send, visit, ask, signIn } = openTestStore();
beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
});

const card = {
  method: 'card',
  cardNumber: '5555 5555 5555 4444',
  cardExpiry: '12/90',
  cardCode: 1,
};
const goodCard = { ...card, cardCode: 123, installments: 3 };
const address = { street: 'Calle 10 # <b>5-20', city: 'Medellín', geoCoordinates: [-75.57, 6.21] };

/** A cart with an address, and the cookie that names it. */
async function fillCart({ sku = coffee, quantity = 3, sc = '1', email = 'ana@example.co' } = {}) {
  const { orderFormId } = (await send('POST', `/api/checkout/pub/orderForm?sc=${sc}`)).body;
  const add = `mutation ($id: ID, $items: [ItemInput]) {
    addToCart(orderFormId: $id, items: $items) { id }
  }`;
  await ask('', add, { id: orderFormId, items: [{ id: sku, quantity, seller: '1' }] });
  const attachments = `/api/checkout/pub/orderForm/${orderFormId}/attachments`;
  await send('POST', `${attachments}/shippingData`, { selectedAddresses: [address] });
  await send('POST', `${attachments}/clientProfileData`, { email });
  return { orderFormId, cookie: `checkout.vtex.com=__ofid=${orderFormId}` };
}
const open = ({ orderFormId = '', cookie = '' }) =>
  visit(`/checkout/?orderFormId=${orderFormId}&channelId=app`, cookie);
const pay = ({ orderFormId = '', cookie = '' }, form = {}) =>
  visit('/checkout/pay', cookie, { orderFormId, total: 2580000, method: 'cash', ...form });
const placed = expect.stringMatching(/^\/checkout\/orderPlaced\/\?og=\d+$/);
const ordersOf = async (cookie: string) =>
  (await send('GET', '/api/oms/user/orders', undefined, cookie)).body.list;

test('a browser sees the cart of its own cookie, with whatever people wrote as text', async () => {
  const cart = await fillCart();
  const page = await open(cart);
  expect(page).toMatchObject({ status: 200, text: expect.stringContaining('$ 25.800') });
  expect(page.text).toContain('Calle 10 # &lt;b&gt;5-20');
  expect((await open(cart)).text).toBe(page.text);

  const other = await fillCart();
  expect((await open({ ...cart, cookie: '' })).status).toBe(404);
  expect((await open({ ...cart, cookie: other.cookie })).status).toBe(404);
  expect((await pay({ ...cart, cookie: other.cookie })).status).toBe(404);
  // What another site sends in the customer's name can't know the cart.
  expect((await pay({ cookie: cart.cookie })).status).toBe(404);
});

test('a guest says where the confirmation goes, pays once, and reads the order with an account', async () => {
  const cart = await fillCart({ email: '' });
  expect(await pay(cart)).toMatchObject({ leadsTo: `/checkout/?orderFormId=${cart.orderFormId}` });
  const { orderFormId } = cart;
  await visit('/checkout/email', cart.cookie, { orderFormId, email: 'nobody' });
  expect((await open(cart)).text).toContain('Escribe un correo');
  await visit('/checkout/email', cart.cookie, { orderFormId, email: 'Ana@example.co ' });

  const [first, second] = await Promise.all([pay(cart), pay(cart)]);
  expect(first).toMatchObject({ status: 303, leadsTo: placed });
  expect(second).toEqual(first);
  const group = first.leadsTo.split('=')[1]!;
  expect((await visit(first.leadsTo)).text).toContain(group);
  expect((await open(cart)).text).toContain('ya está pagado');

  const ana = await signIn('ana@example.co');
  expect(await ordersOf(ana)).toEqual([expect.objectContaining({ orderId: `${group}-01` })]);
  const eva = await signIn('eva@example.co');
  expect(await ordersOf(eva)).toEqual([]);

  // A profile that begins with a purchase has no id, and is named by its address.
  const ids = [await ask(ana, '{ profile { id } }'), await ask(eva, '{ profile { id } }')];
  expect(ids).toEqual([{ id: null }, { id: expect.any(String) }]);
  const account = '/v1/api/userservice/account/ana@example.co';
  expect((await send('DELETE', account, undefined, eva)).status).toBe(403);
  expect((await send('DELETE', account, undefined, ana)).status).toBe(200);
});

test('the sign-in says who buys, and the card is there next time', async () => {
  const eva = await signIn('eva@example.co', { documentType: 'CC' });
  const cart = await fillCart();
  const cookie = `${cart.cookie}; ${eva}`;
  const documentType = '(CC)Cédula de ciudadanía';
  const buyer = `/api/checkout/pub/orderForm/${cart.orderFormId}/attachments/clientProfileData`;
  await send('POST', buyer, { documentType });
  await pay({ ...cart, cookie }, goodCard);

  const [{ orderId }] = await ordersOf(eva);
  const order = (await send('GET', `/api/oms/user/orders/${orderId}`, undefined, eva)).body;
  expect(order.clientProfileData.email).toBe('eva@example.co');
  expect(order.paymentData.transactions[0].payments).toEqual([
    expect.objectContaining({
      paymentSystemName: 'Mastercard',
      group: 'creditCard',
      lastDigits: '4444',
      installments: 3,
      value: 2580000,
    }),
  ]);
  const profile = '{ profile(customFields: "documentType") { customFields { value } } }';
  expect(await ask(eva, profile)).toEqual({ customFields: [{ value: documentType }] });
  expect((await visit('/account', eva)).text).toContain('Mastercard •••• 4444');
  expect((await visit('/account')).text).toContain('Inicia sesión');
  expect(JSON.stringify((await send('GET', '/_store/log')).body)).not.toContain('5555');
});

test.each([
  ['another total than the one they saw', { total: 1 }, 'El total cambió'],
  ['no way to pay', { method: '' }, 'Elige cómo'],
  ['a card with a slip', { ...goodCard, cardNumber: '5555555555554443' }, 'el número'],
  ['an old card', { ...goodCard, cardExpiry: '01/20' }, 'la fecha'],
  ['a card without its code', card, 'el código'],
  ['a card that its bank refuses', { ...goodCard, cardNumber: '4000000000000002' }, 'no aprobó'],
])('who pays with %s is told so, and pays nothing', async (_, form, text) => {
  const cart = await fillCart();
  const { leadsTo } = await pay(cart, form);
  expect((await visit(leadsTo, cart.cookie)).text).toContain(text);
  expect((await open(cart)).text).toContain(text);
  expect((await pay(cart)).leadsTo).toEqual(placed);
});

const segment = (channel: string) => btoa(JSON.stringify({ channel }));
test.each([
  [
    'the shelf is empty by now',
    '1',
    '',
    () => send('PUT', `/_store/stock/${rice}`, { stock: 1 }),
    'Solo puedes llevar 1',
  ],
  [
    'the express store sells fewer',
    '5',
    '',
    () => send('PUT', '/_store/express', { productsLimit: 2 }),
    '2 unidades',
  ],
  [
    'the express store has closed',
    '5',
    '',
    () => send('PUT', '/_store/express', { hours: null }),
    'cerrado',
  ],
  [
    'the session is in another store',
    '1',
    `; vtex_segment=${segment('5')}`,
    () => {},
    'otra tienda',
  ],
  ['the session is in the same store', '5', `; vtex_segment=${segment('5')}`, () => {}, ''],
])('whether a cart can be paid when %s', async (_, sc, session, change, obstacle) => {
  const cart = await fillCart({ sku: rice, sc });
  cart.cookie += session;
  await change();
  const { text } = await open(cart);
  const total = /name="total" value="(\d+)"/.exec(text)![1];
  const { leadsTo } = await pay(cart, { total });
  if (obstacle) expect(text).toContain(obstacle);
  expect(leadsTo).toEqual(obstacle ? expect.not.stringContaining('orderPlaced') : placed);
});

describe('at the bank', () => {
  /** Sends a customer there; resolves to what the bank's page was asked with. */
  async function goToBank(cart: { orderFormId: string; cookie: string }) {
    const { text } = await pay(cart, { method: 'pse' });
    const leadsTo = /href="(.*?)"/.exec(text)![1]!.replace('&amp;', '&');
    const { origin, searchParams } = new URL(leadsTo);
    const payment = searchParams.get('payment')!;
    const decide = async (decision: string) =>
      (await visit(`${origin}/pse/`, '', { payment, decision })).leadsTo;
    return { leadsTo, decide };
  }

  test('whoever approves has bought once, however often they come back', async () => {
    const cart = await fillCart();
    const { leadsTo, decide } = await goToBank(cart);
    expect(leadsTo).toMatch(/^http:\/\/127\.0\.0\.1:\d+\/pse\/.*\/orderPlaced\/\?og=\d+$/);
    expect(await visit(leadsTo)).toMatchObject({ status: 200 });

    const back = await decide('approved');
    expect(back).toMatch(/^http:\/\/localhost:\d+\/checkout\/bankReturn/);
    // In a frame, the browser brings no cookies along.
    const end = await visit(back);
    expect(end.leadsTo).toEqual(placed);
    expect(leadsTo).toContain(end.leadsTo);
    expect(await visit(back)).toEqual(end);
    expect(await ordersOf(await signIn('ana@example.co'))).toHaveLength(1);
  });

  test.each([
    ['refuses', 'refused', () => {}, 'no aprobó'],
    [
      'approves what nobody can have any more',
      'approved',
      () => send('PUT', `/_store/stock/${coffee}`, { stock: 0 }),
      'te devuelve',
    ],
  ])('whoever %s is told so at the checkout', async (_, decision, meanwhile, text) => {
    const cart = await fillCart();
    const { decide } = await goToBank(cart);
    await meanwhile();
    const back = await decide(decision);
    expect(await visit(back)).toMatchObject({ status: 200, text: expect.stringContaining(text) });
    // Changing their mind at the bank comes too late.
    await decide('approved');
    expect((await visit(back)).leadsTo).toBe('');
    expect((await open(cart)).status).toBe(200);
  });
});
