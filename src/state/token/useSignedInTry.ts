import { watchForSignOut } from '@/framework/storage/sessionCookies';

import { useTokenManagement } from './useTokenManagement';

/**
 * Tries something that a service does for signed-in customers alone. A sign-in can run out while a screen stands open:
 * what was refused is tried once more after it has been checked, unless somebody else may have the phone by then. Gives
 * null when the session has ended, which the customer knows.
 */
export function useSignedInTry() {
  const { validateOAuthToken } = useTokenManagement();
  return async <Outcome>(
    work: () => Promise<Outcome>,
    isRefused: (outcome: Outcome) => boolean,
  ): Promise<Outcome | null> => {
    const hasSignedOut = watchForSignOut();
    const outcome = await work();
    if (!isRefused(outcome)) return outcome;
    if (hasSignedOut()) return null;
    const check = await validateOAuthToken().catch((error) =>
      console.warn('The sign-in could not be checked', error),
    );
    return check === null || hasSignedOut() ? null : work();
  };
}
