import {
  enter,
  expectEntry,
  identity,
  keepExpiry,
  loginAs,
  noteEntry,
  refuseLogin,
  renewSession,
  saveStatus,
  setSignInCookies,
  startTransaction,
  transaction,
} from './platformTransaction';
import { call, fields, using } from './steps';
import { template } from './template';

export const useSignInWithEmailAndPasswordAuthentication = template({
  name: 'useSignInWithEmailAndPasswordAuthentication',
  ...startTransaction,
  exec: [
    loginAs('{email}'),
    noteEntry('email'),
    {
      name: 'useSignInWithEmailAndPasswordAuthentication',
      params: [transaction],
      onError: refuseLogin('useSignInWithEmailAndPasswordAuthentication'),
    },
  ],
  businessLogic: {
    middlewares: [
      {
        name: 'useSignInWithEmailAndPassword',
        dependsOn: 'useSignInWithEmailAndPasswordAuthentication',
        params: [fields('email', 'password', 'authenticationToken')],
      },
    ],
  },
});

export const useSignInWithEmailAndPassword = template({
  name: 'useSignInWithEmailAndPassword',
  ...identity('classic/validate'),
  exec: [
    { name: 'useSignInWithEmailAndPassword' },
    expectEntry,
    ...using('useSignInWithEmailAndPassword', saveStatus, {
      ...call('Conditions', 'If', {
        conditions: [{ subject: 'status', verb: 'is', object: 'Success' }],
        valueToCompare: { status: '{authStatus}' },
      }),
      onSuccess: [
        ...using('useSignInWithEmailAndPassword', keepExpiry, ...setSignInCookies),
        ...enter,
      ],
      onError: refuseLogin('useSignInWithEmailAndPassword'),
    }),
  ],
  businessLogic: renewSession,
});
