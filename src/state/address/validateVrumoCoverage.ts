import type { StateMachineAccess } from '@/framework/commerce/types';

import { repeatOnce } from './repeatOnce';
import { validateVrumo } from './requests/validateVrumo';

/** Whether a store delivers to a point. The store settings remember it for the express store. */
export async function validateVrumoCoverage(
  coordinates: number[] | undefined,
  sc: number | string | undefined,
  machines: Pick<StateMachineAccess, 'send'>,
): Promise<boolean> {
  const regions = await repeatOnce(() => validateVrumo(coordinates, sc));
  const isCovered = Array.isArray(regions) && regions.some(({ sellers }) => !!sellers?.length);
  machines.send('settingsStore', 'AVAILABLE_VRUMO', { isVrumo: isCovered });
  return isCovered;
}
