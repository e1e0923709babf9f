import { usePolling } from '@/framework/navigation/usePolling';
import { useExtension } from '@/framework/screens/ExtensionProvider';

import { useHasSessionEnded } from '../token/sessionNotice';
import { useWishes } from './cancellations';
import { readOrder } from './readOrder';

/** The ids of the orders that are to be cancelled. They are followed until that is decided. */
export function useCancellations(): string[] {
  const { hooks } = useExtension();
  const hasSessionEnded = useHasSessionEnded();
  const ids = useWishes();
  usePolling({
    about: hasSessionEnded ? undefined : ids.join() || undefined,
    every: 15_000,
    // Whoever reads an order hears what was decided.
    ask: () => Promise.all(ids.map((id) => readOrder(hooks, id))),
  });
  return ids;
}
