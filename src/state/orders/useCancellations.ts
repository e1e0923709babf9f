import { usePolling } from '@/framework/navigation/usePolling';
import { useExtension } from '@/framework/screens/ExtensionProvider';

import { useHasSessionEnded } from '../token/sessionNotice';
import { useWishes } from './cancellations';
import { readOrder } from './readOrder';

/** The ids of the orders whose cancellation was requested. They are read again and again until it is decided. */
export function useCancellations(): string[] {
  const { hooks } = useExtension();
  const hasSessionEnded = useHasSessionEnded();
  const ids = useWishes();
  usePolling({
    about: hasSessionEnded ? undefined : ids.join() || undefined,
    every: 15_000,
    // `readOrder` itself notes what was decided, and tells the customer.
    ask: () => Promise.all(ids.map((id) => readOrder(hooks, id))),
  });
  return ids;
}
