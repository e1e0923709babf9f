/*
 * Exercises the region lookup, the shipping attachment and the order route through the `send` of
 * one test store. The tests go from where a sales channel delivers, to which of several addresses
 * becomes a cart's destination, to whether an order can be placed there. Those that need a cart
 * create it first and reuse its orderFormId in later calls.
 */
import { openTestStore } from '../testing/openTestStore';

const { send } = openTestStore();
const regions = '/api/checkout/pub/regions?country=Col&geoCoordinates=';

// The same point in Soacha is served in sales channel 1 and not in 5, so the answer must depend on
// both values. The rows for Bogotá show that 5 does deliver somewhere.
test.each([
  ['Bogotá', '-74.107;4.6493', 1, true],
  ['Bogotá', '-74.107;4.6493', 5, true],
  ['Soacha', '-74.2164;4.5872', 1, true],
  ['Soacha', '-74.2164;4.5872', 5, false],
])('%s: %s in the store %i', async (_, point, sc, isServed) => {
  const { body } = await send('GET', `${regions}${point}&sc=${sc}`);
  // The region is listed whether or not it is served. Only its `sellers` tell the difference, so
  // counting regions would prove nothing.
  expect(body.some(({ sellers }: { sellers: unknown[] }) => sellers.length > 0)).toBe(isServed);
});

// "-74.107" splits into one number instead of two, which must end in a 400 and not in an empty
// region.
test('no point lies in no region', async () => {
  expect((await send('GET', `${regions}-74.107`)).status).toBe(400);
});

test("an order goes to the first of its cart's attached addresses", async () => {
  const { orderFormId } = (await send('POST', '/api/checkout/pub/orderForm')).body;
  const attach = (...selectedAddresses: object[]) =>
    send('POST', `/api/checkout/pub/orderForm/${orderFormId}/attachments/shippingData`, {
      clearAddressIfPostalCodeNotFound: false,
      selectedAddresses,
    });
  const home = { addressId: 'home', street: 'Calle 5', geoCoordinates: [-74.1, 4.6] };

  // `cacheId` and `secret` aren't fields of an address. The exact comparison below fails if either
  // is kept or sent back.
  const { body } = await attach({ ...home, cacheId: 'c1', secret: '1' }, { addressId: 'work' });
  expect(body.orderFormId).toBe(orderFormId);
  expect(body.shippingData).toEqual({
    address: { ...home, id: 'home', isDisposable: false },
    selectedAddresses: [body.shippingData.address],
    availableAddresses: [body.shippingData.address, expect.objectContaining({ id: 'work' })],
  });

  // Coordinates sent as two texts must come back as numbers.
  const asTexts = await attach({ ...home, geoCoordinates: ['-74.1', '4.6'] });
  expect(asTexts.body.shippingData.address.geoCoordinates).toEqual([-74.1, 4.6]);
  // Only the session takes both numbers in one text.
  expect((await attach({ ...home, geoCoordinates: '-74.1,4.6' })).status).toBe(400);
});

test('where the stores send appliances alone, a cart keeps its rice and nobody can buy it', async () => {
  const { orderFormId } = (await send('POST', '/api/checkout/pub/orderForm?sc=1')).body;
  const cart = `/api/checkout/pub/orderForm/${orderFormId}`;
  // Five pieces cover the single one put in the cart, so a shortage of 9003 can't explain a
  // refusal.
  await send('PUT', '/_store/stock/9003', { stock: 5 });
  await send('POST', '/_v/private/graphql/v1', {
    query: `mutation addToCart($items: [ItemInput]) {
      addToCart(orderFormId: "${orderFormId}", items: $items) { id }
    }`,
    variables: { items: ['9001', '9003'].map((id) => ({ id, quantity: 1, seller: '1' })) },
  });
  // The answer lists availabilities in the order of the cart's lines, here 9001 and then 9003.
  const sendTo = async (postalCode: string) => {
    const selectedAddresses = [{ addressId: 'home', street: 'Calle 5', postalCode }];
    const { body } = await send('POST', `${cart}/attachments/shippingData`, { selectedAddresses });
    return body.items.map(({ availability }: { availability: string }) => availability);
  };
  expect(await sendTo('91001')).toEqual(['cannotBeDelivered', 'available']);
  const buy = () => send('POST', '/_store/orders', { orderFormId, email: 'ana@example.co' });
  // One line that can't be delivered blocks the whole order, although 9003 is available. After the
  // move to 11001 the same cart, with the same lines, can be bought.
  expect((await buy()).status).toBe(409);
  expect(await sendTo('11001')).toEqual(['available', 'available']);
  expect((await buy()).status).toBe(200);
});
