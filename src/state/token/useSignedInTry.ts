import { useTokenManagement } from './useTokenManagement';

/**
 * For what a service does for signed-in customers alone. A sign-in can run out while a screen stands open: what was
 * refused is tried once more after it has been checked. Gives null when the session has ended, which the customer has
 * heard by then.
 */
export function useSignedInTry() {
  const { validateOAuthToken } = useTokenManagement();
  return async <Outcome>(
    work: () => Promise<Outcome>,
    isRefused: (outcome: Outcome) => boolean,
  ): Promise<Outcome | null> => {
    const outcome = await work();
    if (!isRefused(outcome)) return outcome;
    const check = await validateOAuthToken().catch((error) =>
      console.warn('The sign-in could not be checked', error),
    );
    return check === null ? null : work();
  };
}
