import { stateMachines } from '@/framework/machines/stateMachines';

import { isAddAddressFormFilled } from '../cart/rules/isAddAddressFormFilled';
import type { AddressForm } from '../machines/geoManager/definition';

/** Where the customer's orders go, as the phone knows it. Nothing until they have chosen an address. */
export function chosenAddress(): AddressForm | undefined {
  const form = stateMachines.getData('geoManager')?.context.addAddressForm;
  return isAddAddressFormFilled(form) ? form : undefined;
}
