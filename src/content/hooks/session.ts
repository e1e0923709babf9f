import { sessionCookie } from '@/framework/storage/accountCookies';

import { rest } from './requests';
import { call, send, setCookie, tell, using } from './steps';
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

const snapshots = ['authentication', 'topSearches', 'cartManager', 'geoManager', 'customList'];

/** Forgets the customer, who finds themselves at the walkthrough. */
export const useLogout = template({
  name: 'useLogout',
  exec: [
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
    ...snapshots.map((machine) => call('AsyncStorage', 'removeValue', `${machine}-xstate`)),
    {
      ...call('CookieManager', 'deleteAll'),
      onSuccess: [
        send('geoManager', 'RESET'),
        send('cartManager', 'CLEAR_CART'),
        tell('LOGOUT'),
        send('customList', 'CLEAR_LIST'),
        send('settingsStore', 'AVAILABLE_VRUMO', { isVrumo: false }),
        send('settingsStore', 'SWITCH_STORE', { norvanta: true }),
      ],
    },
  ],
});
