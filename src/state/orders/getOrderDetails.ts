import type { PlacedOrder, PlacedOrderTotals } from './types';

/** The amounts and the way to pay of each order of a purchase, in the same order. */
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
