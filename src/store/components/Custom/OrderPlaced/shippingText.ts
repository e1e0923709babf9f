import { formattedNumber } from '@/state/orders/amounts';

/** What the delivery costs, from cents. */
export const shippingText = (shippingValue: number): string =>
  shippingValue === 0 ? 'Gratis' : `$${formattedNumber(shippingValue)}`;
