import type { PlacedOrder, PlacedOrderTotals } from './types';

/** What each order of a purchase comes to, in the same order. */
export const getOrderDetails = (orders?: PlacedOrder[]): PlacedOrderTotals[] | undefined =>
  orders?.map(({ totals, paymentData }) => {
    const valueOf = (id: string) => totals.find((total) => total.id === id)?.value;
    return {
      itemsValue: valueOf('Items'),
      shippingValue: valueOf('Shipping'),
      discountsValue: valueOf('Discounts'),
      paymentMethod: paymentData?.transactions?.[0]?.payments?.[0]?.paymentSystemName,
    };
  });
