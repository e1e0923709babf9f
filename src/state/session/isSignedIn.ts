import { stateMachines } from '@/framework/machines/stateMachines';

/** Guests may have a record with their e-mail address, but no profile. */
export const isSignedIn = (machines = stateMachines): boolean =>
  machines.getData('authentication')?.value === 'authorized';
