import { formatNumber } from '@/framework/utilities/formatNumber';

import type { ShownProduct } from './types';

/** The price of one unit of measure, with up to two decimals. A text has been rounded before. */
export const formatPricePum = (amount: number | string): string =>
  `$ ${formatNumber(Number(amount), typeof amount === 'number' ? 2 : 3)}`;

/** "Gramo a $ 12", for products that tell it. */
export const unitPriceText = ({
  unitMeasurement,
  pum,
}: Pick<ShownProduct, 'unitMeasurement' | 'pum'>): string | undefined =>
  unitMeasurement && pum ? `${unitMeasurement} a ${formatPricePum(pum)}` : undefined;
