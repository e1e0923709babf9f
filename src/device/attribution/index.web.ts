import { tellStoreServer } from '../storeServerReports';
import type { AttributionOptions } from './types';

export type { AttributionOptions } from './types';

/** The options hold the vendor's key, which is nobody else's business. */
export const startAttribution = (_options: AttributionOptions): void =>
  tellStoreServer('attribution', { name: 'start' });

export const logAttributionEvent = (name: string, values: Record<string, unknown>): void =>
  tellStoreServer('attribution', { name, values });
