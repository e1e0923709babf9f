import type { NormalizedProduct } from '@/state/catalog/types';

/** How often the service is asked: it recommends other products each time. */
const passes = 2;

interface Options {
  /** What is there before anything is asked for. */
  known?: NormalizedProduct[];
  /** Gets what was found so far, while more is asked for. What comes later is added at its end. */
  show?: (products: NormalizedProduct[]) => void;
}

/** Asks for recommendations until there is enough that can be bought. An answer of nothing ends it. */
export async function collectAvailable(
  enough: number,
  ask: () => Promise<NormalizedProduct[] | undefined>,
  { known = [], show }: Options = {},
): Promise<NormalizedProduct[]> {
  const collected = new Map<string, NormalizedProduct>();
  const collect = (found: NormalizedProduct[]) => {
    for (const product of found) {
      const isAvailable = Number(product.price?.AvailableQuantity) > 0;
      if (isAvailable && !collected.has(product.id)) collected.set(product.id, product);
    }
  };
  collect(known);
  for (let pass = 0; pass < passes && collected.size < enough; pass++) {
    if (collected.size > 0) show?.([...collected.values()]);
    const found = await ask();
    if (!found) break;
    collect(found);
  }
  return [...collected.values()].slice(0, enough);
}
