import { AssertionError } from 'node:assert/strict';
import { setTimeout } from 'node:timers/promises';

/**
 * Ends what will never come. Nothing that a journey waits for takes a tenth of it on a quiet machine, so it
 * judges nobody's speed.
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
