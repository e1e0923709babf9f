/*
 * Builds the parts of an answer that concern the buyer, the delivery addresses, the note and the
 * custom data, for carts and orders alike.
 */
import type { Cart } from '../cart/types';
import { homeDelivery } from './homeDelivery';

/** What a cart knows beside its goods. */
export function presentDetails({ buyer, addresses, note, customData }: Cart) {
  const availableAddresses = addresses.map((address) => ({
    ...address,
    id: address.addressId,
    isDisposable: false,
  }));
  // The first address is the selected one. Without any, the default makes it null, so that
  // `shippingData` is null as well and the `shipping` view is not valid.
  const [address = null] = availableAddresses;

  return {
    clientProfileData: buyer
      ? {
          ...buyer,
          isValid: !!(buyer.email && buyer.firstName && buyer.lastName && buyer.document),
        }
      : null,
    shippingData: address && { address, selectedAddresses: [address], availableAddresses },
    // GraphQL alone has this view of it.
    shipping: () => ({
      countries: ['COL'],
      selectedAddress: address,
      availableAddresses,
      deliveryOptions: [homeDelivery],
      pickupOptions: [],
      isValid: !!address,
    }),
    openTextField: { value: note },
    customData: {
      customApps: Object.entries(customData).map(([id, fields]) => ({ id, major: 1, fields })),
    },
  };
}
