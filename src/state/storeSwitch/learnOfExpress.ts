import type { CompiledHooks } from '@/framework/documents';
import { patience } from '@/framework/requests/ask';
import { atMost } from '@/framework/requests/atMost';

import { validateVrumoAvailability } from '../customer/validateVrumoAvailability';
import { isExpressKnown, isInCoverage, tellObstacle } from '../store/admitToExpress';
import { loadAppSettings } from '../store/loadAppSettings';

/**
 * Asks what the app must know before it can admit customers to the express store, or turn them away. Answers whether it
 * knows now. If not, they have been told so: a missing answer doesn't mean that the store doesn't come to them.
 */
export async function learnOfExpress(hooks: CompiledHooks): Promise<boolean> {
  if (!isExpressKnown()) await atMost(patience, loadAppSettings(hooks), undefined);
  const isLearnt =
    isExpressKnown() &&
    (isInCoverage() || (await atMost(patience, validateVrumoAvailability(), false)));
  if (!isLearnt) tellObstacle('unknown');
  return isLearnt;
}
