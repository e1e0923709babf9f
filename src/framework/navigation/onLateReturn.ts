import { onAppStateChange } from '@/device/appState';
import { since } from '@/device/clock';

/** Who has been away from the app for so long may come back to other goods and prices, and to a better signal. */
const longAbsence = 10 * 60_000;

/** Calls back when the customer comes back to the app after a long time. Gives back what ends it. */
export function onLateReturn(listener: () => void): () => void {
  let leftAt: number | undefined;
  return onAppStateChange((state) => {
    if (state !== 'active') {
      leftAt ??= Date.now();
      return;
    }
    if (leftAt !== undefined && since(leftAt) >= longAbsence) listener();
    leftAt = undefined;
  });
}
