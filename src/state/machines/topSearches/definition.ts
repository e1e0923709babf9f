import type { MachineDefinition } from '@/framework/documents';

export interface TopSearchesContext {
  search: string;
  suggestions: string[];
  /** The express store's. */
  suggestionsVrumo: string[];
  /** The customer's own terms, newest first. */
  searchRecent: string[];
  errorMessage?: unknown;
}

export const topSearches: MachineDefinition = {
  config: {
    id: 'topSearches',
    initial: 'hidden',
    context: {
      search: '',
      suggestions: [],
      suggestionsVrumo: [],
      searchRecent: [],
    } satisfies TopSearchesContext,
    states: {
      hidden: {
        on: {
          OPEN_SEARCH: { target: 'visible' },
          OPEN_SEARCH_VRUMO: { target: 'visible' },
        },
      },
      visible: {
        on: {
          SEARCH: { target: 'searching', actions: ['onVisible'] },
          SEARCH_RECENT: { actions: ['setSearchRecent'] },
          CLEAR_SEARCH_RECENT: { actions: ['clearList'] },
          SET_SUGGESTIONS: { actions: ['setSuggestions'] },
          SET_SUGGESTIONS_VRUMO: { actions: ['setSuggestionsVrumo'] },
        },
      },
      searching: {
        on: {
          SUCCESS: { actions: ['onSuccess'] },
          ERROR: { actions: ['onError'] },
        },
      },
    },
  },
};
