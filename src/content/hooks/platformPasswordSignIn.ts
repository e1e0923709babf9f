import {
  enter,
  expectEntry,
  identity,
  ifSuccessful,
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
import { fields, using } from './steps';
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
      ...ifSuccessful,
      onSuccess: [
        ...using('useSignInWithEmailAndPassword', keepExpiry, ...setSignInCookies),
        ...enter,
      ],
      onError: refuseLogin('useSignInWithEmailAndPassword'),
    }),
  ],
  businessLogic: renewSession,
});
