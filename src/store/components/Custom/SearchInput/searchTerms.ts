/** The machine that holds the search terms, and the field with the customer's own. */
export const MachineConfig = { machineName: 'topSearches', pointer: 'searchRecent' } as const;

/** The beginning of a list. */
export const normalizeSuggestions = <T>(list: T[], limit = 5): T[] => list.slice(0, limit);

/** The newest terms: the machine keeps them all, newest first. */
export const updateList = normalizeSuggestions;
