import type { MachineDefinition } from '@/framework/documents';

export const topSearches: MachineDefinition = {
  config: {
    id: 'topSearches',
    initial: 'hidden',
    context: { search: '', suggestions: [], suggestionsVrumo: [], searchRecent: [] },
    states: { hidden: {} },
  },
};
