import type { CompiledHooks } from '@/framework/documents';
import { stateMachines } from '@/framework/machines/stateMachines';
import { nothing, refusal, type Reply } from '@/framework/requests/Reply';
import { watchForSignOut } from '@/framework/storage/sessionCookies';

import {
  fieldOf,
  isRecent,
  type MasterDataDocument,
  readDocuments,
  updateDocument,
  waitUntilFound,
} from './documents';

/**
 * The customer's lists. The machine `customList` holds those that are known, and changes only once the platform has.
 * After a write without an answer the platform's lists say whether it was done.
 */

export const customer = () => stateMachines.getData('authentication')?.context.user?.email;

/** The customer's lists as the machine has them: null until they were read, and for a customer who has none. */
export const listsInMachine = () => stateMachines.getData('customList')?.context.lists;

export const knownLists = () => listsInMachine() ?? [];

const findList = (id: string) => knownLists().find((list) => list.id === id);

/** Whether the customer owns the list. Nobody else changes it. */
export const isOwnList = (id: string): boolean => !!findList(id);

/** Reads the customer's lists, which another phone may have changed. Where that fails, what is known of them stays. */
export async function loadLists(hooks: CompiledHooks): Promise<Reply<MasterDataDocument[]>> {
  const hasSignedOut = watchForSignOut();
  const reply = await readLists(hooks);
  if (reply.came !== 'answer') return reply;
  if (reply.answer.length > 0) stateMachines.send('customList', 'ADD_LIST', { list: reply.answer });
  takeNames(reply.answer);
  await forgetDeleted(hooks, reply.answer);
  return hasSignedOut() ? nothing : reply;
}

function takeNames(read: MasterDataDocument[]): void {
  for (const { id, name: before, formerNames } of knownLists()) {
    const document = read.find((other) => other.id === id);
    const name = document && (fieldOf(document, 'name') || 'Mi lista');
    const isFormer = formerNames?.some((former) => former.name === name && isRecent(former));
    if (name !== undefined && name !== before && !isFormer) {
      stateMachines.send('customList', 'EDIT_LIST', { id, name });
    }
  }
}

/**
 * Forgets lists that were deleted elsewhere: what is saved into them can't be found again. A list that wasn't `read`
 * may also be too new for the platform's search, so the deleted ones are asked for.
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

export const renameList = (
  hooks: CompiledHooks,
  id: string,
  name: string,
): Promise<Reply<unknown>> => changeList(hooks, id, name);

/** Deletes a list. Its products stay on the platform, but aren't shown anywhere. */
export const deleteList = (hooks: CompiledHooks, id: string): Promise<Reply<unknown>> =>
  changeList(hooks, id);

/** Without a name the list is deleted. */
async function changeList(
  hooks: CompiledHooks,
  id: string,
  name?: string,
): Promise<Reply<unknown>> {
  const list = findList(id);
  if (!list) return refusal('This list is not the customer’s');
  const before = list.name;
  const hasSignedOut = watchForSignOut();
  const fields = name === undefined ? { active: 'false' } : { name };
  const reply = await updateDocument(hooks, 'WL', id, fields);
  if (hasSignedOut()) return nothing;
  if (reply.came === 'answer') {
    if (name === undefined) stateMachines.send('customList', 'DELETE_LIST', { id });
    else stateMachines.send('customList', 'EDIT_LIST', { id, name, before });
  }
  if (reply.came !== 'nothing') return reply;
  await waitUntilFound();
  if (hasSignedOut()) return nothing;
  const lists = await loadLists(hooks);
  return lists.came === 'answer' && findList(id)?.name === name ? lists : nothing;
}
