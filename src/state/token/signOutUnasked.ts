import { useCartStore } from '../cart/useCartStore';
import { signedInUser } from '../session/signedInUser';

/** Signs out a customer whose sign-in has run out. What they had in the cart waits for their next one on this phone. */
export async function signOutUnasked(signOut: () => unknown): Promise<void> {
  await useCartStore.getState().keepCart(signedInUser()?.email);
  await signOut();
}
