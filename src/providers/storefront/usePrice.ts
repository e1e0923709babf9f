import { useMemo } from 'react';

import { useCommerce } from './CoreCommerceProvider';
import { formatPrice } from './formatPrice';
import { formatVariantPrice, type VariantPrice } from './formatVariantPrice';

/** The texts of a price in the storefront's locale; an empty one while amount or currency is missing. */
export function usePrice({
  amount,
  baseAmount,
  currencyCode,
}: { amount?: number; baseAmount?: number; currencyCode?: string } = {}): VariantPrice {
  const { locale } = useCommerce();
  return useMemo(() => {
    if (typeof amount !== 'number' || !currencyCode) return { price: '' };
    const price = { amount, currencyCode, locale };
    return baseAmount
      ? formatVariantPrice({ ...price, baseAmount })
      : { price: formatPrice(price) };
  }, [amount, baseAmount, currencyCode, locale]);
}
