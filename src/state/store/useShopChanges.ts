import { create } from 'zustand';

/**
 * Counts how often other shops have turned out to serve the customer than the platform's session named: they close, and
 * take over from each other. Whoever shows goods asks for them again then.
 */
export const useShopChanges = create(() => 0);
