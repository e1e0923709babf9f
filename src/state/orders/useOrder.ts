import { useState } from 'react';

import { useAnswer } from '@/framework/navigation/useAnswer';
import { readPart } from '@/framework/requests/Reply';
import { useExtension } from '@/framework/screens/ExtensionProvider';

import normalizeOrderDetail from './normalizeOrderDetail';
import { readOrder } from './readOrder';

/**
 * One of the customer's orders, and what came of the last reading; nothing while it is being read. What was read before
 * stays. `context` is the hook that reads it. Whoever calls this is mounted anew for another order.
 */
export function useOrder(orderId: string, context?: string) {
  const { hooks } = useExtension();
  const [readings, setReadings] = useState(1);
  const { answer: order, came } = useAnswer({
    about: `${orderId} ${readings}`,
    ask: async () => readPart(await readOrder(hooks, orderId, context), normalizeOrderDetail),
  });
  return { order, came, readAgain: () => setReadings((count) => count + 1) };
}
