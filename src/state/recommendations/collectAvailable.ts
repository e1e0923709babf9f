import type { NormalizedProduct } from '@/state/catalog/types';

/** The service recommends other products each time. */
const passes = 2;

/** Asks for recommendations until there is enough that can be bought. An answer of nothing ends it. */
export async function collectAvailable(
  enough: number,
  ask: () => Promise<NormalizedProduct[] | undefined>,
): Promise<NormalizedProduct[]> {
  const collected = new Map<string, NormalizedProduct>();
  for (let pass = 0; pass < passes && collected.size < enough; pass++) {
    const found = await ask();
    if (!found) break;
    for (const product of found) {
      const isAvailable = Number(product.price?.AvailableQuantity) > 0;
      if (isAvailable && !collected.has(product.id)) collected.set(product.id, product);
    }
  }
  return [...collected.values()].slice(0, enough);
}
