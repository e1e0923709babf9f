import { formattedNumber } from '@/state/orders/amounts';

import type { OrderDetailProps } from './OrderDetail';

/** What customers read of a delivery's price, which is given in cents. */
export const shippingText = (shippingValue: number): string =>
  shippingValue === 0 ? 'Gratis' : `$${formattedNumber(shippingValue)}`;

/** Whether an order has its costs one by one. Old orders have only the total. */
export const knowsCosts = ({ data, index }: OrderDetailProps): boolean =>
  data[index]?.totals.length !== 0;
