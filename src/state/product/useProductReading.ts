import { useEffect, useEffectEvent, useState } from 'react';

import { useRenewal } from '@/framework/navigation/useRenewal';
import { useWhileSeen } from '@/framework/navigation/useWhileSeen';
import { afterFrame } from '@/framework/screens/afterFrame';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { beginTrace } from '@/framework/telemetry/beginTrace';

import { useSalesPlace } from '../store/useSalesPlace';
import { type ProductReading, readProduct } from './readProduct';

/** What has come of asking for a product as a store sells it, if anything has yet. Another store or address asks anew. */
export function useProductReading(
  context: string,
  slug: string | undefined,
  salesChannel: number,
): { reading?: ProductReading; retry: () => void } {
  const { hooks } = useExtension();
  const [endTrace] = useState(() => beginTrace('ProductDetail-PDP_load'));
  const [last, setLast] = useState<{ reading: ProductReading; salesChannel: number }>();
  const [attempt, setAttempt] = useState(0);
  const place = useWhileSeen(useSalesPlace());

  const ask = () => readProduct(hooks, context, slug, salesChannel);
  const read = useEffectEvent(ask);
  useEffect(() => {
    let isCurrent = true;
    // The request waits until the page is drawn with what the tapped card knew, which it would hold up.
    const callOff = afterFrame(async () => {
      const reading = await read();
      if (!isCurrent) return;
      setLast((now) => {
        const isThere = now?.salesChannel === salesChannel && now.reading.came === 'product';
        return isThere && reading.came === 'failure' ? now : { reading, salesChannel };
      });
      endTrace();
    });
    return () => {
      isCurrent = false;
      callOff();
    };
  }, [salesChannel, place, attempt, endTrace]);

  useRenewal(async () => {
    const reading = await ask();
    if (reading.came === 'failure') return undefined;
    return () => setLast((now) => (now === last ? { reading, salesChannel } : now));
  });

  return {
    reading: last?.salesChannel === salesChannel ? last.reading : undefined,
    retry() {
      setLast(undefined);
      setAttempt(attempt + 1);
    },
  };
}
