import { ask } from '@/framework/requests/ask';
import { askOnce } from '@/framework/requests/askOnce';
import { readPart } from '@/framework/requests/Reply';

import { validateVrumo } from './requests/validateVrumo';

const askForCoverage = askOnce(
  async (_pointAndStore, coordinates: number[], sc: number | string) => {
    const regions = await ask((signal) => validateVrumo(coordinates, sc, signal), { twice: true });
    return readPart(
      regions,
      (list) => Array.isArray(list) && list.some(({ sellers }) => !!sellers?.length),
    );
  },
  { minutes: 10 },
);

/** Whether a store delivers to a point, longitude first; nothing when nobody answers. */
export async function validateVrumoCoverage(
  coordinates: number[],
  sc: number | string,
): Promise<boolean | undefined> {
  const covered = await askForCoverage(`${coordinates} ${sc}`, coordinates, sc);
  return covered.came === 'answer' ? covered.answer : undefined;
}
