import { settings } from '@/device/settings';

import { template } from './template';

/** The chain's own service knows customers by the cookies of their sign-in. */
const userService = (method: string, path: string) => ({
  fetchOptions: { url: `${settings.NORVANTA_WEB_STORE}/v1/api/userservice/${path}`, method },
  withCookies: true,
});

/** Whether a document belongs to the loyalty programme: then the `status` is "success". */
export const useIsPuntosCirel = template({
  name: 'useIsPuntosCirel',
  ...userService('POST', 'membership'),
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
  requires: ['code'],
  exec: [{ name: 'useGetNorvantaEmployee', params: ['{input}'] }],
});
