import { quickestAnswer } from '@/device/http/quickestAnswer';
import type { CompiledHooks } from '@/framework/documents';
import { askHook } from '@/framework/requests/askHook';
import { atMost } from '@/framework/requests/atMost';
import { generateUniqueId } from '@/framework/utilities/generateUniqueId';
import { getFormattedLocalDate } from '@/framework/utilities/getFormattedLocalDate';

import { findBySku } from './catalogRequests';
import type { ParsedPath } from './parsePath';
import type { NormalizedProduct } from './types';

/** A SKU that has won a place, and the bid that its looks and taps are paid by. */
export interface Winner {
  id: string;
  resolvedBidId: string;
}

export interface Sponsored {
  winners: Winner[];
  /** The winners that are in stock. */
  products: NormalizedProduct[];
}

export const noSponsored: Sponsored = { winners: [], products: [] };

/** How long a list waits for its advertisements. Two answers bring them, one after the other. */
const auctionWait = 1000;

/** Auctions the first places of a list. Where that goes wrong or takes too long there are none. */
export async function findSponsored(
  hooks: CompiledHooks,
  auction: ParsedPath & Record<string, unknown>,
): Promise<Sponsored> {
  if (quickestAnswer() > auctionWait / 2) return noSponsored;
  const found = runAuction(hooks, auction).catch(() => noSponsored);
  return atMost(auctionWait, found, noSponsored);
}

async function runAuction(
  hooks: CompiledHooks,
  auction: ParsedPath & Record<string, unknown>,
): Promise<Sponsored> {
  const auctions = [{ type: 'listings', slots: 4, ...auction }];
  const reply = await askHook<{ results: { winners?: Winner[] }[] }>(
    hooks,
    'useCategoryOrSearchAuction',
    { auctions },
  );
  if (reply.came !== 'answer') return noSponsored;
  const winners = (reply.answer.results[0]?.winners ?? []).map(({ id, resolvedBidId }) => ({
    id: String(id),
    resolvedBidId,
  }));
  if (winners.length === 0) return noSponsored;

  const ids = winners.map(({ id }) => id);
  const found = await findBySku(hooks, ids);
  if (found.came !== 'answer') return noSponsored;
  const products = found.answer.filter(({ price }) => price?.AvailableQuantity !== 0);
  return { winners, products };
}

/** The list without the winners, which stand on top of it unless they are sold out. */
export function withoutWinners(products: NormalizedProduct[], winners: Winner[]) {
  const ids = new Set(winners.map(({ id }) => id));
  return products.filter(({ id, isSponsored }) => isSponsored || !ids.has(id));
}

export const putFirst = (
  { products, winners }: Sponsored,
  list: NormalizedProduct[],
): NormalizedProduct[] => [
  ...products.map((product) => ({ ...product, isSponsored: true })),
  ...withoutWinners(list, winners),
];

/** How the auction service names the place of a list in its records. */
export const mobilePath = (place: ParsedPath) =>
  `mobile: ${'category' in place ? place.category.id : place.searchQuery}`;
export const plainPath = (place: ParsedPath) =>
  'category' in place ? place.category.id : `/${place.searchQuery}`;

const event = (path: string, resolvedBidId: string, userId?: string) => ({
  id: generateUniqueId(),
  occurredAt: getFormattedLocalDate(),
  opaqueUserId: userId,
  placement: { path, position: 1, page: 1, pageSize: 15, categoryId: '' },
  resolvedBidId,
});

/** Tells that a list has shown its winners. Nobody waits for it. */
export function reportImpressions(
  hooks: CompiledHooks,
  winners: Winner[],
  path: string,
  userId?: string,
): void {
  for (const { resolvedBidId } of winners) {
    const impressions = [event(path, resolvedBidId, userId)];
    hooks.useSendAuctionEventsImpressions?.({ impressions, hooks });
  }
}

/** Tells that a customer has opened a product, if it is one of the winners of its list. */
export function reportClick(
  hooks: CompiledHooks,
  productId: string,
  winners: Winner[] = [],
  place?: ParsedPath | null,
  userId?: string,
): void {
  const winner = winners.find(({ id }) => id === productId);
  if (!winner || !place) return;
  const clicks = [event(mobilePath(place), winner.resolvedBidId, userId)];
  hooks.useSendAuctionEventsClicks?.({ clicks, hooks });
}
