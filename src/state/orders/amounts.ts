import { formatNumber } from '@/framework/utilities/formatNumber';

import { formatPrice } from '../catalog/prices';

/** Whole pesos of what the platform counts in cents; nothing where an order lacks the amount. */
export const priceOfCents = (cents?: number): string =>
  cents === undefined ? '' : formatPrice(cents / 100);

/** Cents as pesos, with up to two decimals and without a currency sign. */
export const formattedNumber = (cents: number): string => formatNumber(cents / 100, 2);
