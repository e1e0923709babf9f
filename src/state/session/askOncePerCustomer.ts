import { askOnce } from '@/framework/requests/askOnce';
import { nothing } from '@/framework/requests/Reply';
import { watchForSignOut } from '@/framework/storage/sessionCookies';

/** `askOnce` for what is true of the customer who has signed in. Nothing that was answered then reaches the next one. */
export function askOncePerCustomer<Answer, More extends unknown[]>(
  ...asking: Parameters<typeof askOnce<Answer, More>>
): ReturnType<typeof askOnce<Answer, More>> {
  const begin = () => ({ ask: askOnce(...asking), hasSignedOut: watchForSignOut() });
  let current = begin();
  return async (...wanted) => {
    if (current.hasSignedOut()) current = begin();
    const { ask, hasSignedOut } = current;
    const reply = await ask(...wanted);
    return hasSignedOut() ? nothing : reply;
  };
}
