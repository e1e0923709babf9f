import { tellStoreServer } from '../storeServerReports';

/** A browser has no such prompt; the local store server hears when a phone would show it. */
export const requestReview = async (): Promise<void> =>
  tellStoreServer('review', { name: 'asked' });
