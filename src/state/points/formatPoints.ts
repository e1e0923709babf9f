import { formatNumber } from '@/framework/utilities/formatNumber';

/** Points as the programme writes them: unlike a price, a number of four digits has no dot. */
export const formatPoints = (points: number): string =>
  Math.abs(points) < 10_000 ? String(points) : formatNumber(points);
