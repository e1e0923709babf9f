import type { CompiledHooks } from '@/framework/documents';
import { askHook } from '@/framework/requests/askHook';

import type { NormalizedProductDetail } from '../catalog/types';

/** What came of asking for a product. It is `missing` only when the platform says so. */
export type ProductReading =
  { came: 'product'; product: NormalizedProductDetail } | { came: 'missing' } | { came: 'failure' };

/** Asks the hook of that name for a product as a store sells it. */
export async function readProduct(
  hooks: CompiledHooks,
  context: string,
  slug: string | undefined,
  salesChannel: number,
): Promise<ProductReading> {
  const reply = await askHook<{ product?: NormalizedProductDetail[] }>(hooks, context, {
    input: { ...(slug && { slug: productKey(slug) }), salesChannel },
  });
  if (reply.came === 'refusal') {
    return { came: /no product was found/i.test(reply.reason) ? 'missing' : 'failure' };
  }
  const found = reply.came === 'answer' ? reply.answer.product : undefined;
  if (!found) return { came: 'failure' };
  const [product] = found;
  if (!product) return { came: 'missing' };
  // A product has no id when the platform couldn't tell its SKUs.
  return product.id ? { came: 'product', product } : { came: 'failure' };
}

const percentEscape = /%[\dA-F]{2}/i;

/** The product's name in the platform, of "arroz", "/arroz/p" and "product/arroz/p" alike. */
function productKey(slug: string): string {
  const key = slug.replace(/\/p$/, '').split('/').filter(Boolean).at(-1) ?? '';
  return percentEscape.test(key) ? key : encodeURIComponent(key);
}
