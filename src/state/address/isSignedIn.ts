import type { StateMachineAccess } from '@/framework/commerce/types';

/** Guests may have a record with their e-mail address, but no profile. */
export const isSignedIn = (machines: Pick<StateMachineAccess, 'getData'>): boolean =>
  machines.getData('authentication')?.value === 'authorized';
