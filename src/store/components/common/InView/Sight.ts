import { createContext } from 'react';
import { Dimensions } from 'react-native';

import { since } from '@/device/clock';

import type { Box } from './measure';

/** What can be seen through a scrolling container, or through the window. */
export interface Sight {
  /** The visible part, in the window's points. */
  visiblePart(): Promise<Box | undefined>;
  /** Shows the visible part to the watcher each time that something has moved, until it leaves. */
  watch(watcher: (visible: Box) => void): () => void;
  /** Something has moved, or has come to the front. */
  moved(): void;
}

/** Milliseconds between two looks: enough to notice what scrolls past, and not too much for a cheap phone. */
const pause = 100;

/** Makes a sight, whose watchers look once and all together however much moves within a pause. */
export function createSight(visiblePart: Sight['visiblePart']): Sight {
  const watchers = new Set<(visible: Box) => void>();
  let isLookingSoon = false;
  let lastLook = -Infinity;

  async function look() {
    isLookingSoon = false;
    lastLook = Date.now();
    const visible = await visiblePart();
    if (visible) for (const watcher of [...watchers]) watcher(visible);
  }
  return {
    visiblePart,
    watch(watcher) {
      watchers.add(watcher);
      return () => void watchers.delete(watcher);
    },
    moved() {
      if (isLookingSoon || watchers.size === 0) return;
      isLookingSoon = true;
      // The first look after a rest is at once: what is loaded when it comes into view waits for it.
      setTimeout(look, Math.max(0, pause - since(lastLook)));
    },
  };
}

const throughWindow = createSight(async () => ({ x: 0, y: 0, ...Dimensions.get('window') }));

export const SightContext = createContext(throughWindow);
