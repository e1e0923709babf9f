import { useCommons } from '@/framework/commerce/useCommons';
import { answered, refusal } from '@/framework/requests/Reply';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { refuse, tell } from '@/framework/toasts/topToasts';
import { type Delivery, makeDeliveryAddress } from '@/state/address/makeDeliveryAddress';
import { onLoad } from '@/state/address/onLoad';
import type { KeepAddress } from '@/state/address/profileAddresses';
import type { SelectedAddress } from '@/state/address/types';
import { isExpressActive } from '@/state/store/activeSalesChannel';
import { askAsCustomer } from '@/state/token/askAsCustomer';

import type { AddressBook } from './types';

interface Notices extends Omit<AddressBook, 'setIsLoadingDomicile'> {
  onSelected?: (address: SelectedAddress) => void;
}

/** Has the orders go to an address, and tells the customer what came of it. */
export function useDeliverTo({ onSelected, fetchAddresses, ...notices }: Notices) {
  const { setShowModalAddress, setShowModalCoverage } = notices;
  const { StateMachine } = useCommons();
  const { hooks } = useExtension();
  const confirm = () => setShowModalAddress({ show: true, value: 'Todos' });

  return async function deliverTo(address: SelectedAddress, keep?: KeepAddress) {
    const reply = await askAsCustomer(hooks, async () => {
      const made = await makeDeliveryAddress(address, keep);
      return made.outcome === 'refused' ? refusal('Nobody takes the address') : answered(made);
    });
    // They have signed out, or their session has ended: they know.
    if (reply.came === 'nothing') return 'failed';
    const delivery: Delivery = reply.came === 'answer' ? reply.answer : { outcome: 'failed' };
    if (delivery.outcome === 'uncovered') setShowModalCoverage(true);
    if (delivery.outcome === 'unknown') refuse(notFoundIn(address.city));
    if (delivery.outcome === 'failed') {
      refuse('No pudimos cambiar tu dirección. Inténtalo de nuevo.');
      // The profile may have saved the address all the same.
      fetchAddresses({ keepsKnown: true });
    }
    if (delivery.outcome !== 'changed') return delivery.outcome;

    onSelected?.(delivery.address);
    tell('Tu dirección principal se cambió correctamente');
    if (isExpressActive(StateMachine)) confirm();
    else {
      // The confirmation closes by itself: the hidden toast with which `onLoad` would close it isn't needed.
      const ignore = () => {};
      onLoad(setShowModalAddress, ignore, StateMachine, ignore, delivery.segmentToken).catch(
        confirm,
      );
    }
    return delivery.outcome;
  };
}

/** The service may say the same while it is out of order. */
export const notFoundIn = (city?: string) =>
  `No encontramos esta dirección en ${city}. Revísala o inténtalo más tarde.`;
