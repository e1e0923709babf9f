import type { Parcel } from '@/state/orders/types';

import type { OrderDetailProps } from './OrderDetail';

/**
 * How the parcels of an order get to the customer, and where. Before the order tells of any there is one, which goes where
 * the cart was sent to.
 */
export function deliveriesOf(props: OrderDetailProps) {
  const { deliveryParcels = [], pickUpParcels = [], backupAddress, geoData } = props;
  const chosen = geoData?.addAddressForm;
  const isPickUp = !!chosen?.addressType && chosen.addressType !== 'residential';

  const brought = deliveryParcels.map((parcel: Parcel) => ({ ...parcel, purpose: 'entrega' }));
  const pickedUp = pickUpParcels.map((parcel) => ({ ...parcel, purpose: 'recogida' }));
  const told = [...brought, ...pickedUp];
  const untold: typeof told = [{ purpose: isPickUp ? 'recogida' : 'entrega' }];
  return (told.length ? told : untold).map((parcel) => ({
    ...parcel,
    // In the checkout the customer can have chosen another address than the phone knows.
    address: [parcel.address, backupAddress, chosen].find((address) => address?.street) ?? {},
  }));
}

/** Texts about each parcel, of which those count once that say the same. */
export const withoutRepeats = <Texts extends unknown[]>(facts: Texts[]): Texts[] => [
  ...new Map(facts.map((texts) => [texts.join(), texts])).values(),
];
