import {
  codeLanguage,
  enter,
  expectEntry,
  identity,
  keepToken,
  keptToken,
  loginAs,
  noteEntry,
  readEntry,
  renewSession,
  saveStatus,
  sendCode,
  setNamedCookies,
  startTransaction,
  transaction,
  whenCodeIsRight,
} from './platformTransaction';
import { call, fields, given, open, tell, using } from './steps';
import { template } from './template';

export const useStartSigninWithOtp = template({
  name: 'useStartSigninWithOtp',
  ...startTransaction,
  exec: [
    loginAs('{input}'),
    noteEntry('input'),
    {
      name: 'useStartSigninWithOtp',
      params: [transaction],
      onSuccess: keepToken('useStartSigninWithOtp'),
    },
  ],
  businessLogic: {
    middlewares: [
      {
        name: 'useSendCodeSigninWithOtp',
        dependsOn: 'useStartSigninWithOtp',
        params: [{ email: '{input}', ...fields('authenticationToken'), locale: codeLanguage }],
      },
    ],
  },
});

export const useSendCodeSigninWithOtp = template({
  name: 'useSendCodeSigninWithOtp',
  ...sendCode,
  exec: [
    {
      name: 'useSendCodeSigninWithOtp',
      onError: [
        // Only a refusal blocks the customer: a lost connection or a service in trouble doesn't.
        ...using(
          'useSendCodeSigninWithOtp',
          call('Conditions', 'If', {
            conditions: [
              { subject: 'refused', verb: 'is', object: true },
              { subject: 'unavailable', verb: 'not-exists' },
            ],
            valueToCompare: fields('refused', 'unavailable'),
          }),
        ),
        tell('SAVE_AUTHSTATUS', {
          authStatus: { isBlockedResponse: true, message: 'BlockedUser' },
        }),
      ],
    },
    expectEntry,
    open('/auth/signin/otp/validate'),
  ],
});

export const useValidateCodeSigninWithOtp = template({
  name: 'useValidateCodeSigninWithOtp',
  ...identity('accesskey/validate'),
  exec: [
    tell('LOGIN'),
    ...readEntry,
    {
      name: 'useValidateCodeSigninWithOtp',
      dependsOn: 'StateMachine',
      params: [{ login: given('context.user.email'), authenticationToken: keptToken }],
    },
    ...using('Account', expectEntry),
    ...using('useValidateCodeSigninWithOtp', saveStatus),
    whenCodeIsRight('useValidateCodeSigninWithOtp', ...setNamedCookies, ...enter),
  ],
  businessLogic: renewSession,
});
