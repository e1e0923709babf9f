import { formatNumber } from '@/framework/utilities/formatNumber';

/** The price of one unit of measure, with up to two decimals. A text is one that has been rounded. */
export const formatPricePum = (amount: number | string): string =>
  `$ ${formatNumber(Number(amount), typeof amount === 'number' ? 2 : 3)}`;
