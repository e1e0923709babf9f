import { useMemo, useState } from 'react';

import { useExtension } from '@/framework/screens/ExtensionProvider';

import { checkEmployee } from './checkEmployee';
import { checkIfLoggedInBefore } from './checkIfLoggedInBefore';
import { checkVrumo } from './checkVrumo';
import { customerAddress } from './customerAddress';
import { getAmbrelClient } from './getAmbrelClient';
import { getOrderForm } from './getOrderForm';
import { handleEditProfile } from './handleEditProfile';
import { handleFocus } from './handleFocus';
import { handlerModalRating } from './handlerModalRating';
import { renewProfile } from './renewProfile';
import { validateVrumoAvailability } from './validateVrumoAvailability';

/**
 * What brings the app in line with what the platform and the chain know of a customer, for screens whose blocks
 * import the hooks that it asks. What is known already isn't asked for again.
 */
export function useCustomerInfoHook() {
  const { hooks } = useExtension();
  // True until `customerAddress` has run once: it can find an address.
  const [isLoading, setLoading] = useState(true);
  const steps = useMemo(
    () => ({
      getAmbrelClient: () => getAmbrelClient(hooks),
      customerAddress: () => customerAddress(hooks).finally(() => setLoading(false)),
      handleFocus: () => handleFocus(hooks),
      checkVrumo: () => checkVrumo(hooks),
      checkIfLoggedInBefore: () => checkIfLoggedInBefore(hooks),
      validateVrumoAvailability,
      getOrderForm,
      handleEditProfile: () => handleEditProfile(hooks),
      renewProfile: () => renewProfile(hooks),
      handlerModalRating,
      checkEmployee: () => checkEmployee(hooks),
    }),
    [hooks],
  );
  return { ...steps, isLoading };
}
