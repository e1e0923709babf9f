import { commerceConfig } from '@/framework/config/commerceConfig';
import type { ExecStep } from '@/framework/documents';
import { patience } from '@/framework/requests/ask';
import { signInCookie, signInCookieName } from '@/framework/storage/accountCookies';

import { formType, rest } from './requests';
import { call, given, open, readCustomer, setCookie, tell, using } from './steps';

/**
 * What all sign-ins by the platform's own identity service share. Each is a transaction: it starts, sends a code
 * perhaps, and ends with the answer to a password or a code. Its token goes along with every request after the first.
 */

export const identity = (path: string) => ({
  ...rest('POST', `vtexid/pub/authentication/${path}`),
  headerOptions: { 'Content-Type': formType },
  // The customer looks at a spinner meanwhile, in some steps for two of these requests.
  patience,
});

export const startTransaction = {
  ...identity('start'),
  requires: ['authenticationToken'],
  parseResponse: { to: { authenticationToken: 'authenticationToken' } },
};

/** Begins a sign-in, without the data of a sign-up that was given up: the home would save them as this customer's. */
export const loginAs = (email: string): ExecStep => tell('LOGIN', { user: { email } });

/** What a transaction starts with, beside all that the caller passed. */
export const transaction = {
  callbackUrl: `${commerceConfig.variables.domain}/api/vtexid/oauth/finish`,
  account: 'norvanta',
  scope: 'norvanta',
};

/** Keeps the token for the request that brings the code. */
export const keepToken = (start: string): ExecStep[] =>
  using(
    start,
    tell('SET_USER_DATA', { user: { authenticationToken: given('authenticationToken') } }),
  );

/** The request to send a code. No page for one opens unless the service took it. */
export const sendCode = { ...identity('accesskey/send'), requires: [] };

export const codeLanguage = 'es-CO';

/** The transaction's token, for the steps after `readCustomer`. */
export const keptToken = given('context.user.authenticationToken');

export const saveStatus = tell('SAVE_AUTHSTATUS', {
  authStatus: { message: '{authStatus}', lastAttemptAvailable: given('lastAttemptAvailable') },
});

/** Stands where a customer has pressed to get in, and notes who does. */
export const noteEntry = (email: string): ExecStep =>
  call('Account', 'NoteEntry', { email: given(email) });

/** Stands before the request that brings a code: reads the customer, and notes whose code it is. */
export const readEntry = [readCustomer, ...using('StateMachine', noteEntry('context.user.email'))];

/** Stands behind the answer that proves who the customer is. Who has gone on without it isn't signed in. */
export const expectEntry = call('Account', 'ExpectEntry', { email: given('email') });

export const keepExpiry = tell('SEND_EXPIRES_IN', { user: { expiresIn: '{expiresIn}' } });

const setSignInCookie = (name: string): ExecStep =>
  setCookie(signInCookie(name, '{accountAuthCookie.Value}'));

/**
 * The answer names the cookie after the account's id. The chain's services and the web store look for the one with the
 * account's name.
 */
export const setNamedCookies = [
  setSignInCookie('{accountAuthCookie.Name}'),
  setSignInCookie(`${signInCookieName}_${transaction.account}`),
];

export const setSignInCookies = [...setNamedCookies, setSignInCookie(signInCookieName)];

/** Lets the customer in. What these templates don't do is left to the home, as after a sign-in that was interrupted. */
export const enter = [
  call('Account', 'NoteAskingScreen'),
  tell('LOGIN_SUCCESS'),
  // Not before: a browser would come back to it from the screen that has asked for the sign-in.
  open('/home'),
  call('Account', 'MoveIn'),
];

const refusal = (id: string) => ({ errorMessage: { id, message: '{authStatus}' } });

export const refuseLogin = (request: string): ExecStep[] => [
  ...using(request, tell('LOGIN_ERROR', refusal('login'))),
  tell('ERROR_CLEAN'),
];

export const refuseCode = (request: string): ExecStep[] => [
  ...using(request, tell('OTP_ERROR', refusal('otp'))),
  tell('ERROR_CLEAN'),
];

/** Holds after an answer that lets the customer in. There are many words for a refusal, and some answers have none. */
export const ifSuccessful = call('Conditions', 'If', {
  conditions: [{ subject: 'status', verb: 'is', object: 'Success' }],
  valueToCompare: { status: '{authStatus}' },
});

/**
 * Goes on after the answer to a code: with these steps when it is right, and else the customer hears that it is wrong.
 */
export const whenCodeIsRight = (request: string, ...steps: ExecStep[]): ExecStep => ({
  ...ifSuccessful,
  dependsOn: request,
  onSuccess: using(request, keepExpiry, ...steps),
  onError: refuseCode(request),
});

export const createSession = (email: string): ExecStep => ({
  name: 'useCreateSession',
  params: [{ public: { storeUserEmail: { value: email } } }],
});

/** Lets the platform's session know who shops from now on. */
export const renewSession = {
  middlewares: [readCustomer, ...using('StateMachine', createSession('{context.user.email}'))],
};
