import { askOnce } from '@/framework/requests/askOnce';
import { nothing } from '@/framework/requests/Reply';
import { watchForSignOut } from '@/framework/storage/sessionCookies';

import { onSignOut } from './onSignOut';

/** `askOnce` for what is true of the customer who has signed in. Nothing that was answered then reaches the next one. */
export function askOncePerCustomer<Answer, More extends unknown[]>(
  ...asking: Parameters<typeof askOnce<Answer, More>>
): ReturnType<typeof askOnce<Answer, More>> {
  let ask = askOnce(...asking);
  onSignOut(() => (ask = askOnce(...asking)));
  return async (...wanted) => {
    const hasSignedOut = watchForSignOut();
    const reply = await ask(...wanted);
    return hasSignedOut() ? nothing : reply;
  };
}
