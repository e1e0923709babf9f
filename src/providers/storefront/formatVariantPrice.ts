import { formatPrice, type Price } from './formatPrice';

export interface VariantPrice {
  price: string;
  basePrice?: string;
  discount?: string;
}

/** A price, with the one that it is reduced from and by how much where it is reduced. */
export function formatVariantPrice({
  baseAmount,
  ...price
}: Price & { baseAmount: number }): VariantPrice {
  const { amount, locale } = price;
  if (baseAmount <= amount) return { price: formatPrice(price) };
  const percent = new Intl.NumberFormat(locale, { style: 'percent' });
  return {
    price: formatPrice(price),
    basePrice: formatPrice({ ...price, amount: baseAmount }),
    discount: percent.format((baseAmount - amount) / baseAmount),
  };
}
