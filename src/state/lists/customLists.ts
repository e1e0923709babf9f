import type { CompiledHooks } from '@/framework/documents';
import { stateMachines } from '@/framework/machines/stateMachines';
import { answered, nothing, refusal, type Reply } from '@/framework/requests/Reply';
import { watchForSignOut } from '@/framework/storage/sessionCookies';

import { onSignOut } from '../session/onSignOut';
import { DateNow } from './DateNow';
import {
  createDocument,
  fieldOf,
  type MasterDataDocument,
  readDocuments,
  updateDocument,
  waitUntilFound,
} from './documents';

/**
 * The customer's lists. The machine `customList` holds those that are known, and changes only once the platform has.
 * After a write without an answer the platform's lists say whether it was done.
 */

const customer = () => stateMachines.getData('authentication')?.context.user?.email;

export const knownLists = () => stateMachines.getData('customList')?.context.lists ?? [];

/** Nobody changes a list but its owner. */
export const isOwnList = (id: string): boolean => knownLists().some((list) => list.id === id);

/** Reads the customer's lists. What is known of them stays, whatever comes of it. */
export async function loadLists(hooks: CompiledHooks): Promise<Reply<MasterDataDocument[]>> {
  const owner = customer();
  if (!owner) return nothing;
  const hasSignedOut = watchForSignOut();
  const reply = await readDocuments(hooks, 'WL', ['name', 'active'], ['owner', owner]);
  if (hasSignedOut()) return nothing;
  if (reply.came === 'answer' && reply.answer.length > 0) {
    stateMachines.send('customList', 'ADD_LIST', { list: reply.answer });
  }
  return reply;
}

/**
 * Names of lists that may have been made without the phone hearing of it, or that aren't filled yet. Whoever tries
 * again goes on with these.
 */
const unfinished = new Set<string>();
onSignOut(() => unfinished.clear());

const findNamed = (name: string) => knownLists().find((list) => list.name === name);

/** Whether the customer has another list of this name: letter for letter. */
export const isNameTaken = (name: string): boolean => !unfinished.has(name) && !!findNamed(name);

/** Gives the id of the new list. With `fill` it counts as finished only once that has succeeded. */
export async function createList(
  hooks: CompiledHooks,
  name: string,
  fill?: (id: string) => Promise<Reply<unknown>>,
): Promise<Reply<string>> {
  const list = await makeList(hooks, name);
  const filled = list.came === 'answer' && fill ? await fill(list.answer) : list;
  if (filled.came === 'answer') unfinished.delete(name);
  return filled.came === 'answer' ? list : filled;
}

async function makeList(hooks: CompiledHooks, name: string): Promise<Reply<string>> {
  const owner = customer();
  if (!owner || !name) return refusal('A list needs an owner and a name');
  if (unfinished.has(name)) {
    const lists = findNamed(name) ? undefined : await loadLists(hooks);
    if (lists && lists.came !== 'answer') return lists;
    const made = findNamed(name);
    if (made) return answered(made.id);
  }

  const hasSignedOut = watchForSignOut();
  unfinished.add(name);
  const fields = { isPublic: 'true', name, owner, createdAt: DateNow() };
  const reply = await createDocument(hooks, 'WL', fields);
  if (hasSignedOut()) return nothing;
  if (reply.came === 'answer') {
    stateMachines.send('customList', 'ADD', { id: reply.answer, nameList: name });
    return reply;
  }
  if (reply.came === 'refusal') {
    unfinished.delete(name);
    return reply;
  }
  await waitUntilFound();
  await loadLists(hooks);
  const made = findNamed(name);
  return made ? answered(made.id) : nothing;
}

export async function renameList(
  hooks: CompiledHooks,
  id: string,
  name: string,
): Promise<Reply<unknown>> {
  const isNamed = (lists: MasterDataDocument[]) =>
    lists.some((list) => list.id === id && fieldOf(list, 'name') === name);
  const reply = await changeList(hooks, id, { name }, isNamed);
  if (reply.came === 'answer') stateMachines.send('customList', 'EDIT_LIST', { id, name });
  return reply;
}

/** Its products stay where nobody finds them any more. */
export async function deleteList(hooks: CompiledHooks, id: string): Promise<Reply<unknown>> {
  const isGone = (lists: MasterDataDocument[]) => lists.every((list) => list.id !== id);
  const reply = await changeList(hooks, id, { active: 'false' }, isGone);
  if (reply.came === 'answer') stateMachines.send('customList', 'DELETE_LIST', { id });
  return reply;
}

async function changeList(
  hooks: CompiledHooks,
  id: string,
  fields: Record<string, string>,
  isDone: (lists: MasterDataDocument[]) => boolean,
): Promise<Reply<unknown>> {
  if (!isOwnList(id)) return refusal('This list is not the customer’s');
  const hasSignedOut = watchForSignOut();
  const reply = await updateDocument(hooks, 'WL', id, fields);
  if (hasSignedOut()) return nothing;
  if (reply.came !== 'nothing') return reply;
  await waitUntilFound();
  const lists = await loadLists(hooks);
  return lists.came === 'answer' && isDone(lists.answer) ? answered(id) : nothing;
}
