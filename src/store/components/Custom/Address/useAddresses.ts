import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { readAddresses } from '@/state/address/readAddresses';
import type { ProfileAddress } from '@/state/address/types';
import type { AddressForm } from '@/state/machines/geoManager/definition';

/** The customer's addresses, read when the screen opens and whenever the `chosen` one has changed. */
export function useAddresses({ reload, ...chosen }: AddressForm) {
  const [addresses, setAddresses] = useState<ProfileAddress[]>([]);
  const [hasFailed, setHasFailed] = useState(false);
  const [isLoadingDomicile, setIsLoadingDomicile] = useState(true);
  const reads = useRef(0);

  /** What is there stays until the answer comes. */
  function fetchAddresses() {
    const read = ++reads.current;
    readAddresses().then((reply) => {
      // A later read knows better.
      if (read !== reads.current) return;
      if (reply.came === 'answer') setAddresses(reply.answer);
      setHasFailed(reply.came !== 'answer');
      setIsLoadingDomicile(false);
    });
  }

  const open = useEffectEvent(fetchAddresses);
  const choice = JSON.stringify(chosen);
  useEffect(() => open(), [choice]);

  return { addresses, hasFailed, isLoadingDomicile, setIsLoadingDomicile, fetchAddresses };
}
