import type { AuthenticationUser } from '../machines/authentication/definition';

/** What earlier versions of the app took for the address of a customer whose profile was missing. */
const missingEmail = 'profile.email';

/** Whether screens can speak to the customer by name, or know that they have none. */
export const hasName = (user?: AuthenticationUser | null): boolean =>
  (!!user?.firstName || !!user?.onLoaderData) && user.email !== missingEmail;
