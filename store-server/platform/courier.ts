import { hash } from '../catalog/hash';
import { cancelOrder } from '../courier/cancelOrder';
import { colombianTime } from '../courier/colombianTime';
import { drawChat, drawMap, drawTimeline } from '../courier/drawPages';
import { progressOf, type Step } from '../courier/followOrder';
import { merchantOf } from '../courier/merchantOf';
import { planDelivery } from '../courier/planDelivery';
import type { Order } from '../customers/types';
import { json } from '../http/json';
import { Refusal } from '../http/Refusal';
import type { Call, Routes } from '../http/types';
import type { Area } from './area';
import { isOnPlatform, ownOrder, ownPurchase, ownPurchases } from './ownOrders';
import { presentOrder, presentWindow } from './presentOrder';

const base = '/v1/api/courierservice/orders/:id';
const unset = '--/--/-- - --:--:--';

/** A step as the courier tells it. Its id is the same for as long as it stands so. */
const presentStep = (order: Order, { name, start, end }: Step, index: number) => ({
  name,
  checked: !!end,
  start_date: start?.toISOString() ?? unset,
  end_date: end?.toISOString() ?? unset,
  id: order.sequence * 10 + index * 2 + (end ? 2 : 1),
});

/** An order that is on its way, or was. Nobody follows one that was cancelled. */
function followed(call: Call): Order {
  const order = ownOrder(call, call.params.id!);
  if (order.canceled) throw new Refusal(404, 'El pedido fue cancelado');
  return order;
}

const stepsOf = (order: Order, { store }: Call) =>
  progressOf(order, store).steps.map((step, index) => presentStep(order, step, index));

const nobody = { first_name: '', last_name: '' };
const pickers = [
  { first_name: 'Luz Marina', last_name: 'Ospina' },
  { first_name: 'Jhon Fredy', last_name: 'Cárdenas' },
];
const drivers = [
  { first_name: 'Andrés Felipe', last_name: 'Quintero' },
  { first_name: 'Yuliana', last_name: 'Mosquera' },
];
const oneOf = <One>(people: One[], { id }: Order) => people[hash(id) % people.length]!;

const pages = { map: drawMap, timeline: drawTimeline, chat: drawChat };

const pageRoutes: Routes = Object.fromEntries(
  Object.entries(pages).flatMap(([name, draw]) => [
    [
      `GET ${base}/${name}`,
      (call: Call) => json({ url: `${call.url.origin}/seguimiento/${followed(call).key}/${name}` }),
    ],
    [
      `GET /seguimiento/:key/${name}`,
      (call: Call) => {
        const order = call.store.orders.find(({ key }) => key === call.params.key);
        if (!order) throw new Refusal(404, 'No conocemos este pedido');
        return draw(order, call.store);
      },
    ],
  ]),
);

/** Who brings orders, and how far they are. */
export const courier: Area = {
  routes: {
    ...pageRoutes,

    [`GET ${base}/status`]: (call) => {
      const order = followed(call);
      const { begun } = progressOf(order, call.store);
      return json(stepsOf(order, call)[Math.max(0, begun - 1)]);
    },
    [`GET ${base}/steps`]: (call) => json(stepsOf(followed(call), call)),
    [`GET ${base}/deliveries`]: (call) =>
      json({ code: 200, result: stepsOf(followed(call), call) }),
    [`GET ${base}/picker`]: (call) => {
      const order = followed(call);
      const { begun, isDelivered } = progressOf(order, call.store);
      return json(begun && !isDelivered ? oneOf(pickers, order) : nobody);
    },
    [`GET ${base}/driver`]: (call) => {
      const order = followed(call);
      const { begun, isDelivered } = progressOf(order, call.store);
      return json(begun > 1 && !isDelivered ? oneOf(drivers, order) : nobody);
    },

    'POST /api/checkout/pub/orders/:id/user-cancel-request': (call) => {
      cancelOrder(ownOrder(call, call.params.id!), call.store);
      return json({ orderId: call.params.id });
    },

    'GET /v1/api/userservice/orders': (call) =>
      json({
        result: ownPurchases(call)
          .reverse()
          .map((order) => presentEntry(order, call)),
      }),

    'GET /v1/api/userservice/order': (call) =>
      json({
        result: presentRecord(ownPurchase(call, call.url.searchParams.get('order') ?? ''), call),
      }),
  },
};

/** An order as the chain itself knows it. When it was paid isn't among that. */
function presentRecord(order: Order, call: Call) {
  const { paymentData, clientProfileData } = presentOrder(order, call);
  const [payment] = paymentData.transactions[0]!.payments;
  const { start, end, days } = planDelivery(order);
  const { city, state } = order.address;
  return {
    statusId: statusId(order, call),
    originType: order.origin,
    seller: merchantOf(order),
    documentType: `Documento (${clientProfileData.documentType ?? 'CC'})`,
    city: `${city} - ${state}`.toUpperCase(),
    paymentMethod: payment?.paymentSystemName ?? 'No Payment',
    paymentData: payment,
    shippingData: {
      logisticsInfo: [
        {
          shippingEstimate: `${days}bd`,
          shippingEstimateDate: end.toISOString(),
          deliveryWindow: presentWindow({ start, end }),
        },
      ],
    },
  };
}

/** Confirmed, being picked, on its way, delivered or cancelled: the chain numbers them so. */
function statusId(order: Order, { store }: Call): 1 | 2 | 3 | 4 | 6 {
  const { begun, isDelivered } = progressOf(order, store);
  if (order.canceled) return 6;
  if (isDelivered) return 4;
  return begun > 1 ? 3 : begun ? 2 : 1;
}

const months =
  'enero febrero marzo abril mayo junio julio agosto septiembre octubre noviembre diciembre'.split(
    ' ',
  );

/** An order in the chain's list, which has those of all its shops. */
function presentEntry(order: Order, call: Call) {
  const day = colombianTime(order.date).toISOString().slice(0, 10);
  const [year, month, date] = day.split('-').map(Number);
  return {
    orderId: isOnPlatform(order) ? order.id : Number(order.id),
    orderDate: `${date} de ${months[month! - 1]} de ${year}`,
    date: day.replaceAll('-', '/'),
    orderMedia: order.origin,
    orderTotal: presentOrder(order, call).value / 100,
    statusId: statusId(order, call),
    seller: merchantOf(order),
    salesChannel: order.cart.salesChannel,
  };
}
