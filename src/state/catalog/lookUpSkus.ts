import type { CompiledHooks } from '@/framework/documents';
import { inParts } from '@/framework/utilities/inParts';

import { findSkus } from './catalogRequests';
import type { NormalizedProduct } from './types';

/** What came of looking a SKU up. The customer's store may not sell it. */
export type SkuFinding = NormalizedProduct | 'unsold' | 'failed';

/** How many are looked up at a time: the first ones are there before the rest. */
export const batch = 10;

/** How many products the platform gives at the most, whoever asks for more. */
export const mostFound = 50;

/** Looks SKUs up, all at once. Each answer is for a part of them. */
export const lookUpSkus = (
  hooks: CompiledHooks,
  skuIds: string[],
): Promise<Record<string, SkuFinding>>[] =>
  inParts(skuIds, batch).map(async (asked) => {
    const reply = await findSkus(hooks, asked);
    const found = reply.came === 'answer' ? reply.answer : undefined;
    const findingFor = (sku: string): SkuFinding =>
      found ? (found.find(({ id }) => id === sku) ?? 'unsold') : 'failed';
    return Object.fromEntries(asked.map((id) => [id, findingFor(id)]));
  });
