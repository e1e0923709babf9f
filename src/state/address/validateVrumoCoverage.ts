import { ask } from '@/framework/requests/ask';
import { askOnce } from '@/framework/requests/askOnce';
import { readPart } from '@/framework/requests/Reply';

import { validateVrumo } from './requests/validateVrumo';

const begin = () =>
  askOnce(
    async (_, point: number[]) => {
      const regions = await ask((signal) => validateVrumo(point, signal));
      return readPart(regions, (told) => [told].flat().some(({ sellers }) => !!sellers?.length));
    },
    { minutes: 10 },
  );

let askForCoverage = begin();

/** Has the next question go to the platform, for what can't be taken back: the known answer is the one in doubt. */
export function forgetCoverage(): void {
  askForCoverage = begin();
}

/** Whether the express store delivers to a point, longitude first; nothing when nobody answers. */
export async function validateVrumoCoverage(point: number[]): Promise<boolean | undefined> {
  const covered = await askForCoverage(String(point), point);
  return covered.came === 'answer' ? covered.answer : undefined;
}
