import type { CardDiscount, Offer } from './types';

const discounts = [0.1, 0.15, 0.2, 0.25, 0.3, 0.4];

/** The platform's price tables: the chain's own card, and a partner's for groceries and appliances. */
const cardTables = ['tablapreciostcn', 'tablaprecioscodensa', 'tablaprecioscodensa electro'];

/** Of offers for three units some make the third one cheaper, and others give it away, under several names. */
const multibuys = [
  { percent: 50 },
  { percent: 50 },
  {},
  { name: 'Lleva 3 - Paga 2' },
  { name: 'Dic25 Paga 2 - Lleva 3' },
];

/** What the SKUs of one product cost today. They are marked down together. */
export function makeOffers(listPrices: number[], chance: () => number): Offer[] {
  const discount = chance() < 0.2 ? discounts[Math.floor(chance() * discounts.length)]! : 0;
  const cardLuck = chance() * 10;
  const multibuyLuck = chance() * 10;
  const isMultibuy = multibuyLuck < 1 && !discount && listPrices.every((price) => price < 30_000);
  const multibuy = { pay: 2, get: 3, ...multibuys[Math.floor(multibuyLuck * multibuys.length)] };

  return listPrices.map((listPrice) => {
    const price = toTag(listPrice * (1 - discount));
    return {
      price,
      listPrice,
      cards: cardLuck < 1 ? [offerCard(cardLuck, price, discount)] : [],
      payLess: isMultibuy ? multibuy : undefined,
      stock: countStock(chance),
    };
  });
}

/** The price with a credit card: a tenth less, which some cards tell as a share and others as an amount. */
function offerCard(luck: number, price: number, discount: number): CardDiscount {
  const table = cardTables[Math.floor(luck * cardTables.length)]!;
  const isShare = Math.floor(luck * cardTables.length * 2) % 2 === 0;
  return isShare
    ? { table, percent: Math.round(discount * 100) + 10 }
    : { table, amount: toTag(price * 0.1) };
}

/** Rounds an amount to what prices look like: 1.614.900 and not 1.614.915. */
export function toTag(amount: number) {
  const step = amount < 100_000 ? 10 : 100;
  return Math.round(amount / step) * step;
}

/** One in twenty is sold out, and another one nearly. */
function countStock(chance: () => number) {
  const luck = chance();
  if (luck < 0.05) return 0;
  return Math.ceil(chance() * (luck < 0.1 ? 4 : 200));
}
