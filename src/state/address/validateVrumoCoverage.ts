import type { StateMachineAccess } from '@/framework/machines/stateMachineAccess';

import { repeatOnce } from './repeatOnce';
import { validateVrumo } from './requests/validateVrumo';

/**
 * Whether a store delivers to a point; nothing when nobody answers. The store settings remember it for the
 * express store, which nobody's silence opens.
 */
export async function validateVrumoCoverage(
  coordinates: number[] | undefined,
  sc: number | string | undefined,
  machines: Pick<StateMachineAccess, 'send'>,
): Promise<boolean | undefined> {
  const regions = await repeatOnce((signal) => validateVrumo(coordinates, sc, signal));
  const hasAnswer = Array.isArray(regions);
  const isCovered = hasAnswer && regions.some(({ sellers }) => !!sellers?.length);
  machines.send('settingsStore', 'AVAILABLE_VRUMO', { isVrumo: isCovered });
  return hasAnswer ? isCovered : undefined;
}
