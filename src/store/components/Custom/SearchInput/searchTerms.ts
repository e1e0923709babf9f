import { addVarToString } from '@/framework/utilities/addVarToString';

/** Milliseconds without a change, after which the store is asked about what is typed. */
export const pause = 500;

/** The machine that holds the search terms, and the field with the customer's own. */
export const MachineConfig = { machineName: 'topSearches', pointer: 'searchRecent' } as const;

/** The first terms of a list. */
export const normalizeSuggestions = <T>(list: T[], limit = 5): T[] => list.slice(0, limit);

/** The customer's newest terms: the machine keeps them all, newest first. */
export const updateList = normalizeSuggestions;

/** The main store's list for a term. The express store has its own below "/vrumo". */
export const mainList = '/plp-search/?term={term}';

/** The path of the list for a term. */
export const listPath = (redirectTo: string | undefined, term: string): string =>
  addVarToString(redirectTo || mainList, { term: encodeURIComponent(term) });
