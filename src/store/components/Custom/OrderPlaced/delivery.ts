import type { Parcel } from '@/state/orders/types';

import type { OrderDetailProps } from './OrderDetail';

/**
 * The parcels of an order, each with its address and whether it is delivered or picked up. An order without parcels
 * counts as one parcel to the cart's address.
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
    // The cart's address comes before the phone's, because the customer can have chosen another one in the checkout.
    address: [parcel.address, backupAddress, chosen].find((address) => address?.street) ?? {},
  }));
}

/** Leaves out repeated texts, because several parcels can have the same. */
export const withoutRepeats = <Texts extends unknown[]>(facts: Texts[]): Texts[] => [
  ...new Map(facts.map((texts) => [texts.join(), texts])).values(),
];
