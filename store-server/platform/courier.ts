import { cancelOrder, isCanceled } from '../courier/cancelOrder';
import { progressOf, type Step } from '../courier/followOrder';
import { answerChat, drawChat } from '../courier/pages/drawChat';
import { drawMap } from '../courier/pages/drawMap';
import { drawShipment } from '../courier/pages/drawShipment';
import { drawTimeline } from '../courier/pages/drawTimeline';
import { answerLost, type DrawPage } from '../courier/pages/followPage';
import { assignedTo } from '../courier/people';
import { isPartners } from '../courier/planDelivery';
import type { Order } from '../customers/types';
import { json } from '../http/json';
import { Refusal } from '../http/Refusal';
import type { Call, Handler } from '../http/types';
import type { Area } from './area';
import { ownOrder } from './ownOrders';

const base = '/v1/api/courierservice/orders/:id';
const unset = '--/--/-- - --:--:--';

/** Whoever hands an order over forgets to note the hour of every third, from the first one on. */
const isNoted = ({ sequence }: Order, step: Step['name']) => step !== 'ENTREGA' || sequence % 3 > 0;

/** A step as the courier tells it. It gets another id once it has ended. */
const presentStep = (order: Order, { name, start, end }: Step, index: number) => ({
  name,
  checked: !!end,
  start_date: start?.toISOString() ?? unset,
  end_date: (isNoted(order, name) && end?.toISOString()) || unset,
  id: order.sequence * 10 + index * 2 + (end ? 2 : 1),
});

/** An order that the chain's courier brings, or brought: not one that was cancelled, nor a partner's. */
function followed(call: Call): Order {
  const order = ownOrder(call, call.params.id!);
  if (isCanceled(order, call.store)) throw new Refusal(404, 'El pedido fue cancelado');
  if (isPartners(order)) throw new Refusal(404, 'El pedido lo trae otra transportadora');
  return order;
}

const stepsOf = (order: Order, { store }: Call) =>
  progressOf(order, store).steps.map((step, index) => presentStep(order, step, index));

const tellPage =
  (name: string): Handler =>
  (call) =>
    json({ url: `${call.url.origin}/seguimiento/${followed(call).key}/${name}` });

/** Whoever has the address of such a page may see it. */
const showPage =
  (draw: DrawPage): Handler =>
  (call) => {
    const order = call.store.orders.find(({ key }) => key === call.params.key);
    return order ? draw(order, call) : answerLost();
  };

const nobody = { first_name: '', last_name: '' };

/** The courier's services: who brings orders, and how far they are. */
export const courier: Area = {
  routes: {
    [`GET ${base}/status`]: (call) => {
      const order = followed(call);
      const { begun } = progressOf(order, call.store);
      return json(stepsOf(order, call)[Math.max(0, begun - 1)]);
    },
    [`GET ${base}/steps`]: (call) => json(stepsOf(followed(call), call)),
    [`GET ${base}/deliveries`]: (call) =>
      json({ code: 200, result: stepsOf(followed(call), call) }),
    [`GET ${base}/picker`]: (call) => json(assignedTo(followed(call), call.store).picker ?? nobody),
    [`GET ${base}/driver`]: (call) => json(assignedTo(followed(call), call.store).driver ?? nobody),

    [`GET ${base}/map`]: tellPage('map'),
    [`GET ${base}/timeline`]: tellPage('timeline'),
    [`GET ${base}/chat`]: tellPage('chat'),
    'GET /seguimiento/:key/map': showPage(drawMap),
    'GET /seguimiento/:key/timeline': showPage(drawTimeline),
    'GET /seguimiento/:key/chat': showPage(drawChat),
    'POST /seguimiento/:key/chat': showPage(answerChat),
    'GET /seguimiento/:key/shipment': showPage(drawShipment),

    'POST /api/checkout/pub/orders/:id/user-cancel-request': (call) => {
      cancelOrder(ownOrder(call, call.params.id!), call.store);
      return json({ orderId: call.params.id });
    },
  },
};
