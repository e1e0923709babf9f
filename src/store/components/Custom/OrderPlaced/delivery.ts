import type { Address } from '@/state/machines/geoManager/definition';

import type { OrderDetailProps } from './OrderDetail';

/** The first parcel of an order, be it brought or picked up. */
export const parcelOf = ({ deliveryParcels, pickUpParcels }: OrderDetailProps) =>
  deliveryParcels?.[0] ?? pickUpParcels?.[0];

/** Whether the customer picks an order up. The order itself tells; before it does, the kind of the chosen address. */
export function isPickUp({ deliveryParcels, pickUpParcels, geoData }: OrderDetailProps): boolean {
  if (deliveryParcels?.length || pickUpParcels?.length) return !deliveryParcels?.length;
  const kind = geoData?.addAddressForm?.addressType;
  return !!kind && kind !== 'residential';
}

/** Where an order goes: in the checkout the customer can have chosen another address than the phone knows. */
export const addressOf = (props: OrderDetailProps): Address =>
  [parcelOf(props)?.address, props.backupAddress, props.geoData?.addAddressForm].find(
    (address) => address?.street,
  ) ?? {};
