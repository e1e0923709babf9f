import { stateMachines } from '@/framework/machines/stateMachines';

import { useCartStore } from '../cart/useCartStore';
import { tellAddressLater } from '../session/mendSession';

/**
 * Has the cart follow after a sign-in that ends without `enterAccount`: while the customer looks at the home, what they
 * have chosen as a guest goes along into a cart of their own. The home tells the session who shops where, and loads the
 * profile.
 */
export async function moveInAfterwards(): Promise<void> {
  tellAddressLater();
  const { orderFormId, keptCart, moveToAccount } = useCartStore.getState();
  const email = stateMachines.getData('authentication')?.context.user?.email;
  if (orderFormId || keptCart) await moveToAccount(email);
}
