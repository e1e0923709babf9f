import { formatNumber } from '@/framework/utilities/formatNumber';

import { formatPrice } from '../catalog/prices';

/** Whole pesos of what the platform counts in cents; nothing where an order lacks the amount. */
export const priceOfCents = (cents?: number): string =>
  cents === undefined ? '' : formatPrice(cents / 100);

/** Cents as pesos, with what they have below a peso and without a sign for money. */
export const formattedNumber = (cents: number): string => formatNumber(cents / 100, 2);
