import { validateSC } from '@/state/session/validateSC';

import type { CatalogSearchParams } from './types';

/** What a search must say to be one of the express store; nothing until the platform knows where the customer is. */
export async function expressSession(withRegion?: boolean): Promise<CatalogSearchParams> {
  try {
    const { regionId } = await validateSC();
    return { salesChannel: '5', ...(withRegion && { regionId }) };
  } catch {
    // The platform hasn't said yet where the customer is.
    return {};
  }
}
