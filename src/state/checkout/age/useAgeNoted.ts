import { create } from 'zustand';

import { useCartStore } from '@/state/cart/useCartStore';
import { plainDocument } from '@/state/customer/plainDocument';
import { signedInUser } from '@/state/session/signedInUser';

import type { CartRestrictions } from '../types';

/** What customers say of themselves to buy goods for adults. */
export interface AgeProof {
  documentType: string;
  documentNumber: string;
  birthDate: Date;
  termsAccepted: boolean;
}

/** What is known of the age that the goods in the cart ask for. */
export const useAgeNoted = create<{
  /** What the platform last said of a cart. */
  orderFormId?: string;
  isConfirmed?: boolean;
  /** What the customer has said of themselves. The goods can move to a cart that doesn't know, as at a sign-in. */
  proof?: AgeProof;
  /**
   * What the cart's screen restricted when "Ir a pagar" was pressed. The checkout's screen is published by itself: if it
   * named other goods, it would send customers back who are asked nothing in the cart.
   */
  restrictions?: Partial<CartRestrictions>;
}>(() => ({}));
// After a purchase, a sign-out or a change of stores the next goods may be somebody else's.
useCartStore.subscribe(({ items }, before) => {
  if (items.length === 0 && before.items.length > 0) useAgeNoted.setState({}, true);
});

/** What the customer has said of their age. Where a guest has said it, somebody else may have signed in since. */
export function ownProof(): AgeProof | undefined {
  const { proof } = useAgeNoted.getState();
  const document = plainDocument(signedInUser()?.document);
  return !document || document === proof?.documentNumber ? proof : undefined;
}
