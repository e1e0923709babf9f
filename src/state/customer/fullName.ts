import type { AuthenticationUser } from '../machines/authentication/definition';
import { isSaid } from '../session/normalizeUser';

/** First and last name, as far as the customer has told them. Guests have none. */
export const fullName = (user?: AuthenticationUser | null): string =>
  [user?.firstName, user?.lastName].filter(isSaid).join(' ');
