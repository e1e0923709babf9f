import { createStore, type StoreApi } from 'zustand';

const drafts = new Map<string, StoreApi<string>>();

/**
 * What somebody has written to the assistant, or about her, and not sent yet. It waits for them while they are on other
 * screens or in another app.
 */
export function draftOf(userId: string, kind: 'message' | 'comment' = 'message'): StoreApi<string> {
  const key = `${kind} ${userId}`;
  const draft = drafts.get(key) ?? createStore(() => '');
  drafts.set(key, draft);
  return draft;
}
