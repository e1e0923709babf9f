import { stateMachines } from '@/framework/machines/stateMachines';

import type { AuthenticationUser } from '../machines/authentication/definition';
import { isSignedIn } from './isSignedIn';

/** The customer who has signed in. */
export const signedInUser = (machines = stateMachines): AuthenticationUser | undefined =>
  (isSignedIn(machines) && machines.getData('authentication')?.context.user) || undefined;
