/*
 * Mails a code to an address and exchanges it for an access token. No id travels with the client
 * between the two calls: both derive the same transaction key from the address through `codeFor`.
 * `trySignIn` decides on the sign-in and on blocking the address, while the wrong tries for a code
 * are counted here, on the stored transaction.
 */
import { newId } from '../cart/newId';
import { emailOf, isEmail } from '../customers/emailOf';
import { isCode, sendCode, trySignIn } from '../customers/signIn';
import { createTokenPair } from '../customers/tokenPairs';
import { json } from '../http/json';
import type { Area } from './area';

const base = '/v1/api/identityprovider';
/** So many wrong tries use a code up. */
const triesForCode = 3;

const codeFor = (email: string) => `provider's code for ${email}`;

const refuse = (status: number, error: string, error_description: string) =>
  json({ error, error_description }, status);

/**
 * A provider outside the chain, which mails codes to anybody and keeps no accounts of its own. The platform takes its
 * access tokens, and nobody its refresh tokens.
 */
export const providerSignIn: Area = {
  routes: {
    [`POST ${base}/passwordless/start`]: ({ store, body }) => {
      const email = emailOf(body?.email);
      if (body?.connection !== 'email' || body.send !== 'code' || !isEmail(email)) {
        return refuse(400, 'invalid_request', 'Codes go to e-mail addresses');
      }
      sendCode(store, codeFor(email), email);
      return json({ email });
    },

    [`POST ${base}/oauth/token`]: ({ store, body }) => {
      const email = emailOf(body?.username);
      const transaction = codeFor(email);
      // Fetched before the try, because the limit is read from it and a wrong try is counted on
      // it. It is undefined when no code was mailed, and then nothing is counted.
      const mailed = store.transactions.get(transaction);
      // The limit is checked before the code, so after three wrong tries even the right code is
      // not compared.
      const { authStatus, signIn } = trySignIn(
        store,
        transaction,
        email,
        () =>
          (mailed?.wrongTries ?? 0) < triesForCode &&
          isCode(store, transaction, email, String(body?.otp)),
      );
      if (signIn) {
        const { accessToken } = createTokenPair(signIn.customer.email);
        return json({ access_token: accessToken, refresh_token: newId(), token_type: 'Bearer' });
      }
      // A blocked address is answered before the count below, so this try does not use up the
      // code.
      if (authStatus === 'BlockedUser') {
        return refuse(429, 'too_many_attempts', 'This address gets nobody in for now');
      }
      // Counted before the message is chosen: the third wrong try raises 2 to 3 and is itself told
      // that the code is used up.
      if (mailed) mailed.wrongTries = (mailed.wrongTries ?? 0) + 1;
      const isUsedUp = (mailed?.wrongTries ?? 0) >= triesForCode;
      return refuse(
        403,
        'invalid_grant',
        isUsedUp ? 'The code has had its maximum number of attempts' : 'The code is wrong',
      );
    },
  },
};
