import { validateSC } from '@/state/session/validateSC';

import type { CatalogSearchParams } from './types';

/** What makes a search one of the express store, as the platform's session has it. */
export async function expressSession(withRegion?: boolean): Promise<CatalogSearchParams> {
  try {
    const { regionId } = await validateSC();
    return { salesChannel: '5', ...(withRegion && { regionId }) };
  } catch {
    // The platform hasn't said yet where the customer is.
    return {};
  }
}
