import { graphql } from './requests';
import { template } from './template';

/**
 * The chain's own way into an account. Whoever proves their address or their password gets a pair of tokens; what
 * follows is the same for all. These answer as the service did, refusals too: it words them for customers.
 */
const service = (path: string) => ({
  fetchOptions: { url: `{domain}/v1/api/authservice/${path}`, method: 'POST' },
  withCookies: false,
});

/** Mails a code to who has an account. */
export const useAuthVtexSendCodeOtp = template({
  name: 'useAuthVtexSendCodeOtp',
  ...service('code'),
  exec: [{ name: 'useAuthVtexSendCodeOtp' }],
});

export const useAuthVtexReSendCodeOtp = template({
  name: 'useAuthVtexReSendCodeOtp',
  ...service('code'),
  exec: [{ name: 'useAuthVtexReSendCodeOtp' }],
});

export const useValidateOtpAuthTwo = template({
  name: 'useValidateOtpAuthTwo',
  ...service('code/validate'),
  exec: [{ name: 'useValidateOtpAuthTwo' }],
});

export const useAuthVtexEmailAndPassword = template({
  name: 'useAuthVtexEmailAndPassword',
  ...service('password/validate'),
  exec: [{ name: 'useAuthVtexEmailAndPassword' }],
});

/** Mails a code to who has forgotten their password. */
export const useAuthVtexRecoveryPassword = template({
  name: 'useAuthVtexRecoveryPassword',
  ...service('recovery/code'),
  exec: [{ name: 'useAuthVtexRecoveryPassword' }],
});

export const useAuthVtexRecoveryResendOtp = template({
  name: 'useAuthVtexRecoveryResendOtp',
  ...service('recovery/code'),
  exec: [{ name: 'useAuthVtexRecoveryResendOtp' }],
});

/** Mails a code to who is signing up, the first one too. */
export const useAuthVtexResendAccessRegister = template({
  name: 'useAuthVtexResendAccessRegister',
  ...service('registration/code'),
  exec: [{ name: 'useAuthVtexResendAccessRegister' }],
});

/** Takes a code and a new password. The right code sets the password, and opens the account at the end of a sign-up. */
export const useAuthVtexRecoveryPasswordValidateOtp = template({
  name: 'useAuthVtexRecoveryPasswordValidateOtp',
  ...service('password'),
  exec: [{ name: 'useAuthVtexRecoveryPasswordValidateOtp' }],
});

/** Tells the platform's own identity service the password too. */
export const useAuthVtexRedefinePassword = template({
  name: 'useAuthVtexRedefinePassword',
  ...graphql('redefinePassword', '?workspace=master'),
  requires: ['redefinePassword'],
  exec: [{ name: 'useAuthVtexRedefinePassword' }],
});

/** Reads the id of an account that was just opened. */
export const useCustomerSignup = template({
  name: 'useCustomerSignup',
  ...graphql('getCustomerQuery'),
  ignoreCookies: ['vtex_segment', 'vtex_session'],
  requires: ['profile.id'],
  parseResponse: { to: { id: 'profile.id' } },
  exec: [{ name: 'useCustomerSignup' }],
});
