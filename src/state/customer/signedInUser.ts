import { stateMachines } from '@/framework/machines/stateMachines';

import type { AuthenticationUser } from '../machines/authentication/definition';

/** The customer who has signed in. Guests may have a record too, with their e-mail address. */
export function signedInUser(machines = stateMachines): AuthenticationUser | undefined {
  const authentication = machines.getData('authentication');
  return authentication?.value === 'authorized'
    ? (authentication.context.user ?? undefined)
    : undefined;
}
