import { createContext } from 'react';

/** Tells the watchers of a scrolling page of each touch on it. */
export function createTouch() {
  const watchers = new Set<() => void>();
  return {
    watch(watcher: () => void): () => void {
      watchers.add(watcher);
      return () => void watchers.delete(watcher);
    },
    began: () => watchers.forEach((watcher) => watcher()),
  };
}

/** Outside of a scrolling page it tells of no touches. */
export const TouchContext = createContext(createTouch());
