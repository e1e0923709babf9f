import { useEffect } from 'react';

import { useExtension } from '@/framework/screens/ExtensionProvider';
import { useCartStore } from '@/state/cart/useCartStore';

import type { CartRestrictions } from '../types';
import { needsAge } from './needsAge';
import { readAgeConfirmation } from './readAgeConfirmation';
import { ownProof, useAgeNoted } from './useAgeNoted';

/** Whether the customer has still to confirm their age for what is in the cart, as far as that is known. */
export function useIsAgeUnconfirmed(restrictions: CartRestrictions): boolean {
  const { hooks } = useExtension();
  const isRestricted = useCartStore(({ items }) => needsAge(items, restrictions));
  const orderFormId = useCartStore((cart) => cart.orderFormId);
  const noted = useAgeNoted();
  useEffect(() => {
    if (isRestricted) readAgeConfirmation(hooks);
  }, [hooks, isRestricted, orderFormId]);
  const isUnconfirmed = noted.orderFormId === orderFormId && noted.isConfirmed === false;
  return isRestricted && isUnconfirmed && !ownProof();
}
