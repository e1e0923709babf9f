import type { ShownProduct } from '../ProductSearch/types';

/**
 * The first SKU as links to products name it: "Color:#000000&Talla:M&quantity:7". Empty for a product that
 * has none.
 */
export function generateQueryString({ variants }: Pick<ShownProduct, 'variants'>): string {
  const [variant] = variants ?? [];
  if (!variant) return '';
  const choices = variant.options.map(({ id, values }) => `${id}:${values[0]?.label}`);
  return `${choices.join('&')}&quantity:${variant.availableQuantity}`;
}
