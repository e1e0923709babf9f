import { createStore, type StoreApi } from 'zustand';

const drafts = new Map<string, StoreApi<string>>();

/** What somebody has written to the assistant and not sent yet. It waits for them while they are on other screens. */
export function draftOf(userId: string): StoreApi<string> {
  const draft = drafts.get(userId) ?? createStore(() => '');
  drafts.set(userId, draft);
  return draft;
}
