import { stateMachines } from '@/framework/machines/stateMachines';
import { explainInTurn } from '@/framework/toasts/topToasts';

import { chosenAddress } from './chosenAddress';
import { isSameAddress, isSamePlace } from './isSameAddress';
import type { ProfileAddress } from './types';
import { unmasked } from './unmasked';

/** Notes what the customer's profile has by now. The phone keeps it until they sign out. */
export function noteAddresses(addresses: ProfileAddress[]): void {
  // The machine keeps what it has of an address that is still listed, so it begins with none.
  for (const addressList of [[], addresses]) {
    stateMachines.send('geoManager', 'FETCH_FROM_CLOUD', { addressList });
  }
}

/**
 * Takes the addresses that were read from the customer's profile. Orders go on to where they went, since the customer may
 * have corrected that in the checkout. But if the saved address was changed elsewhere they are told, once.
 */
export function hearOfAddresses(addresses: ProfileAddress[]): void {
  if (!addresses.every(unmasked)) return;
  const chosen = chosenAddress() ?? {};
  const known = stateMachines.getData('geoManager')?.context.addressList;
  const [before, now] = [known, addresses].map(
    (list) => Array.isArray(list) && list.find((one) => isSameAddress(one, chosen)),
  );
  noteAddresses(addresses);
  if (before && now && !isSamePlace(before, now) && !isSamePlace(now, chosen)) {
    explainInTurn(
      'Tu dirección guardada cambió. Revisa a qué dirección va tu pedido antes de pagar.',
    );
  }
}
