import { tellStoreServer } from '../storeServerReports';
import type { AttributionOptions } from './types';

export type { AttributionOptions } from './types';

/** Reports nothing of the options: they hold the vendor's key. */
export const startAttribution = async (_options: AttributionOptions): Promise<void> =>
  tellStoreServer('attribution', { name: 'start' });

export const logAttributionEvent = async (
  name: string,
  values: Record<string, unknown>,
): Promise<unknown> => tellStoreServer('attribution', { name, values });

export const setAttributionCustomer = async (id: string): Promise<void> =>
  tellStoreServer('attribution', { name: 'customer', id });
