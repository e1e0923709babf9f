import type { Offer } from './types';

const discounts = [0.1, 0.15, 0.2, 0.25, 0.3, 0.4];

/** What the SKUs of one product cost today. They are marked down together. */
export function makeOffers(listPrices: number[], chance: () => number): Offer[] {
  const discount = chance() < 0.2 ? discounts[Math.floor(chance() * discounts.length)]! : 0;
  const hasCardPrice = chance() < 0.1;
  const isMultibuy = chance() < 0.1 && !discount && listPrices.every((price) => price < 30_000);

  return listPrices.map((listPrice) => {
    const price = toTag(listPrice * (1 - discount));
    return {
      price,
      listPrice,
      cardPrice: hasCardPrice ? toTag(price * 0.9) : undefined,
      payLess: isMultibuy ? { pay: 2, get: 3 } : undefined,
      stock: countStock(chance),
    };
  });
}

/** Nobody writes 1.614.915 on a price tag. */
function toTag(amount: number) {
  const step = amount < 100_000 ? 10 : 100;
  return Math.round(amount / step) * step;
}

/** One in twenty is sold out, and another one nearly. */
function countStock(chance: () => number) {
  const luck = chance();
  if (luck < 0.05) return 0;
  return Math.ceil(chance() * (luck < 0.1 ? 4 : 200));
}
