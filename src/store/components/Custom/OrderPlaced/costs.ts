import { formattedNumber } from '@/state/orders/amounts';

import type { OrderDetailProps } from './OrderDetail';

/** What the delivery costs, from cents. */
export const shippingText = (shippingValue: number): string =>
  shippingValue === 0 ? 'Gratis' : `$${formattedNumber(shippingValue)}`;

/** Old orders know only what they cost in all. */
export const knowsCosts = ({ data, index }: OrderDetailProps): boolean =>
  data[index]?.totals.length !== 0;
