import { ask } from '@/framework/requests/ask';
import { askOnce } from '@/framework/requests/askOnce';
import { readPart } from '@/framework/requests/Reply';

import { validateVrumo } from './requests/validateVrumo';

async function askNow(point: number[]) {
  const regions = await ask((signal) => validateVrumo(point, signal));
  return readPart(regions, (told) => [told].flat().some(({ sellers }) => !!sellers?.length));
}

const askForCoverage = askOnce((_, point: number[]) => askNow(point), { minutes: 10 });

/** Whether the express store delivers to a point, longitude first; nothing when nobody answers. */
export async function validateVrumoCoverage(point: number[]): Promise<boolean | undefined> {
  const covered = await askForCoverage(String(point), point);
  return covered.came === 'answer' ? covered.answer : undefined;
}

/** Asks once more whether it doesn't, for what can't be taken back: the known answer is the one in doubt. */
export async function isSurelyOutside(point: number[]): Promise<boolean> {
  const covered = await askNow(point);
  return covered.came === 'answer' && !covered.answer;
}
