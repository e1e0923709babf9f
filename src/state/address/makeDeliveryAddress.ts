import { takeTurns } from '@/device/takeTurns';
import type { StateMachineAccess } from '@/framework/machines/stateMachineAccess';

import type { AddressForm } from '../machines/geoManager/definition';
import arrayToStringGeo from '../session/arrayToStringGeo';
import { createSessionFetch } from '../session/createSessionFetch';
import { activeSalesChannel, expressChannel } from '../store/activeSalesChannel';
import { GeoManagerMachineConfig } from '../store/GeoManagerMachineConfig';
import { askCart } from './askCart';
import { findPlace } from './findPlace';
import type { KeepAddress } from './profileAddresses';
import { repeatOnce } from './repeatOnce';
import { selectedAddresses } from './requests/selectedAddresses';
import type { SelectedAddress } from './types';
import { useAddressStore } from './useAddressStore';
import { validateVrumoCoverage } from './validateVrumoCoverage';

export type Delivery =
  | { outcome: 'changed'; address: SelectedAddress; segmentToken?: string }
  /** Nobody knows the address, or the express store doesn't deliver there, or a request has failed. */
  | { outcome: 'unknown' | 'uncovered' | 'failed' };

export interface DeliveryOptions {
  /** Puts the address into the customer's profile. */
  keep?: KeepAddress;
  /** Has the product lists of the main store load again; those of the express store always do. */
  reload?: boolean;
}

const inTurn = takeTurns();

/**
 * Has the customer's orders delivered to an address from now on: the one way to do so. Of several addresses
 * the last one counts.
 */
export const makeDeliveryAddress = (
  wanted: SelectedAddress,
  machines: StateMachineAccess,
  options: DeliveryOptions = {},
): Promise<Delivery> => inTurn(() => change(wanted, machines, options));

/** The platform's cart comes first, and what the device knows last, so that a failure leaves all as it was. */
async function change(
  wanted: SelectedAddress,
  machines: StateMachineAccess,
  { keep, reload }: DeliveryOptions,
): Promise<Delivery> {
  const sc = activeSalesChannel(machines);
  const isExpress = sc === expressChannel;
  const { availableVrumo } = machines.getData('settingsStore')?.context ?? {};
  try {
    const place = await findPlace(wanted);
    if (!place) return { outcome: 'unknown' };
    const { codeDane: postalCode, geoCoordinates, dirtrad: reference, neighborhood } = place;
    const located = { ...wanted, postalCode, geoCoordinates, reference, neighborhood };

    const isCovered = await validateVrumoCoverage(geoCoordinates, expressChannel, machines);
    if (isExpress && isCovered === undefined) throw new Error('Nobody knows who delivers there');
    if (isExpress && !isCovered) return { outcome: 'uncovered' };

    const kept = keep ? await keep(located) : located;
    const addressId = await attach(kept, machines);
    const address = { ...kept, addressId, geoCoordinates: arrayToStringGeo(geoCoordinates) };
    const session = await repeatOnce((signal) =>
      createSessionFetch({ postalCode, geoCoordinates: address.geoCoordinates, sc }, signal),
    );

    const location = locationOf(address);
    useAddressStore.getState().setAddress(location);
    machines.send(GeoManagerMachineConfig.machineName, 'UPDATE_USER_LOCATION', {
      addAddressForm: location,
      ...((reload || isExpress) && { reload: true }),
    });
    return { outcome: 'changed', address, segmentToken: session.segmentToken };
  } catch (error) {
    console.error('La dirección de entrega no cambió:', error);
    machines.send('settingsStore', 'AVAILABLE_VRUMO', { isVrumo: availableVrumo });
    return { outcome: 'failed' };
  }
}

/** Gives the id by which the cart knows the address. */
async function attach(address: SelectedAddress, machines: StateMachineAccess) {
  const { shippingData } = await askCart(machines, (id, signal) =>
    selectedAddresses(id, [address], signal),
  );
  return shippingData?.address?.addressId ?? address.addressId;
}

/** What the address machine and the address store know of the chosen address. */
const locationOf = (address: SelectedAddress): AddressForm => ({
  cacheId: address.cacheId,
  addressName: address.addressName,
  department: address.state,
  state: address.state,
  city: address.city,
  street: address.street,
  neighborhood: address.neighborhood,
  postalCode: address.postalCode,
  country: address.country,
  number: address.number,
  receiverName: address.receiverName,
  addressType: address.addressType,
  geoCoordinates: address.geoCoordinates,
  addressId: address.addressId,
  id: address.id,
  complement: address.complement,
  reference: address.reference,
});
