import type { MachineAction } from '@/framework/documents';

import type { TopSearchesContext } from './definition';

const shownSuggestions = 5;

const actions: Record<string, MachineAction> = {
  /** An answer without searches brings a text in their place. */
  setSuggestions(context: TopSearchesContext, { suggestions }) {
    if (!Array.isArray(suggestions)) return;
    context.suggestions = suggestions.slice(0, shownSuggestions).map(({ term }) => term);
  },

  setSuggestionsVrumo(context: TopSearchesContext, { suggestionsVrumo }) {
    if (suggestionsVrumo) context.suggestionsVrumo = suggestionsVrumo;
  },

  setSearchRecent(context: TopSearchesContext, { searchRecent }) {
    const word = searchRecent?.trim().toLowerCase();
    const terms = context.searchRecent ?? [];
    if (!word || terms.some((term) => term.toLowerCase() === word)) return;
    context.searchRecent = [searchRecent, ...terms];
  },

  clearList(context: TopSearchesContext) {
    context.searchRecent = [];
  },

  onSuccess(context: TopSearchesContext) {
    context.errorMessage = null;
  },

  onError(context: TopSearchesContext, { errorMessage }) {
    context.errorMessage = errorMessage;
  },
};

export default actions;
