import type { Offer, Shelf } from '../catalog/types';
import { linesLike, unitsOf } from './linesLike';
import { newId } from './newId';
import { soldBy } from './soldBy';
import type { Line } from './types';

/**
 * Puts the units that an offer makes cheaper on a line of their own: with "Paga 2 lleva 3" one in every full three.
 * Units that have other services stay apart.
 */
export const splitOffers = (lines: Line[], shelf: Shelf): Line[] =>
  lines.flatMap((line) => {
    const payLess = soldBy(line.seller, line.sku, shelf)?.sku.offer.payLess;
    if (!payLess || line.isGift) return [line];
    const alike = linesLike(line, lines);
    return alike[0] === line ? split(alike, payLess) : [];
  });

function split(lines: Line[], { pay, get }: NonNullable<Offer['payLess']>): Line[] {
  let left = Math.floor(unitsOf(lines) / get) * (get - pay);
  const services = [...new Set(lines.map((line) => String(line.services)))];
  return services.reduceRight<Line[]>((after, chosen) => {
    const parts = lines.filter((line) => String(line.services) === chosen);
    const units = unitsOf(parts);
    const cheaper = Math.min(left, units);
    left -= cheaper;
    const split = [
      { quantity: units - cheaper, isCheaper: false },
      { quantity: cheaper, isCheaper: true },
    ].filter(({ quantity }) => quantity > 0);
    const idOf = (place: number) => parts[place]?.uniqueId ?? newId().toUpperCase();
    return [
      ...split.map((part, place) => ({ ...parts[0]!, ...part, uniqueId: idOf(place) })),
      ...after,
    ];
  }, []);
}
