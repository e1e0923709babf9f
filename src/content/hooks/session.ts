import type { ExecStep } from '@/framework/documents';
import { sessionCookie } from '@/framework/storage/accountCookies';

import { rest, userService } from './requests';
import { call, given, send, setCookie, tell, using } from './steps';
import { template } from './template';

export const useValidateSession = template({
  name: 'useValidateSession',
  ...rest('GET', 'sessions?items=*'),
  requires: ['namespaces'],
  exec: [{ name: 'useValidateSession' }],
});

export const useCreateSession = template({
  name: 'useCreateSession',
  ...rest('PATCH', 'sessions'),
  requires: ['sessionToken', 'segmentToken'],
  parseResponse: { to: { session: 'sessionToken', segment: 'segmentToken' } },
  exec: [
    {
      name: 'useCreateSession',
      onSuccess: using(
        'useCreateSession',
        setCookie(sessionCookie('vtex_session', '{session}')),
        setCookie(sessionCookie('vtex_segment', '{segment}')),
      ),
    },
  ],
});

/** What the phone stores of a customer. A store that isn't loaded yet can't forget its record by itself. */
const records = [
  'authentication-xstate',
  'topSearches-xstate',
  'cartManager-xstate',
  'geoManager-xstate',
  'customList-xstate',
  'saved-items-storage',
  'address-storage',
  'order-address-backup-storage',
  'open-orders-storage',
  'cancellations-storage',
  'recommended-products-storage',
  'appsflyer_customer_user_id',
  'chat-guest',
  'chat-customer',
];

/** Forgets the customer, who finds themselves at the walkthrough. */
const signOut: ExecStep[] = [
  call(
    'StateMachine',
    'listener',
    'authentication',
    'unauthorized',
    {
      function: 'send',
      params: ['authentication', 'REDIRECT_TO_DEFAULT_PAGE', { url: '/walkthrough' }],
    },
    { waitFor: 'LOGOUT' },
  ),
  ...records.map((record) => call('AsyncStorage', 'removeValue', record)),
  {
    ...call('CookieManager', 'deleteAll'),
    onSuccess: [
      send('geoManager', 'RESET'),
      send('cartManager', 'CLEAR_CART'),
      tell('LOGOUT'),
      send('customList', 'CLEAR_LIST'),
      send('topSearches', 'CLEAR_SEARCH_RECENT'),
      send('settingsStore', 'AVAILABLE_VRUMO', { isVrumo: false }),
      send('settingsStore', 'SWITCH_STORE', { norvanta: true }),
    ],
  },
];

export const useLogout = template({ name: 'useLogout', exec: signOut });

/** Deletes the customer's account. Signs them out once it is gone, and tells them either way. */
export const useDeleteAccount = template({
  name: 'useDeleteAccount',
  ...userService('DELETE', 'account/{id}'),
  exec: [
    { name: 'useDeleteAccount' },
    ...using('useDeleteAccount', call('UserData', 'SettleDeletion', { status: given('status') })),
    ...signOut,
  ],
});
