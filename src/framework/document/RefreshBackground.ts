import { currentAppState, onAppStateChange } from '@/device/appState';
import { since } from '@/device/clock';

import type { FrameworkPayload } from '../documents';
import { getData } from './getData';
import { withoutBadParts } from './withoutBadParts';

const retryDelays = [1000, 2000, 4000];
/** A longer absence than this makes the document stale. */
const freshTime = 120_000;

/**
 * How long a start waits for the document: a little longer than four tries take that fail at once. A later one takes
 * effect when it comes.
 */
const startPatience = 8000;

type SetDocument = (document: FrameworkPayload) => void | Promise<void>;

let endListening = () => {};

/**
 * Loads the framework document, and once that has worked loads it again whenever the app comes back
 * from a longer absence. Rejects when the first load fails.
 */
export async function RefreshBackground(
  setDocument: SetDocument,
  setLoading: (loading: boolean) => void,
): Promise<void> {
  let state = currentAppState();
  let awaySince = 0;
  const refresh = () => load(setDocument).finally(() => setLoading(false));

  const timer = setTimeout(() => setLoading(false), startPatience);
  await refresh().finally(() => clearTimeout(timer));
  endListening();
  endListening = onAppStateChange((next) => {
    const isBack = next === 'active' && state !== 'active';
    state = next;
    if (!isBack) awaySince = Date.now();
    // The load has logged its failure; the app goes on with the document that it has.
    else if (since(awaySince) > freshTime) refresh().catch(() => {});
  });
}

async function load(setDocument: SetDocument) {
  for (let attempt = 0; ; attempt++) {
    try {
      return await setDocument(withoutBadParts(await getData()));
    } catch (error) {
      console.error(`Attempt ${attempt + 1} failed to retrieve block data`, error);
      const delay = retryDelays[attempt];
      if (delay === undefined) {
        console.error('All retry attempts failed.');
        throw error;
      }
      await new Promise((resolve) => setTimeout(resolve, delay));
    }
  }
}
