import { isSaid } from '@/framework/hooks/steps/normalizeUser';

import type { AuthenticationUser } from '../machines/authentication/definition';

/** First and last name, as far as the customer has told them. Guests have none. */
export const fullName = (user?: AuthenticationUser | null): string =>
  [user?.firstName, user?.lastName].filter(isSaid).join(' ');
