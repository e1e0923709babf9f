import { useCommons } from '@/framework/commerce/useCommons';
import { refuse, tell } from '@/framework/toasts/topToasts';
import { makeDeliveryAddress } from '@/state/address/makeDeliveryAddress';
import { onLoad } from '@/state/address/onLoad';
import type { KeepAddress } from '@/state/address/profileAddresses';
import type { SelectedAddress } from '@/state/address/types';
import { isExpressActive } from '@/state/store/activeSalesChannel';

import type { AddressBook } from './types';

interface Notices extends Omit<AddressBook, 'setIsLoadingDomicile'> {
  onSelected?: (address: SelectedAddress) => void;
}

/** Has the orders go to an address, and tells the customer what came of it. */
export function useDeliverTo({ onSelected, fetchAddresses, ...notices }: Notices) {
  const { setShowModalAddress, setShowModalCoverage } = notices;
  const { StateMachine } = useCommons();
  const confirm = () => setShowModalAddress({ show: true, value: 'Todos' });

  return async function deliverTo(address: SelectedAddress, keep?: KeepAddress) {
    const delivery = await makeDeliveryAddress(address, keep);
    if (delivery.outcome === 'uncovered') setShowModalCoverage(true);
    if (delivery.outcome === 'unknown') refuse(notFoundIn(address.city));
    if (delivery.outcome === 'failed') {
      refuse('No pudimos cambiar tu dirección. Inténtalo de nuevo.');
      // The profile may have it already.
      fetchAddresses({ keepsKnown: true });
    }
    if (delivery.outcome !== 'changed') return delivery.outcome;

    onSelected?.(delivery.address);
    tell('Tu dirección principal se cambió correctamente');
    if (isExpressActive(StateMachine)) confirm();
    else {
      // The confirmation leaves by itself, so nobody needs the toast that would time it.
      const ignore = () => {};
      onLoad(setShowModalAddress, ignore, StateMachine, ignore, delivery.segmentToken).catch(
        confirm,
      );
    }
    return delivery.outcome;
  };
}

export const notFoundIn = (city?: string) => `No encontramos esta dirección en ${city}. Revísala.`;
