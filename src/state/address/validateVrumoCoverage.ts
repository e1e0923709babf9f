import { stateMachines } from '@/framework/machines/stateMachines';
import { ask } from '@/framework/requests/ask';

import { validateVrumo } from './requests/validateVrumo';

/**
 * Whether a store delivers to a point; nothing when nobody answers. The store settings remember it for the
 * express store, which nobody's silence opens.
 */
export async function validateVrumoCoverage(
  coordinates: number[] | undefined,
  sc: number | string | undefined,
): Promise<boolean | undefined> {
  const regions = await ask((signal) => validateVrumo(coordinates, sc, signal), { twice: true });
  const isCovered =
    regions.came === 'answer' &&
    Array.isArray(regions.answer) &&
    regions.answer.some(({ sellers }) => !!sellers?.length);
  stateMachines.send('settingsStore', 'AVAILABLE_VRUMO', { isVrumo: isCovered });
  return regions.came === 'answer' ? isCovered : undefined;
}
