import { hash } from '../catalog/hash';
import { isCanceled } from '../courier/cancelOrder';
import { colombianDay, writtenDay } from '../courier/colombianTime';
import { progressOf } from '../courier/followOrder';
import { merchantOf } from '../courier/merchantOf';
import { isExpress, isPartners, planDelivery } from '../courier/planDelivery';
import { documentCode } from '../customers/documentCode';
import type { Order } from '../customers/types';
import type { Call } from '../http/types';
import type { Area } from './area';
import { userService } from './chainServices';
import { isOnPlatform, ownPurchase, ownPurchases } from './ownOrders';
import { presentOrder, presentWindow } from './presentOrder';

/** What the chain itself knows of orders, in its own shapes. It has those of all its shops. */
export const chainOrders: Area = {
  routes: {
    'GET /v1/api/userservice/orders': userService((call) => {
      const orders = ownPurchases(call).reverse();
      return orders.length ? { result: orders.map((order) => presentEntry(order, call)) } : {};
    }),
    'GET /v1/api/userservice/order': userService((call) => ({
      result: presentRecord(ownPurchase(call, call.url.searchParams.get('order') ?? ''), call),
    })),
  },
};

/** Confirmed, being picked, on its way, delivered or cancelled: the chain numbers them so. */
function statusId(order: Order, { store }: Call): 1 | 2 | 3 | 4 | 6 {
  const { begun, isDelivered } = progressOf(order, store);
  if (isCanceled(order, store)) return 6;
  if (isDelivered) return 4;
  return begun > 1 ? 3 : begun ? 2 : 1;
}

function presentEntry(order: Order, call: Call) {
  return {
    orderId: isOnPlatform(order) ? order.id : Number(order.id),
    orderDate: writtenDay(order.date),
    date: colombianDay(order.date).replaceAll('-', '/'),
    orderMedia: order.origin,
    orderTotal: presentOrder(order, call).value / 100,
    statusId: statusId(order, call),
    seller: merchantOf(order),
    salesChannel: order.cart.salesChannel,
  };
}

/** One order in full. The service doesn't say when it was paid. */
function presentRecord(order: Order, call: Call) {
  const { paymentData, clientProfileData } = presentOrder(order, call);
  const [payment] = paymentData.transactions[0]!.payments;
  const { city, state } = order.address;
  return {
    statusId: statusId(order, call),
    originType: order.origin,
    seller: merchantOf(order),
    documentType: `Documento (${documentCode(clientProfileData.documentType) || 'CC'})`,
    city: `${city} - ${state}`.toUpperCase(),
    paymentMethod: payment?.paymentSystemName ?? 'No Payment',
    paymentData: payment,
    ...presentDelivery(order, call),
  };
}

/**
 * The chain brings its own goods itself: at an hour, or right away. A partner has them carried, and nobody knows when
 * they come.
 */
function presentDelivery(order: Order, { url, store }: Call) {
  const logisticsInfo = planDelivery(order, store).map(({ start, end, days }) => ({
    shippingEstimate: isExpress(order) ? '15m' : `${days}bd`,
    shippingEstimateDate: end.toISOString(),
    ...(!isExpress(order) &&
      !isPartners(order) && { deliveryWindow: presentWindow({ start, end }) }),
  }));
  if (!isPartners(order)) return { shippingData: { logisticsInfo } };
  const carrier = 'Envíos del Valle';
  return {
    guia: String(hash(order.id)),
    transportadora: carrier,
    seguimiento: `${url.origin}/seguimiento/${order.key}/shipment`,
    shippingData: {
      logisticsInfo: logisticsInfo.map((part) => ({ ...part, deliveryCompany: carrier })),
    },
  };
}
