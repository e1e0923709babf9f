import { create } from 'zustand';
import { persist } from 'zustand/middleware';

import type { CompiledHooks, JsonRecord } from '@/framework/documents';
import { answered, nothing, type Reply } from '@/framework/requests/Reply';
import { persistedValue } from '@/framework/storage/persistedValue';
import { watchForSignOut } from '@/framework/storage/sessionCookies';
import { inParts } from '@/framework/utilities/inParts';
import { isRecord } from '@/framework/utilities/isRecord';

import { onSignOut } from '../session/onSignOut';
import {
  createDocument,
  fieldOf,
  isRecent,
  readDocuments,
  updateDocument,
  waitUntilFound,
} from './documents';

/** A product that was saved into a list. One that was made from an order can hold a SKU twice. */
export interface SavedItem {
  id: string;
  listId: string;
  skuId: string;
}

interface Change {
  item: SavedItem;
  /** Whether it was taken out of its list; otherwise it came into it. */
  isEnded?: boolean;
  /** In milliseconds since 1970. */
  at: number;
}

interface Known {
  /** What each list was last read to hold, with what has changed since. */
  lists: Record<string, SavedItem[]>;
  /** What the platform has taken, and may not find or leave out yet when it searches. */
  changes: Change[];
}

const nothingKnown: Known = { lists: {}, changes: [] };

/** Stored items of which a part can't be read are dropped: the platform has them all. */
function readKnown({ lists, changes }: JsonRecord): Known | null {
  const parts = isRecord(lists) ? [changes, ...Object.values(lists)] : [undefined];
  return parts.every(Array.isArray) ? ({ lists, changes } as Known) : null;
}

export const useSavedItems = create<{ known: Known | null }>()(
  persist(
    (): { known: Known | null } => ({ known: null }),
    persistedValue('saved-items-storage', 'known', readKnown),
  ),
);
onSignOut(() => useSavedItems.setState({ known: null }));

function note(listId: string, changed: Omit<Change, 'at'>[]): void {
  const at = Date.now();
  useSavedItems.setState(({ known }) => {
    const { lists, changes } = known ?? nothingKnown;
    const items = lists[listId];
    return {
      known: {
        lists: items ? { ...lists, [listId]: changed.reduce(withChange, items) } : lists,
        changes: [
          ...changes.filter(isRecent),
          ...changed.map((change): Change => ({ ...change, at })),
        ],
      },
    };
  });
}

function withChange(items: SavedItem[], { item, isEnded }: Omit<Change, 'at'>): SavedItem[] {
  const others = items.filter(({ id }) => id !== item.id);
  if (isEnded) return others;
  return others.length < items.length ? items : [...items, item];
}

/** Reads what a list holds. What is known of it stays when that fails. */
export async function loadItems(hooks: CompiledHooks, listId: string): Promise<Reply<SavedItem[]>> {
  const fields = ['skuId', 'active', 'id', 'listId', 'quantity'];
  const reply = await readDocuments(hooks, 'WI', fields, ['listId', listId]);
  if (reply.came !== 'answer') return reply;
  const read = reply.answer.flatMap((document): SavedItem[] => {
    const skuId = fieldOf(document, 'skuId');
    return skuId ? [{ id: fieldOf(document, 'id') ?? document.id, listId, skuId }] : [];
  });
  const { lists, changes } = useSavedItems.getState().known ?? nothingKnown;
  const items = changes
    .filter((change) => change.item.listId === listId && isRecent(change))
    .reduce(withChange, read);
  // A new item that the search has found once is no longer noted: if it is missing later, it was removed.
  const found = new Set(read.map(({ id }) => id));
  const waiting = changes.filter(({ item, isEnded }) => isEnded || !found.has(item.id));
  useSavedItems.setState({ known: { lists: { ...lists, [listId]: items }, changes: waiting } });
  return answered(items);
}

/**
 * Saves products into a list, all at once, but for those that it has among `known`. It succeeds when the list holds
 * them all; another try writes only what is missing.
 */
export async function saveSkus(
  hooks: CompiledHooks,
  listId: string,
  skuIds: string[],
  known: SavedItem[],
): Promise<Reply<unknown>> {
  const hasSignedOut = watchForSignOut();
  const lacking = lackingIn(known, skuIds);
  const replies = await writeEach(lacking, hasSignedOut, (skuId) =>
    createDocument(hooks, 'WI', { active: 'true', listId, skuId, quantity: 1 }),
  );
  if (hasSignedOut()) return nothing;
  note(
    listId,
    replies.flatMap((reply, index) =>
      reply.came === 'answer' ? { item: { id: reply.answer, listId, skuId: lacking[index]! } } : [],
    ),
  );
  return conclude(hooks, listId, replies, (items) => lackingIn(items, skuIds).length === 0);
}

/** The SKUs that a list lacks. One that is wanted twice is missing once where the list has it once. */
function lackingIn(items: SavedItem[], skuIds: string[]): string[] {
  const had = items.map(({ skuId }) => skuId);
  return skuIds.filter((skuId) => {
    const place = had.indexOf(skuId);
    if (place >= 0) had.splice(place, 1);
    return place < 0;
  });
}

/** Takes items out of their list, all at once. It succeeds when none of them is left there. */
export async function removeItems(
  hooks: CompiledHooks,
  listId: string,
  items: SavedItem[],
): Promise<Reply<unknown>> {
  const hasSignedOut = watchForSignOut();
  const replies = await writeEach(items, hasSignedOut, ({ id }) =>
    updateDocument(hooks, 'WI', id, { active: 'false' }),
  );
  if (hasSignedOut()) return nothing;
  const removed = items.filter((_, index) => replies[index]?.came === 'answer');
  note(
    listId,
    removed.map((item) => ({ item, isEnded: true })),
  );
  const ids = new Set(items.map(({ id }) => id));
  return conclude(hooks, listId, replies, (left) => !left.some(({ id }) => ids.has(id)));
}

/**
 * Writes one record for each, a few at a time: a phone sends no more to one service at once, and what waits for its turn
 * would count as lost. Once none of them is answered the others aren't tried, nor after a sign-out: they would be the
 * next customer's.
 */
async function writeEach<Thing, Answer>(
  things: Thing[],
  hasSignedOut: () => boolean,
  write: (thing: Thing) => Promise<Reply<Answer>>,
): Promise<Reply<Answer>[]> {
  const replies: Reply<Answer>[] = [];
  for (const part of inParts(things, 20)) {
    const news = await Promise.all(part.map(write));
    replies.push(...news);
    if (hasSignedOut() || news.every(({ came }) => came === 'nothing')) break;
  }
  return replies;
}

/** What came of several writes. Where one got no answer, what the list holds says whether all is done. */
async function conclude(
  hooks: CompiledHooks,
  listId: string,
  replies: Reply<unknown>[],
  isDone: (items: SavedItem[]) => boolean,
): Promise<Reply<unknown>> {
  if (!replies.some(({ came }) => came === 'nothing')) {
    return replies.find(({ came }) => came === 'refusal') ?? answered(listId);
  }
  const hasSignedOut = watchForSignOut();
  await waitUntilFound();
  if (hasSignedOut()) return nothing;
  const items = await loadItems(hooks, listId);
  return items.came === 'answer' && isDone(items.answer) ? items : nothing;
}
