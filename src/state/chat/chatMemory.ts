import { create } from 'zustand';

import type { Reading } from '@/framework/requests/useReading';

export interface Known {
  reading: Reading;
  answer?: unknown;
}

interface ChatMemory {
  /** What `useKeptReading` has read, by its names. */
  readings: Record<string, Known>;
  /** How many products a message shows, by its key and their ids. */
  shownCounts: Record<string, number>;
}

const nothingKnown: ChatMemory = { readings: {}, shownCounts: {} };

/** What the rows of the conversation have loaded and unfolded. They are unmounted when they are scrolled away. */
export const useChatMemory = create<ChatMemory>(() => nothingKnown);

/** Forgets the suggested products at the end of a conversation: the next one has prices and stock of its own. */
export const forgetSuggestions = (): void => useChatMemory.setState(nothingKnown);
