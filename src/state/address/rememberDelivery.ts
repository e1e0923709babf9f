import { stateMachines } from '@/framework/machines/stateMachines';

import type { AddressForm } from '../machines/geoManager/definition';
import { GeoManagerMachineConfig } from '../machines/geoManager/GeoManagerMachineConfig';
import { chosenAddress } from './chosenAddress';
import type { SelectedAddress } from './types';
import { useAddressStore } from './useAddressStore';

let changes = 0;
let changedAt = 0;

/** For how many milliseconds orders have been sent to where they go now. */
export const timeAtAddress = (): number => Date.now() - changedAt;

/** Gives what tells at any later moment whether orders have been sent elsewhere since this one. */
export function watchForDelivery(): () => boolean {
  const before = changes;
  return () => changes !== before;
}

/**
 * Tells the device where orders go from now on. The platform's cart does so already. `isCovered` tells whether the
 * express store comes there, as far as that is known: of another point than before it isn't until somebody says so.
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

/** The machine merges: a field that the new address lacks would keep its value from the one before. */
function emptyForm(): AddressForm {
  const { reload, ...before } = stateMachines.getData('geoManager')?.context.addAddressForm ?? {};
  return Object.fromEntries(Object.keys(before).map((field) => [field, undefined]));
}
