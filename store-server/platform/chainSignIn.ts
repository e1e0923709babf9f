/*
 * Lets customers into their accounts by a mailed code or a password, and answers with a pair of
 * tokens. The mailing routes call sendCode under the name that codeFor makes of the address; a
 * later route builds the same name again, so the two meet without the client carrying an id.
 * Whatever the proof, enter passes it to trySignIn and throws a Refusal unless a sign-in comes
 * back, so the lines after it can count on a customer.
 */
import { emailOf, isEmail } from '../customers/emailOf';
import { hashPassword, isPassword } from '../customers/passwords';
import { isBlocked, isCode, sendCode, trySignIn } from '../customers/signIn';
import { createTokenPair } from '../customers/tokenPairs';
import { json } from '../http/json';
import { Refusal } from '../http/Refusal';
import type { Call } from '../http/types';
import type { Area } from './area';

const base = '/v1/api/authservice';
const blocked = 'El usuario está bloqueado temporalmente.';

/** A code is for the address that it went to: this service has no transactions of its own. */
const codeFor = (email: string) => `code for ${email}`;

/**
 * For 'customers' an unknown address is refused in the same words as a malformed one, while
 * 'anybody' lets a new address have a code.
 */
function mailCode({ store, body }: Call, to: 'customers' | 'anybody') {
  const email = emailOf(body?.email);
  if (!isEmail(email) || (to === 'customers' && !store.customers.has(email))) {
    throw new Refusal(401, 'El correo o la contraseña es incorrecta.');
  }
  sendCode(store, codeFor(email), email);
  if (isBlocked(store, email)) throw new Refusal(401, blocked);
  return json({ message: 'OTP enviado exitosamente.' });
}

/** Gives the customer who gets in, or refuses in the words of the service. */
function enter(
  { store }: Call,
  email: string,
  transaction: string,
  { isProven, wrong, whenBlocked = blocked }: Proof,
) {
  const { authStatus, signIn } = trySignIn(store, transaction, email, isProven);
  if (!signIn) throw new Refusal(401, authStatus === 'BlockedUser' ? whenBlocked : wrong);
  return signIn.customer;
}

interface Proof {
  isProven: () => boolean;
  wrong: string;
  whenBlocked?: string;
}

/** The chain's own way into an account: whoever proves their address or their password gets a pair of tokens. */
export const chainSignIn: Area = {
  routes: {
    [`POST ${base}/code`]: (call) => mailCode(call, 'customers'),
    [`POST ${base}/recovery/code`]: (call) => mailCode(call, 'customers'),
    [`POST ${base}/registration/code`]: (call) => mailCode(call, 'anybody'),

    [`POST ${base}/code/validate`]: (call) => {
      const email = emailOf(call.body?.login);
      const transaction = codeFor(email);
      const customer = enter(call, email, transaction, {
        isProven: () => isCode(call.store, transaction, email, String(call.body?.accesskey)),
        wrong: 'El código OTP es incorrecto.',
        whenBlocked: 'Error al intentar realizar la operación.',
      });
      return json(createTokenPair(customer.email));
    },

    [`POST ${base}/password/validate`]: (call) => {
      const { store, body } = call;
      const email = emailOf(body?.login);
      const known = store.customers.get(email)?.password;
      const transaction = `password of ${email}`;
      // No mailing comes before a password, so the route itself stores the transaction that
      // trySignIn is given by name. A new attempt replaces the one before.
      store.transactions.set(transaction, {});
      const customer = enter(call, email, transaction, {
        // An unknown address and an account without a password both leave known undefined, and
        // fail just as a wrong password does.
        isProven: () => known !== undefined && isPassword(String(body?.password), known),
        wrong: 'Datos de acceso incorrectos.',
      });
      return json(createTokenPair(customer.email));
    },

    // The right code sets the password, and opens the account of who has none.
    [`POST ${base}/password`]: (call) => {
      const { accesskey, newPassword, login } = call.body ?? {};
      // Comes before enter, so a missing or empty password is refused without trying the code.
      if (!newPassword) throw new Refusal(400, 'The new password is missing');
      const email = emailOf(login);
      const transaction = codeFor(email);
      const customer = enter(call, email, transaction, {
        isProven: () => isCode(call.store, transaction, email, String(accesskey)),
        wrong: 'Datos de acceso incorrectos.',
      });
      // Reached once enter has returned: a wrong code throws there and leaves the old password in
      // place.
      customer.password = hashPassword(String(newPassword));
      return json(createTokenPair(customer.email));
    },
  },
};
