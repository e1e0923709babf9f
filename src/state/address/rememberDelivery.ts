import { watchValue } from '@/device/watchValue';
import { stateMachines } from '@/framework/machines/stateMachines';

import type { AddressForm } from '../machines/geoManager/definition';
import { GeoManagerMachineConfig } from '../machines/geoManager/GeoManagerMachineConfig';
import { chosenAddress } from './chosenAddress';
import type { SelectedAddress } from './types';
import { useAddressStore } from './useAddressStore';

let changes = 0;
let changedAt = 0;

/** The milliseconds since the delivery address was last set. */
export const timeAtAddress = (): number => Date.now() - changedAt;

/** Gives a function that tells whether the delivery address was set again since this call. */
export const watchForDelivery = (): (() => boolean) => watchValue(() => changes);

/**
 * Notes on the device where orders go from now on; the platform's cart has that address already. `isCovered` tells
 * whether the express store delivers there. If that isn't known, a new place counts as not covered for now.
 */
export function rememberDelivery(address: SelectedAddress, isCovered?: boolean): void {
  changes++;
  changedAt = Date.now();
  const location = locationOf(address);
  const before = chosenAddress();
  const isElsewhere = String(before?.geoCoordinates) !== String(location.geoCoordinates);
  useAddressStore.getState().setAddress(location);
  stateMachines.send(GeoManagerMachineConfig.machineName, 'UPDATE_USER_LOCATION', {
    addAddressForm: { ...emptyForm(), ...location },
    reload: true,
  });
  if (isCovered !== undefined || isElsewhere) {
    stateMachines.send('settingsStore', 'AVAILABLE_VRUMO', { isVrumo: !!isCovered });
  }
}

/** What the address machine and the address store know of the chosen address. */
const locationOf = ({ userId, name, isDisposable, ...address }: SelectedAddress): AddressForm => ({
  ...address,
  department: address.state,
});

/**
 * All fields of the current address, emptied. The machine merges, so a field that the new address lacks would keep its
 * old value.
 */
function emptyForm(): AddressForm {
  const { reload, ...before } = stateMachines.getData('geoManager')?.context.addAddressForm ?? {};
  return Object.fromEntries(Object.keys(before).map((field) => [field, undefined]));
}
