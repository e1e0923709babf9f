import {
  codeLanguage,
  expectEntry,
  identity,
  keepToken,
  keptToken,
  readEntry,
  refuseCode,
  sendCode,
  setSignInCookies,
  startTransaction,
  transaction,
  whenCodeIsRight,
} from './platformTransaction';
import { graphql } from './requests';
import { call, fields, given, open, readCustomer, tell, using } from './steps';
import { template } from './template';

/** Has the machine take data again, which it doesn't after a wrong code. */
const takeDataAgain = tell('LOGIN');

/** Takes the form with the customer's data. Their e-mail address is in the machine already. */
export const useUserDataSignUp = template({
  name: 'useUserDataSignUp',
  ...startTransaction,
  exec: [
    takeDataAgain,
    call('Commons', 'RandomPassword', 16),
    {
      name: 'useUserDataSignUp',
      params: [transaction],
      onSuccess: [
        ...using(
          'Commons',
          tell('SET_USER_DATA', {
            user: {
              ...fields('id', 'firstName', 'lastName', 'typeDocument', 'document', 'homePhone'),
              birthDate: {
                pathValue: 'birthDate',
                parseFunction: 'Date',
                function: 'NormalizeDate',
                sync: true,
              },
              currentPassword: '{Commons}',
              register: true,
            },
          }),
        ),
        ...keepToken('useUserDataSignUp'),
      ],
    },
  ],
  businessLogic: {
    middlewares: [
      {
        name: 'useSendAccessKey',
        dependsOn: 'useUserDataSignUp',
        params: [{ ...fields('authenticationToken'), locale: codeLanguage }],
      },
      { name: 'useTyC' },
    ],
  },
});

/** Follows a sign-up's form. Accepting the terms takes no request so far. */
export const useTyC = template({ name: 'useTyC', exec: [] });

export const useSendAccessKey = template({
  name: 'useSendAccessKey',
  ...sendCode,
  exec: [
    readCustomer,
    {
      name: 'useSendAccessKey',
      dependsOn: 'StateMachine',
      params: [{ email: given('context.user.email') }],
    },
    // Who signs in can have another code mailed by this hook too, and stays where it is entered.
    {
      ...call('Conditions', 'If', {
        conditions: [{ subject: 'register', verb: 'exists' }],
        valueToCompare: { register: given('context.user.register') },
      }),
      dependsOn: 'StateMachine',
      onSuccess: [open('/auth/signup/third-step')],
    },
  ],
});

export const useResendAccessKey = template({
  name: 'useResendAccessKey',
  ...startTransaction,
  exec: [
    takeDataAgain,
    {
      name: 'useResendAccessKey',
      params: [transaction],
      onSuccess: keepToken('useResendAccessKey'),
    },
  ],
  businessLogic: {
    middlewares: [
      readCustomer,
      {
        name: 'useSendAccessKey',
        dependsOn: 'StateMachine',
        params: [
          {
            email: given('context.user.email'),
            authenticationToken: keptToken,
            locale: codeLanguage,
          },
        ],
      },
    ],
  },
});

/** Takes the code. The right one creates the account, with a random password. */
export const useValidateOTP = template({
  name: 'useValidateOTP',
  ...identity('classic/setpassword'),
  exec: [
    takeDataAgain,
    ...readEntry,
    {
      name: 'useValidateOTP',
      dependsOn: 'StateMachine',
      params: [
        {
          login: given('context.user.email'),
          currentPassword: ' ',
          newPassword: given('context.user.currentPassword'),
          authenticationToken: keptToken,
        },
      ],
      onError: refuseCode('useValidateOTP'),
    },
    ...using('Account', expectEntry),
    whenCodeIsRight(
      'useValidateOTP',
      tell('SET_USER_DATA', { user: { id: given('userId') } }),
      ...setSignInCookies,
      open('/auth/signup/fourth-step'),
    ),
  ],
  businessLogic: { middlewares: [readCustomer] },
});

/** Saves what the sign-up asked for; until that has worked the customer counts as a newcomer. */
export const useEditUserProfileSignup = template({
  name: 'useEditUserProfileSignup',
  ...graphql('updateProfile', '?workspace=master'),
  requires: ['updateProfile'],
  exec: [
    readCustomer,
    ...using(
      'StateMachine',
      call('Signup', 'NormalizeSignup', {
        firstName: given('context.user.firstName'),
        lastName: given('context.user.lastName'),
        homePhone: given('context.user.homePhone'),
        document: given('context.user.document'),
        email: given('context.user.email'),
        birthDate: given('context.user.birthDate'),
        customFieldsDocumentType: given('context.user.customFieldsDocumentType'),
      }),
    ),
    {
      name: 'useEditUserProfileSignup',
      dependsOn: 'Signup',
      params: [fields('fields', 'customFields')],
    },
  ],
  businessLogic: {
    middlewares: using('useEditUserProfileSignup', tell('ON_REGISTER')),
  },
});
