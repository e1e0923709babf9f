import { defaultSku } from '../cart/CartItemDraft';
import type { NormalizedProduct } from '../catalog/types';
import { choiceName } from './choiceName';

/** "M, Azul": what tells the shown SKU from the others of its product, if there are any. */
export function skuText({ skuSpecifications = [], ...product }: NormalizedProduct): string {
  const open = skuSpecifications.filter(({ values }) => values.length > 1);
  return (defaultSku(product) ?? [])
    .filter(({ displayName }) => open.some(({ field }) => field.name === displayName))
    .map(({ value }) => choiceName(value))
    .join(', ');
}
