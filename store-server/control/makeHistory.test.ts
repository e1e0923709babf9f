/*
 * Signs in a customer with sixty generated orders and reads them back over HTTP, as a full list,
 * by pages, as a GraphQL order group and one by one.
 */
import { openTestStore } from '../testing/openTestStore';

const { send, ask, signIn } = openTestStore();

test('a customer can have bought for months, in each state and everywhere that the chain sells', async () => {
  // Sixty is 14 recent purchases and 46 earlier ones, enough to run through the 11 earlier kinds
  // four times.
  const ana = await signIn('ana@example.co', { orders: 60 });
  const { result } = (await send('GET', '/v1/api/userservice/orders', undefined, ana)).body;
  const search = async (page: number) =>
    (await send('GET', `/api/oms/user/orders?page=${page}`, undefined, ana)).body;
  const { list, paging } = await search(1);
  const valuesOf = (name: string, entries: any[] = result) => [
    ...new Set(entries.map((entry) => entry[name])),
  ];

  expect(result).toHaveLength(60);
  expect(valuesOf('statusId').sort()).toEqual([1, 2, 3, 4, 6]);
  const express = result.filter(({ salesChannel }: any) => salesChannel === '5');
  expect(valuesOf('statusId', express).sort()).toEqual([1, 2, 3, 4, 6]);
  expect(valuesOf('orderMedia').sort()).toEqual([
    'App Norvanta',
    'Kiosko',
    'Telefónico',
    'Tienda',
    'Vrumo Norvanta',
    'Whatsapp',
    'norvanta.example',
  ]);

  // The platform tells fifteen at a time, the newest first.
  const dates = [...list, ...(await search(2)).list].map(({ creationDate }) => creationDate);
  expect(dates).toHaveLength(30);
  expect(dates).toEqual([...dates].sort().reverse());
  // Needs a total that 15 doesn't divide: with 45 the last page would hold 15 orders, while the
  // remainder is 0.
  expect((await search(paging.pages)).list).toHaveLength(paging.total % 15);

  // One that is picked comes in two parts.
  const parcels =
    '{ orderGroup(orderGroup: "1400000500052") { orders { deliveryParcels { price } } } }';
  // The oldest order is booked first, so the one with the appliance, ninth from the newest, is the
  // 52nd of sixty, as its number ends. Another count at sign-in would shift it.
  expect((await ask(ana, parcels)).orders[0].deliveryParcels).toHaveLength(2);

  // The platform knows nothing of what was bought in a shop.
  const read = async (orderId: string) =>
    (await send('GET', `/api/oms/user/orders/${orderId}`, undefined, ana)).status;
  const inShop = result.find(({ orderMedia }: any) => orderMedia === 'Tienda');
  expect(await read(inShop.orderId)).toBe(404);
  expect(await read(list[0].orderId)).toBe(200);
});
