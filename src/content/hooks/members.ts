import { userService } from './requests';
import { template } from './template';

/** Whether a document belongs to the loyalty programme: then the `status` is "success". */
export const useIsPuntosCirel = template({
  name: 'useIsPuntosCirel',
  ...userService('POST', 'membership'),
  reads: true,
  requires: ['status'],
  exec: [{ name: 'useIsPuntosCirel', params: ['{input}'] }],
});

/** Whether the customer who has signed in is a member: `isQPToken`. */
export const useCheckUserQP = template({
  name: 'useCheckUserQP',
  ...userService('GET', 'membership/own'),
  requires: [],
  exec: [{ name: 'useCheckUserQP' }],
});

/** Whether a document belongs to somebody who works for the chain, with their code. */
export const useGetNorvantaEmployee = template({
  name: 'useGetNorvantaEmployee',
  ...userService('POST', 'employees'),
  reads: true,
  requires: ['code'],
  exec: [{ name: 'useGetNorvantaEmployee', params: ['{input}'] }],
});
