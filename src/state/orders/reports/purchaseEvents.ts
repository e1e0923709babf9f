import { logAnalyticsEvent } from '@/device/analytics';
import { logMarketingEvent } from '@/framework/telemetry/logMarketingEvent';

import { priceOfUnit } from '../priceOfUnit';
import type { PlacedOrder } from '../types';

const currency = 'COP';

/** Reports a purchase to both services. A customer's first one is reported by `logFirstPurchaseEvent` instead. */
export function logPurchaseEvent({ ProductSearch: orders }: { ProductSearch?: PlacedOrder[] }) {
  const [first] = orders ?? [];
  if (!orders || !first) return;
  logAnalyticsEvent('purchase', {
    currency,
    transaction_id: first.orderId,
    value: first.value / 100,
    items: reduceItemsAnalytics(orders),
    shipping: getValueFromTotals(first.totals, 'Shipping'),
    tax: getValueFromTotals(first.totals, 'Tax'),
  });
  logMarketingEvent('af_purchase', reduceProductOrderAnalytics(orders));
}

export const logFirstPurchaseEvent = (orders: PlacedOrder[]) =>
  logMarketingEvent('af_first_purchase', reduceProductOrderAnalytics(orders));

/** An amount of an order as the services take it: the shipping in pesos, and everything else in cents. */
export function getValueFromTotals(totals: PlacedOrder['totals'], id: string): number | undefined {
  const value = totals.find((total) => total.id === id)?.value;
  return value !== undefined && id === 'Shipping' ? value / 100 : value;
}

/** The purchase as the analytics service takes it: one item for each order, which is the order's first. */
export const reduceItemsAnalytics = (orders: PlacedOrder[]) =>
  orders.map(({ items: [item] }) => ({
    item_id: item?.id || '0',
    item_name: item?.name,
    price: item?.price?.listPrice ?? 0,
    quantity: item?.quantity,
  }));

/**
 * All orders of a purchase in one record. Its items are only those that are delivered, not those that are picked up.
 */
export function reduceProductOrderAnalytics(orders: PlacedOrder[] = []) {
  if (orders.length === 0) console.error('La lista de pedidos falta o está vacía');
  const items = orders
    .flatMap(({ deliveryParcels }) => deliveryParcels ?? [])
    .flatMap((parcel) => parcel.items ?? []);
  const sum = (amountOf: (order: PlacedOrder) => number | undefined) =>
    orders.reduce((total, order) => total + (amountOf(order) ?? 0), 0);
  return {
    af_order_id: orders.map(({ orderId }) => orderId),
    af_content_id: items.map(({ id }) => id),
    af_content: items.map(({ name }) => name),
    af_price: items.map((item) => priceOfUnit(item, item.price) / 100),
    af_quantity: items.map(({ quantity }) => quantity),
    af_revenue: sum(({ value }) => value / 100),
    af_shipping: sum(({ totals }) => getValueFromTotals(totals, 'Shipping')),
    af_tax: sum(({ totals }) => getValueFromTotals(totals, 'Tax')),
    af_currency: currency,
  };
}
