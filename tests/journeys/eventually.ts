import { AssertionError } from 'node:assert/strict';
import { setTimeout } from 'node:timers/promises';

/**
 * How long a journey waits at most, in milliseconds. On a quiet machine nothing takes a tenth of that, so it only ends
 * what will never come.
 */
export const patience = 120_000;

/** Repeats an attempt until its assertions hold. Whatever else goes wrong in it ends the journey at once. */
export async function eventually<Result>(attempt: () => Promise<Result>): Promise<Result> {
  const end = Date.now() + patience;
  for (;;) {
    try {
      return await attempt();
    } catch (error) {
      if (!(error instanceof AssertionError) || Date.now() > end) throw error;
    }
    await setTimeout(100);
  }
}
