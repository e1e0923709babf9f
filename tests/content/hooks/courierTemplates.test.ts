/*
 * Describes the hooks that follow an order as a table for testTemplates, then checks how the
 * readers in courier tell their outcomes apart. Each row buys first, because the paths contain the
 * order's number. The clock of the courier decides how far the order has come, so the expected
 * steps depend on how many minutes it was moved ahead.
 */
import { placeOrder } from '@/state/orders/testing/placeOrder';
import { readPerson, readStatus, readSteps } from '@/state/tracking/courier';

import { openApp, type TestedApp } from './openApp';
import { ana, openShop } from './openShop';
import { type Expected, someText, testTemplates } from './testTemplates';

const shop = openShop();
const { email, password } = ana;

/** The first purchase in a store always has this number. */
const orderId = '1400000500001-01';
/**
 * The fixed number means that a test may count on it only for the first order, so each buys once.
 */
const env = { orderId };

/** Ana has signed in, and buys in the main store, which begins with her order after ten minutes. */
async function buy(app: TestedApp) {
  await app.run('useSignInWithEmailAndPasswordAuthentication', { email, password });
  // The order is placed through the shop's control, not through the app, so no checkout has to run
  // first.
  await placeOrder(shop.control, email, { '9001': 1 });
}
async function beginWithOrder(app: TestedApp) {
  await buy(app);
  // Twelve minutes are past the ten after which the store begins, so picking has started but not
  // ended, and the later steps have no dates.
  await shop.control('PUT', 'courier', { minutesAhead: 12 });
  return { env };
}

const unset = '--/--/-- - --:--:--';
/**
 * The start is a real date while the end is still unset, which is how a step that is under way
 * looks.
 */
const picking = {
  name: 'ALISTAMIENTO',
  checked: false,
  start_date: expect.stringMatching(/^\d{4}-\d\d-\d\dT/),
  end_date: unset,
  id: expect.any(Number),
};
/**
 * Only the end of the address is fixed; what stands before it is left open.
 */
const page = (name: string) => ({ url: expect.stringMatching(`/${name}$`) });

/**
 * Builds a row for hooks that differ only in the last part of the path and in the answer.
 */
const asks = (path: string, answers: object): Expected => ({
  input: beginWithOrder,
  does: [[`GET /v1/api/courierservice/orders/${orderId}/${path}`]],
  answers,
});

testTemplates(shop, {
  getCurrentOrderStatus: asks('status', picking),
  useCurrentOrderStatus: asks('status', picking),
  useOrderStatuses: asks('steps', [
    picking,
    { name: 'DESPACHO', start_date: unset },
    { name: 'LLEGADA A PUNTO' },
    { name: 'ENTREGA', checked: false },
  ]),
  useOrderStatusesNrv: asks('deliveries', {
    code: 200,
    result: [{ name: 'ALISTAMIENTO', end_date: unset }, {}, {}, { name: 'ENTREGA' }],
  }),
  useGetOrderMap: asks('map', page('map')),
  useGetTimelineStatus: asks('timeline', page('timeline')),
  useGetChatDelivery: asks('chat', page('chat')),
  useGetCurrentPicker: asks('picker', { first_name: someText, last_name: someText }),
  useGetCurrentMotorized: asks('driver', { first_name: '' }),

  useGetOrderVtex: {
    input: beginWithOrder,
    does: [[`GET /api/oms/user/orders/${orderId}`]],
    answers: { orderId, merchantName: 'norvantaswl1013', creationDate: someText },
  },
  useOrderDetailNorvanta: {
    // This hook takes the number under input, not env. The pattern lets other parameters come
    // before it, while the word boundary keeps a longer name that ends in "order" from matching.
    input: async (app) => {
      await beginWithOrder(app);
      return { input: { order: orderId } };
    },
    does: [[expect.stringMatching(`^GET /v1/api/userservice/order\\?.*\\border=${orderId}$`)]],
    answers: {
      result: { statusId: 2, originType: 'App Norvanta', city: 'CALI - VALLE DEL CAUCA' },
    },
  },
  useCancelOrder: {
    async input(app) {
      // Only buys, without moving the clock, so the store hasn't begun with the order when it is
      // cancelled. The reason isn't in the input: the hook adds it.
      await buy(app);
      return { env };
    },
    does: [
      [
        `POST /api/checkout/pub/orders/${orderId}/user-cancel-request`,
        { reason: 'Cancelado por el cliente en la app' },
      ],
    ],
    answers: { orderId },
  },
});

test('nobody assigned, a refusal and a lost answer are three things', async () => {
  const app = await openApp(shop.url);
  await buy(app);
  const read = async () => {
    const replies = await Promise.all([
      readPerson(app.hooks, 'useGetCurrentPicker', orderId),
      readSteps(app.hooks, orderId),
      readStatus(app.hooks, orderId),
    ]);
    return replies.map(({ came }) => came);
  };
  // The clock hasn't been moved, so nobody is picking yet. That still counts as an answer, just
  // without a person in it.
  expect(await readPerson(app.hooks, 'useGetCurrentPicker', orderId)).toEqual({
    came: 'answer',
    answer: undefined,
  });

  await shop.lose('courierservice');
  expect(await read()).toEqual(['nothing', 'nothing', 'nothing']);
  // The same reads work again once the fault is gone, so a lost answer leaves nothing behind that
  // blocks them.
  await shop.control('DELETE', 'faults');
  expect(await read()).toEqual(['answer', 'answer', 'answer']);

  // Comes last because the order stays cancelled, and from then on the service refuses all three
  // reads.
  await app.run('useCancelOrder', { env });
  expect(await read()).toEqual(['refusal', 'refusal', 'refusal']);
});
