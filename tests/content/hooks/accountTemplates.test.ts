/*
 * Describes the account hooks as a table for testTemplates: input prepares the app and returns
 * what the hook is given, does lists the requests expected of it, and answers holds the fields
 * expected back. Hooks that check a code depend on another hook that has it sent first, and the
 * code is then read from the shop. Requests made while preparing are not listed in does.
 */
import type { TestedApp } from './openApp';
import { ana, openShop } from './openShop';
import { type Expected, graphql, someText, testTemplates } from './testTemplates';

const shop = openShop();
const { email, password } = ana;
const newPassword = 'Papaya-43';

const service = 'POST /v1/api/authservice';
const provider = 'POST /v1/api/identityprovider';
const pair = { accessToken: someText, refreshToken: someText };

/** What a hook is expected to do that has a code sent by e-mail. */
const mails = (path: string, sent: object = {}): Expected => ({
  // The same fields are expected in the body as in the input, with email last so that it wins over
  // one in sent. With byEmail this gives connection, send and email.
  input: async () => ({ ...sent, email }),
  does: [[path, { ...sent, email }]],
});

/**
 * The sending hook must have finished before the code is read, or the shop has no code from this
 * request yet.
 */
const readCodeAfter = async (app: TestedApp, hook: string, sent: object = {}) => {
  await app.run(hook, { ...sent, email });
  return shop.readCode();
};

/**
 * Returns nothing, so where it serves as a whole input, as for useCustomerSignup, the hook gets no
 * arguments of its own.
 */
async function signIn(app: TestedApp) {
  await app.run('useSignInWithEmailAndPasswordAuthentication', { email, password });
}

const byEmail = { connection: 'email', send: 'code' };

testTemplates(shop, {
  useAuthVtexSendCodeOtp: {
    ...mails(`${service}/code`),
    answers: { message: 'OTP enviado exitosamente.' },
  },
  useAuthVtexReSendCodeOtp: mails(`${service}/code`),
  useAuthVtexRecoveryPassword: {
    ...mails(`${service}/recovery/code`),
    answers: { message: 'OTP enviado exitosamente.' },
  },
  useAuthVtexRecoveryResendOtp: mails(`${service}/recovery/code`),
  useAuthVtexResendAccessRegister: mails(`${service}/registration/code`),
  useValidateOtpAuthTwo: {
    // The code is known only at run time, so the expected body has someText in its place.
    input: async (app) => ({
      login: email,
      accesskey: await readCodeAfter(app, 'useAuthVtexSendCodeOtp'),
    }),
    does: [[`${service}/code/validate`, { login: email, accesskey: someText }]],
    answers: pair,
  },
  useAuthVtexEmailAndPassword: {
    input: async () => ({ login: email, password }),
    does: [[`${service}/password/validate`, { login: email, password }]],
    answers: pair,
  },
  useAuthVtexRecoveryPasswordValidateOtp: {
    // Here the code comes from the recovery hook, not from the one for signing in, and the new
    // password travels in the same request as the code.
    input: async (app) => ({
      login: email,
      newPassword,
      accesskey: await readCodeAfter(app, 'useAuthVtexRecoveryPassword'),
    }),
    does: [[`${service}/password`, { login: email, newPassword, accesskey: someText }]],
    answers: pair,
  },
  useAuthVtexRedefinePassword: {
    // The customer has to be signed in before the change. The row has no answers, so it states the
    // request alone.
    async input(app) {
      await signIn(app);
      return { email, currentPassword: newPassword, newPassword };
    },
    does: [
      [
        `${graphql}?workspace=master`,
        'redefinePassword',
        { email, currentPassword: newPassword, newPassword },
      ],
    ],
  },
  useCustomerSignup: {
    input: signIn,
    does: [[graphql, 'getCustomerQuery', {}]],
    answers: { id: someText },
  },
  useAuthCeroSendCode: mails(`${provider}/passwordless/start`, byEmail),
  useAuthCeroResentSendCode: mails(`${provider}/passwordless/start`, byEmail),
  useValidateOtpAuthCero: {
    // byEmail is passed on because this sending hook expects connection and send beside the
    // address. The code then goes out as otp, not as accesskey.
    input: async (app) => ({
      username: email,
      otp: await readCodeAfter(app, 'useAuthCeroSendCode', byEmail),
    }),
    does: [[`${provider}/oauth/token`, { username: email, otp: someText }]],
    answers: { access_token: someText, refresh_token: someText },
  },
});
