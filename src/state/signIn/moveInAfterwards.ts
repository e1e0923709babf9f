import { stateMachines } from '@/framework/machines/stateMachines';
import { linkTo } from '@/framework/navigation/linkTo';
import { watchForLeaving } from '@/framework/navigation/watchForLeaving';

import { useCartStore } from '../cart/useCartStore';
import { doubtPlace } from '../session/createSessionFetch';
import { customerRecord } from '../session/signedInUser';
import { activeHome } from '../store/activeSalesChannel';
import { screenToReturnTo } from './enterFromHere';

let askedFrom: string | undefined;

/** Notes which screen has asked for the sign-in. Once the customer is in, the steps that know it are gone. */
export const noteAskingScreen = (): void => void (askedFrom = screenToReturnTo());

let hasLeft = () => false;

/**
 * Notes on which screen somebody signs in. Gives who it is, for `expectEntry`: when the answer comes, the record may be
 * another customer's.
 */
export function noteEntry(entry: { email?: string }): { email?: string } {
  hasLeft = watchForLeaving();
  return entry;
}

/**
 * Ends the steps of a sign-in, by rejecting, where an answer finds that its customer has gone to another screen, or on
 * as somebody else.
 */
export async function expectEntry({ email }: { email?: string }): Promise<void> {
  const { value, context } = stateMachines.getData('authentication')!;
  if (value !== 'loading' || context.user?.email !== email || hasLeft()) {
    throw new Error('Nobody waits for this sign-in any more');
  }
}

/**
 * Finishes a sign-in that ends without `enterAccount`: opens the screen that has asked for it, if one has, and has the
 * cart follow. While the customer looks at it or at the home, what they have chosen as a guest goes along into a cart of
 * their own. The home tells the session who shops where, and loads the profile.
 */
export async function moveInAfterwards(): Promise<void> {
  if (askedFrom) linkTo(askedFrom, { over: activeHome() });
  await doubtPlace();
  const { orderFormId, keptCarts, moveToAccount } = useCartStore.getState();
  const email = customerRecord()?.email;
  if (orderFormId || keptCarts.length > 0) await moveToAccount(email);
}
