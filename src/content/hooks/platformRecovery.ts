import { patience } from '@/framework/requests/ask';

import {
  codeLanguage,
  enter,
  expectEntry,
  identity,
  keepToken,
  keptToken,
  readEntry,
  renewSession,
  saveStatus,
  sendCode,
  setSignInCookies,
  startTransaction,
  transaction,
  whenCodeIsRight,
} from './platformTransaction';
import { graphql } from './requests';
import { call, fields, given, open, tell, using } from './steps';
import { template } from './template';

/**
 * A forgotten password is replaced twice: by a random one together with the code, and then by the one that
 * the customer chooses.
 */

export const useStartRecoverPasswordWithOTP = template({
  name: 'useStartRecoverPasswordWithOTP',
  ...startTransaction,
  exec: [
    call('Commons', 'RandomPassword', 16),
    ...using(
      'Commons',
      tell('LOGIN', { user: { email: '{input}', currentPassword: '{Commons}' } }),
    ),
    {
      name: 'useStartRecoverPasswordWithOTP',
      params: [transaction],
      onSuccess: keepToken('useStartRecoverPasswordWithOTP'),
    },
  ],
  businessLogic: {
    middlewares: [
      {
        name: 'useSendCodeOTP',
        dependsOn: 'useStartRecoverPasswordWithOTP',
        params: [{ email: '{input}', ...fields('authenticationToken'), locale: codeLanguage }],
      },
    ],
  },
});

export const useSendCodeOTP = template({
  name: 'useSendCodeOTP',
  ...sendCode,
  exec: [{ name: 'useSendCodeOTP', onSuccess: [open('/auth/recover/password-validate-otp')] }],
});

/** Takes the code from the form, and hands it on: it has no request of its own. */
export const useStartValidateCodeOTP = template({
  name: 'useStartValidateCodeOTP',
  fetchOptions: { url: '' },
  parseResponse: {},
  exec: [{ name: 'useStartValidateCodeOTP' }],
  businessLogic: {
    middlewares: [{ name: 'useValidateCodeOTP', params: [fields('accesskey')] }],
  },
});

export const useValidateCodeOTP = template({
  name: 'useValidateCodeOTP',
  ...identity('classic/setpassword'),
  exec: [
    tell('LOGIN'),
    ...readEntry,
    {
      name: 'useValidateCodeOTP',
      dependsOn: 'StateMachine',
      params: [
        {
          login: given('context.user.email'),
          currentPassword: '',
          newPassword: given('context.user.currentPassword'),
          authenticationToken: keptToken,
        },
      ],
    },
    ...using('Account', expectEntry),
    ...using('useValidateCodeOTP', saveStatus),
    whenCodeIsRight(
      'useValidateCodeOTP',
      ...setSignInCookies,
      open('/auth/recover/password-redefine'),
    ),
  ],
  businessLogic: renewSession,
});

export const useRedefinePassword = template({
  name: 'useRedefinePassword',
  ...graphql('redefinePassword', '?workspace=master'),
  patience,
  requires: ['redefinePassword'],
  parseResponse: { to: { redefinePassword: 'redefinePassword' } },
  exec: [
    tell('LOGIN'),
    ...readEntry,
    {
      name: 'useRedefinePassword',
      dependsOn: 'StateMachine',
      params: [
        {
          email: given('context.user.email'),
          currentPassword: given('context.user.currentPassword'),
          newPassword: given('newPassword'),
        },
      ],
      onSuccess: [...using('Account', expectEntry), ...enter],
      onError: [
        ...using('Account', expectEntry),
        ...using(
          'StateMachine',
          call('Account', 'SettlePassword', {
            email: given('context.user.email'),
            newPassword: given('newPassword'),
          }),
        ),
        ...enter,
      ],
    },
  ],
  businessLogic: renewSession,
});
