import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { readPart, type Reply } from '@/framework/requests/Reply';
import { useExtension } from '@/framework/screens/ExtensionProvider';

import normalizeOrderDetail, { type OrderDetailView } from './normalizeOrderDetail';
import { readOrder } from './readOrder';

/**
 * One of the customer's orders, and what came of the last reading: what was read before stays. `context` is the hook
 * that reads it. Whoever calls this is mounted anew for another order.
 */
export function useOrder(orderId: string, context?: string) {
  const { hooks } = useExtension();
  const [order, setOrder] = useState<OrderDetailView>();
  // Nothing while it is being read.
  const [came, setCame] = useState<Reply<unknown>['came']>();
  const readings = useRef(0);

  function read() {
    const own = ++readings.current;
    readOrder(hooks, orderId, context).then((answer) => {
      // What an earlier reading says may be true no more.
      if (own !== readings.current) return;
      const reply = readPart(answer, normalizeOrderDetail);
      if (reply.came === 'answer') setOrder(reply.answer);
      setCame(reply.came);
    });
  }
  const start = useEffectEvent(read);
  useEffect(() => start(), []);

  return {
    order,
    came,
    readAgain() {
      setCame(undefined);
      read();
    },
  };
}
