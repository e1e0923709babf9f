import { stateMachines } from '@/framework/machines/stateMachines';
import { linkTo } from '@/framework/navigation/linkTo';

import { useCartStore } from '../cart/useCartStore';
import { tellAddressLater } from '../session/mendSession';
import { activeHome } from '../store/activeSalesChannel';
import { screenToReturnTo } from './enterFromHere';

let askedFrom: string | undefined;

/** Notes which screen has asked for the sign-in. Once the customer is in, the steps that know it are gone. */
export const noteAskingScreen = (): void => void (askedFrom = screenToReturnTo());

/**
 * Finishes a sign-in that ends without `enterAccount`: opens the screen that has asked for it, if one has, and has the
 * cart follow. While the customer looks at it or at the home, what they have chosen as a guest goes along into a cart of
 * their own. The home tells the session who shops where, and loads the profile.
 */
export async function moveInAfterwards(): Promise<void> {
  if (askedFrom) linkTo(askedFrom, { over: activeHome() });
  tellAddressLater();
  const { orderFormId, keptCart, moveToAccount } = useCartStore.getState();
  const email = stateMachines.getData('authentication')?.context.user?.email;
  if (orderFormId || keptCart) await moveToAccount(email);
}
