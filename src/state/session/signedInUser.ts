import { stateMachines } from '@/framework/machines/stateMachines';

import type { AuthenticationUser } from '../machines/authentication/definition';
import { isSignedIn } from './isSignedIn';

/** What the phone knows of whoever uses it: a customer, a guest, or somebody on their way in. */
export const customerRecord = (): AuthenticationUser | null | undefined =>
  stateMachines.getData('authentication')?.context.user;

/** The customer who has signed in. */
export const signedInUser = (machines = stateMachines): AuthenticationUser | undefined =>
  (isSignedIn(machines) && machines.getData('authentication')?.context.user) || undefined;
