import { create } from 'zustand';

import type { Reading } from '@/framework/requests/useReading';

export interface Known {
  reading: Reading;
  answer?: unknown;
}

interface ChatMemory {
  /** What was asked for, by a name of its own. */
  readings: Record<string, Known>;
  /** How many products a message shows, by its key and their ids. */
  shownCounts: Record<string, number>;
}

const nothingKnown: ChatMemory = { readings: {}, shownCounts: {} };

/** What the rows of the conversation have loaded and unfolded: they themselves come and go while one scrolls. */
export const useChatMemory = create<ChatMemory>(() => nothingKnown);

/** Forgets the suggested products at the end of a conversation: the next one has prices and stock of its own. */
export const forgetSuggestions = (): void => useChatMemory.setState(nothingKnown);
