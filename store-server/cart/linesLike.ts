import type { Line } from './types';

/** The bought lines of the same SKU and seller: an offer for several units makes two of them. */
export const linesLike = ({ sku, seller }: Pick<Line, 'sku' | 'seller'>, lines: Line[]): Line[] =>
  lines.filter((line) => line.sku === sku && line.seller === seller && !line.isGift);

export const unitsOf = (lines: Line[]): number =>
  lines.reduce((sum, { quantity }) => sum + quantity, 0);
