import { useState } from 'react';

import type { CompiledHooks } from '@/framework/documents';
import { useAnswer } from '@/framework/navigation/useAnswer';
import { useRenewal } from '@/framework/navigation/useRenewal';
import { atMost } from '@/framework/requests/atMost';
import { readPart, type Reply, tooLate } from '@/framework/requests/Reply';
import { useExtension } from '@/framework/screens/ExtensionProvider';

import { asCancelling } from './cancellations';
import { isStillToCome } from './isStillToCome';
import normalizeOrderDetail, { type OrderDetailView } from './normalizeOrderDetail';
import { readOrder } from './readOrder';
import { readStoreRecord } from './readStoreRecord';
import { useCancellations } from './useCancellations';

export interface FollowedOrder extends OrderDetailView {
  /** Whether it is neither delivered nor cancelled. */
  isOpen: boolean;
  /** The chain's number for how far it is, as it was last told. */
  statusId?: number;
}

/**
 * One of the customer's orders, read by the hook `context`. `came` tells how the last reading ended, and is missing
 * during it. A failure keeps the order that was read before. For another `orderId` the component must be mounted anew.
 */
export function useOrder(orderId: string, context?: string) {
  const { hooks } = useExtension();
  const [readings, setReadings] = useState(1);
  const isCancelling = useCancellations().includes(orderId);
  const read = (): Promise<Reply<FollowedOrder>> =>
    readWithRecord(hooks, orderId, { context, known: answer });
  const { answer, came, take } = useAnswer({
    about: [orderId, readings, isCancelling].join(),
    ask: read,
  });
  // An order that could be read isn't asked about any more, but goes on.
  useRenewal(async () => {
    const reply = await read();
    return reply.came === 'answer' ? () => take(reply) : undefined;
  });
  return {
    order: isCancelling ? asCancelling(answer) : answer,
    came,
    readAgain: () => setReadings((count) => count + 1),
  };
}

async function readWithRecord(
  hooks: CompiledHooks,
  orderId: string,
  { context, known }: { context?: string; known?: FollowedOrder },
): Promise<Reply<FollowedOrder>> {
  const [reply, record] = await Promise.all([
    readOrder(hooks, orderId, context),
    // The chain's record is waited for only briefly, since the order can be shown without it.
    atMost(3000, readStoreRecord(hooks, orderId), tooLate),
  ]);
  return readPart(reply, (document) => {
    const order = normalizeOrderDetail(document);
    const statusId = record.came === 'answer' ? record.answer.statusId : known?.statusId;
    return order && { ...order, statusId, isOpen: isStillToCome(order.status, statusId) };
  });
}
