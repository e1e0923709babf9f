import { machine } from './machine';

export const describe = (error: unknown): string =>
  String((error instanceof Error && error.stack) || error);

/** Has the app do something in a turn of its own, and hears what it throws there. */
export function run(work: () => void): void {
  try {
    work();
  } catch (error) {
    machine.fail(describe(error));
  }
}

/** The milliseconds until the next frame. */
export const frame = 16;

export const later = (work: () => void, ms = 0): unknown => machine.setTimeout(() => run(work), ms);
