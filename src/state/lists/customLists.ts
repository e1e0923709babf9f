import type { CompiledHooks } from '@/framework/documents';
import { stateMachines } from '@/framework/machines/stateMachines';
import { answered, nothing, refusal, type Reply } from '@/framework/requests/Reply';
import { watchForSignOut } from '@/framework/storage/sessionCookies';

import { onSignOut } from '../session/onSignOut';
import { DateNow } from './DateNow';
import {
  createDocument,
  fieldOf,
  isRecent,
  type MasterDataDocument,
  readDocuments,
  updateDocument,
  waitUntilFound,
} from './documents';
import { loadItems, saveSkus } from './savedItems';

/**
 * The customer's lists. The machine `customList` holds those that are known, and changes only once the platform has.
 * After a write without an answer the platform's lists say whether it was done.
 */

const customer = () => stateMachines.getData('authentication')?.context.user?.email;

/** Null until they were read, and for a customer who has none. */
const listsInMachine = () => stateMachines.getData('customList')?.context.lists;

export const knownLists = () => listsInMachine() ?? [];

/** Nobody changes a list but its owner. */
export const isOwnList = (id: string): boolean => knownLists().some((list) => list.id === id);

/** Reads the customer's lists, which another phone may have changed. Where that fails, what is known of them stays. */
export async function loadLists(hooks: CompiledHooks): Promise<Reply<MasterDataDocument[]>> {
  const hasSignedOut = watchForSignOut();
  const reply = await readLists(hooks);
  if (hasSignedOut()) return nothing;
  if (reply.came !== 'answer') return reply;
  if (reply.answer.length > 0) stateMachines.send('customList', 'ADD_LIST', { list: reply.answer });
  takeNames(reply.answer);
  await forgetDeleted(hooks, reply.answer);
  return hasSignedOut() ? nothing : reply;
}

/** When lists got their names here: for a while the search still tells the one before. */
const renamed = new Map<string, number>();
onSignOut(() => renamed.clear());

function takeNames(read: MasterDataDocument[]): void {
  for (const document of read) {
    const { id } = document;
    const name = fieldOf(document, 'name');
    if (name !== undefined && !isRecent(renamed.get(id))) {
      stateMachines.send('customList', 'EDIT_LIST', { id, name });
    }
  }
}

/**
 * What is saved into a deleted list, nobody finds again. One that wasn't read may also be too new for the search, so only
 * the platform's word counts.
 */
async function forgetDeleted(hooks: CompiledHooks, read: MasterDataDocument[]): Promise<void> {
  const ids = new Set(read.map(({ id }) => id));
  if (knownLists().every(({ id }) => ids.has(id))) return;
  const deleted = await readLists(hooks, true);
  if (deleted.came !== 'answer') return;
  for (const { id } of deleted.answer) stateMachines.send('customList', 'DELETE_LIST', { id });
}

async function readLists(
  hooks: CompiledHooks,
  areDeleted = false,
): Promise<Reply<MasterDataDocument[]>> {
  const owner = customer();
  if (!owner) return nothing;
  return readDocuments(hooks, 'WL', ['name', 'active'], ['owner', owner], areDeleted);
}

/**
 * Lists that were begun, by name and content, with the ids of those that there were before. The phone may not have
 * heard that one was made, or it lacks products still: whoever tries the same again goes on with it.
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

/** Gives the id of the new list. With products it succeeds once they all are in it. */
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
  if (!findBegun(key, name) && (begun.has(key) || !listsInMachine())) {
    const lists = await loadLists(hooks);
    if (lists.came !== 'answer') return lists;
  }
  const earlier = findBegun(key, name);
  if (earlier) return answered(earlier.id);

  begun.set(key, new Set(knownLists().map(({ id }) => id)));
  const fields = { isPublic: 'true', name, owner, createdAt: DateNow() };
  const reply = await createDocument(hooks, 'WL', fields);
  if (hasSignedOut()) return nothing;
  if (reply.came === 'refusal') begun.delete(key);
  if (reply.came === 'answer' && !isOwnList(reply.answer)) {
    stateMachines.send('customList', 'ADD', { id: reply.answer, nameList: name });
  }
  if (reply.came !== 'nothing') return reply;
  await waitUntilFound();
  if (hasSignedOut()) return nothing;
  await loadLists(hooks);
  const made = findBegun(key, name);
  return made ? answered(made.id) : nothing;
}

export const renameList = (
  hooks: CompiledHooks,
  id: string,
  name: string,
): Promise<Reply<unknown>> => changeList(hooks, id, name);

/** Its products stay where nobody finds them any more. */
export const deleteList = (hooks: CompiledHooks, id: string): Promise<Reply<unknown>> =>
  changeList(hooks, id);

/** Without a name the list is deleted. */
async function changeList(
  hooks: CompiledHooks,
  id: string,
  name?: string,
): Promise<Reply<unknown>> {
  if (!isOwnList(id)) return refusal('This list is not the customer’s');
  const hasSignedOut = watchForSignOut();
  renamed.delete(id);
  const fields = name === undefined ? { active: 'false' } : { name };
  const reply = await updateDocument(hooks, 'WL', id, fields);
  if (hasSignedOut()) return nothing;
  if (reply.came === 'answer') {
    renamed.set(id, Date.now());
    stateMachines.send('customList', name === undefined ? 'DELETE_LIST' : 'EDIT_LIST', {
      id,
      name,
    });
  }
  if (reply.came !== 'nothing') return reply;
  await waitUntilFound();
  if (hasSignedOut()) return nothing;
  const lists = await loadLists(hooks);
  const isDone = knownLists().find((list) => list.id === id)?.name === name;
  return lists.came === 'answer' && isDone ? lists : nothing;
}
