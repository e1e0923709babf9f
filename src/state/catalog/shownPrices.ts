import type { NormalizedProduct, ProductPrice } from './types';

interface ShownPrices {
  /** The list price, when the product costs less now. All of these are in pesos. */
  before?: number;
  /** The price with a credit card that makes it cheaper: the chain's own one or its partner's. */
  card?: { price: number; isOwn: boolean };
  /** Missing when the product is sold out. */
  price?: number;
}

export function shownPrices({ price }: Pick<NormalizedProduct, 'price'>): ShownPrices {
  if (!price || !price.AvailableQuantity) return {};
  const { value, tcDiscount } = price;
  return {
    before: isReduced({ price }) ? price.listPrice : undefined,
    card: hasCardPrice(price)
      ? { price: tcDiscount.value as number, isOwn: tcDiscount.id === 'tcnPrice' }
      : undefined,
    price: value,
  };
}

export const isReduced = ({ price }: Pick<NormalizedProduct, 'price'>): boolean =>
  !!price && price.discountPercentage > 0 && price.listPrice > price.value;

/** Whether a credit card makes the product cheaper. Product pages have that price as a text. */
export const hasCardPrice = ({ value, tcDiscount }: ProductPrice<number | string>): boolean =>
  Number(tcDiscount.value) < value;
