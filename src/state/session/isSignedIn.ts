import { stateMachines } from '@/framework/machines/stateMachines';

/** Whether this is the record of a customer. Guests may have one with their e-mail address, but no profile. */
export const isSignedIn = (machines = stateMachines): boolean =>
  machines.getData('authentication')?.value === 'authorized';
