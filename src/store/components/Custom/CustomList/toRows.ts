import type { SoughtSku } from '@/state/catalog/useSkus';

import { inRows } from '../ProductList/ProductGrid';

type ListedSku = Pick<SoughtSku, 'found'>;

/**
 * The rows of a list. Neighbours that couldn't be loaded share a row of their own, however many they are. What isn't
 * sold is left out.
 */
export function toRows<Sku extends ListedSku>(skus: Sku[], columns: number): Sku[][] {
  const runs: Sku[][] = [];
  for (const sku of skus) {
    if (sku.found === 'unsold') continue;
    const run = runs.at(-1);
    if (run && (run[0]!.found === 'failed') === (sku.found === 'failed')) run.push(sku);
    else runs.push([sku]);
  }
  return runs.flatMap((run) => (run[0]!.found === 'failed' ? [run] : inRows(run, columns)));
}
