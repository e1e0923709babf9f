import { formatNumber } from '@/framework/utilities/formatNumber';
import { formatPesos } from '@/framework/utilities/formatPesos';

/** Whole pesos; cents are cut off. */
export const formatPrice = (amount: number): string => formatPesos(Math.trunc(amount));

/** The same of what the platform counts in cents; nothing where an order lacks the amount. */
export const priceOfCents = (cents?: number): string =>
  cents === undefined ? '' : formatPrice(cents / 100);

/** Cents as pesos, with what they have below a peso and without a sign for money. */
export const formattedNumber = (cents: number): string => formatNumber(cents / 100, 2);
