import { usePolling } from '@/framework/navigation/usePolling';
import { useExtension } from '@/framework/screens/ExtensionProvider';

import { useHasSessionEnded } from '../token/sessionNotice';
import { useWishes } from './cancellations';
import { readOrder } from './readOrder';

/** Follows the orders that are to be cancelled until that is decided, and tells whether one is among them. */
export function useCancellations(): (orderId: string) => boolean {
  const { hooks } = useExtension();
  const hasSessionEnded = useHasSessionEnded();
  const ids = Object.keys(useWishes());
  usePolling({
    about: hasSessionEnded ? undefined : ids.join() || undefined,
    every: 15_000,
    // Whoever reads an order hears what was decided.
    ask: () => Promise.all(ids.map((id) => readOrder(hooks, id))),
  });
  return (orderId) => ids.includes(orderId);
}
