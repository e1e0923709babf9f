import { stateMachines } from '@/framework/machines/stateMachines';

/** Whether a customer has signed in. Guests may have a record with their e-mail address too, but no profile. */
export const isSignedIn = (machines = stateMachines): boolean =>
  machines.getData('authentication')?.value === 'authorized';
