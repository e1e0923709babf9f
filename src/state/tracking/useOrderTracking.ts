import { useEffect, useState } from 'react';

import { useAnswer } from '@/framework/navigation/useAnswer';
import { usePolling } from '@/framework/navigation/usePolling';
import { useRenewal } from '@/framework/navigation/useRenewal';
import { readPart } from '@/framework/requests/Reply';
import { useExtension } from '@/framework/screens/ExtensionProvider';

import { asCancelling } from '../orders/cancellations';
import normalizeOrderStatus from '../orders/normalizeOrderStatus';
import { readOrder } from '../orders/readOrder';
import { readStoreRecord } from '../orders/readStoreRecord';
import getOrderStatusInfoVuntal, {
  cancelledId,
  meansCancelled,
  meansDelivered,
} from '../orders/statusLabels';
import { useCancellations } from '../orders/useCancellations';
import { askAsCustomer } from '../token/askAsCustomer';
import { type CourierStatus, readPage, readStatus, readSteps } from './courier';
import { trackedStep } from './trackedStep';

interface Courier {
  /** None when the courier refuses to answer for the order. */
  status?: CourierStatus;
  /** The first status that was read. */
  first?: CourierStatus;
}

/** How long the screen of an order waits for its steps, in milliseconds. */
const stepsWait = 1000;

/**
 * Follows an order while its screen is seen. The courier is asked for the step again and again, and everything else is
 * read again only when that has changed. For another `orderId` the component must be mounted anew.
 */
export function useOrderTracking(orderId: string, { hasRecord }: { hasRecord: boolean }) {
  const { hooks } = useExtension();
  const [courier, setCourier] = useState<Courier>();
  /** Is raised to have the order, its record, its map and its steps read again. */
  const [changes, setChanges] = useState(0);
  const readAgain = () => setChanges((count) => count + 1);
  // The courier says nothing of what others bring, and nothing of another day of delivery.
  useRenewal(async () => readAgain);

  const isCancelling = useCancellations().includes(orderId);
  const about = [orderId, changes, isCancelling].join();
  const { answer, came } = useAnswer({
    about,
    ask: async () => readPart(await readOrder(hooks, orderId), normalizeOrderStatus),
  });
  const order = isCancelling ? asCancelling(answer) : answer;
  const record = useAnswer({
    about: hasRecord ? about : undefined,
    ask: () => askAsCustomer(hooks, () => readStoreRecord(hooks, orderId)),
  });

  const isCancelled = meansCancelled(order?.status);
  const step = trackedStep(courier?.status, order?.status);
  const followed = isCancelled ? undefined : about;
  const map = useAnswer({
    about: followed,
    ask: () => readPage(hooks, 'useGetOrderMap', orderId),
  });
  /** Until the first answer alone: room for a map that never comes would move the screen at each step. */
  const [expectsMap, setExpectsMap] = useState(true);
  if (expectsMap && map.came) setExpectsMap(false);
  const steps = useAnswer({ about: followed, ask: () => readSteps(hooks, orderId) });
  const hasOrder = !!order;
  const [isPatient, setIsPatient] = useState(true);
  useEffect(() => {
    if (!hasOrder) return undefined;
    const timer = setTimeout(() => setIsPatient(false), stepsWait);
    return () => clearTimeout(timer);
  }, [hasOrder]);

  usePolling({
    about: isCancelled || meansDelivered(step) ? undefined : orderId,
    every: 15_000,
    ask: () => readStatus(hooks, orderId),
    take(reply) {
      // Without an answer, the status that was read before stays.
      if (reply.came === 'nothing') return;
      const status = reply.came === 'answer' ? reply.answer : undefined;
      if (courier && stateOf(courier.status) !== stateOf(status)) readAgain();
      setCourier({ status, first: courier?.first ?? status });
    },
  });

  const statusId = isCancelled ? cancelledId : record.answer?.statusId;
  return {
    order,
    /** Why there is no order: the platform has refused, or nothing came. */
    failure: came === 'answer' ? undefined : came,
    record: record.answer,
    /** The chain's number for how far it is. */
    statusId,
    isCancelled,
    courier,
    step,
    /** The step as customers read it. */
    stage: getOrderStatusInfoVuntal(step, courier?.status?.start_date, statusId),
    steps: steps.answer,
    /** Whether the steps may come at any moment, and move what stands below them. */
    awaitsSteps: isPatient && !!followed && !steps.answer && steps.came === undefined,
    mapUrl: map.answer,
    hasMap: !!map.answer || expectsMap,
    readAgain,
  };
}

/** The start counts too, because the courier names the first step before it has begun. */
const stateOf = (status?: CourierStatus) =>
  status && [status.name, status.checked, status.start_date].join();

export type OrderTracking = ReturnType<typeof useOrderTracking>;
