import type { CompiledHooks } from '@/framework/documents';

import { findSkus } from './catalogRequests';
import type { NormalizedProduct } from './types';

/** What came of looking a SKU up. The customer's store may not sell it. */
export type SkuFinding = NormalizedProduct | 'unsold' | 'failed';

/** How many the platform looks up at a time. */
export const batch = 10;

/** Looks SKUs up, all at once. Each answer is for a part of them. */
export const lookUpSkus = (
  hooks: CompiledHooks,
  skuIds: string[],
): Promise<Record<string, SkuFinding>>[] =>
  Array.from({ length: Math.ceil(skuIds.length / batch) }, async (_, part) => {
    const asked = skuIds.slice(part * batch, (part + 1) * batch);
    const reply = await findSkus(hooks, asked);
    const found = reply.came === 'answer' ? reply.answer : undefined;
    const findingFor = (sku: string): SkuFinding =>
      found ? (found.find(({ id }) => id === sku) ?? 'unsold') : 'failed';
    return Object.fromEntries(asked.map((id) => [id, findingFor(id)]));
  });
