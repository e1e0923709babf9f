import type { CompiledHooks } from '@/framework/documents';
import { stateMachines } from '@/framework/machines/stateMachines';
import { answered, nothing, refusal, type Reply } from '@/framework/requests/Reply';
import { watchForSignOut } from '@/framework/storage/sessionCookies';

import { isBought } from '../orders/isBought';
import { sortOrder } from '../orders/sortOrder';
import type { OrderItem } from '../orders/types';
import { onSignOut } from '../session/onSignOut';
import { customer, knownLists, listsInMachine, loadLists } from './customLists';
import { DateNow } from './DateNow';
import { createDocument, waitUntilFound } from './documents';
import { loadItems, saveSkus } from './savedItems';

export const nameIsTaken = 'Existe una lista con el mismo nombre';
const creationFailed = 'No pudimos crear tu lista. Intenta de nuevo.';

export type OrderedItem = Pick<OrderItem, 'id' | 'name' | 'quantity' | 'isGift'>;

/** Makes a list of the name that a customer has typed. Gives the text to tell them where that can't be. */
export async function createNamed(
  hooks: CompiledHooks,
  name: string,
  skuIds?: string[],
): Promise<string | undefined> {
  if (!name) return 'Tienes que agregar un nombre a tu lista';
  if (isNameTaken(name, skuIds)) return nameIsTaken;
  const { came } = await createList(hooks, name, skuIds);
  return came === 'answer' ? undefined : creationFailed;
}

/**
 * Makes a list of what the customer has bought with an order, under a name that they have typed. Nobody buys a warranty
 * without its product, so none goes in.
 */
export async function createFromOrder(
  hooks: CompiledHooks,
  name: string,
  items: OrderedItem[],
): Promise<string | undefined> {
  const { goods, findings } = await sortOrder(hooks, items.filter(isBought), {
    alsoOfUnsold: true,
  });
  if (Object.values(findings).includes('failed')) return creationFailed;
  return createNamed(
    hooks,
    name,
    goods.map(({ id }) => id),
  );
}

/**
 * Lists whose creation has begun, by name and content, with the ids of the lists that there were before. Without an
 * answer a list may exist all the same, or still lack products: another try then goes on with it.
 */
const begun = new Map<string, Set<string>>();
onSignOut(() => begun.clear());

const keyOf = (name: string, skuIds: string[]) => JSON.stringify([name, ...skuIds]);

const findBegun = (key: string, name: string) => {
  const others = begun.get(key);
  return others && knownLists().find((list) => list.name === name && !others.has(list.id));
};

/** Whether the customer has another list of this name, letter for letter, than the one that they are making. */
export const isNameTaken = (name: string, skuIds: string[] = []): boolean =>
  !begun.has(keyOf(name, skuIds)) && knownLists().some((list) => list.name === name);

/** Makes a list, and gives its id. With products it succeeds once they all are in it. */
export async function createList(
  hooks: CompiledHooks,
  name: string,
  skuIds: string[] = [],
): Promise<Reply<string>> {
  const key = keyOf(name, skuIds);
  const list = await makeList(hooks, name, key);
  if (list.came !== 'answer') return list;
  if (skuIds.length > 0) {
    const items = await loadItems(hooks, list.answer);
    if (items.came !== 'answer') return items;
    const saved = await saveSkus(hooks, list.answer, skuIds, items.answer);
    if (saved.came !== 'answer') return saved;
  }
  begun.delete(key);
  return list;
}

async function makeList(hooks: CompiledHooks, name: string, key: string): Promise<Reply<string>> {
  const owner = customer();
  if (!owner || !name) return refusal('A list needs an owner and a name');
  const hasSignedOut = watchForSignOut();
  if (begun.has(key) || !listsInMachine()) {
    const lists = await loadLists(hooks);
    if (lists.came !== 'answer') return lists;
  }
  const earlier = findBegun(key, name);
  if (earlier) return putFirst(earlier.id, name);

  begun.set(key, new Set(knownLists().map(({ id }) => id)));
  const fields = { isPublic: 'true', name, owner, createdAt: DateNow() };
  const reply = await createDocument(hooks, 'WL', fields);
  if (hasSignedOut()) return nothing;
  if (reply.came === 'answer') return putFirst(reply.answer, name);
  if (reply.came === 'refusal') {
    begun.delete(key);
    return reply;
  }
  await waitUntilFound();
  if (hasSignedOut()) return nothing;
  await loadLists(hooks);
  const made = findBegun(key, name);
  return made ? putFirst(made.id, name) : nothing;
}

/** Puts a new list first, where customers look for it, also when it was found only by reading the lists. */
function putFirst(id: string, nameList: string): Reply<string> {
  stateMachines.send('customList', 'ADD', { id, nameList });
  return answered(id);
}
