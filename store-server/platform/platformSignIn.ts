/*
 * Starts an authentication, mails a code for it, and ends it with a code or a password. A start
 * stores the time under a new id, and the client sends that id back as `authenticationToken` with
 * each later form. Those later calls look first whether the authentication is still under way and
 * then whether the address is one, before anything else happens. Codes and passwords alike are
 * then tried through `trySignIn`, and `answer` turns its outcome into the JSON that holds the
 * account cookie.
 */
import { newId } from '../cart/newId';
import { nowIn } from '../courier/followOrder';
import { emailOf, isEmail } from '../customers/emailOf';
import { hashPassword, isPassword } from '../customers/passwords';
import { accountCookie } from '../customers/signedIn';
import { isCode, sendCode, trySignIn } from '../customers/signIn';
import { json } from '../http/json';
import { Refusal } from '../http/Refusal';
import type { Call, Handler } from '../http/types';
import type { Area } from './area';

const base = '/api/vtexid/pub/authentication';
const secondsOfSignIn = 24 * 60 * 60;
/** For so many milliseconds the token holds that a sign-in begins with. */
const lifetime = 24 * 60 * 60_000;

/** What the forms of this service hold, under one name each. */
const readForm = ({ body }: Call) => ({
  transaction: String(body?.authenticationToken),
  email: emailOf(body?.login ?? body?.email ?? ''),
  code: String(body?.accesskey),
});

/**
 * An unknown transaction counts as started at 0, in 1970, so it is far older than 24 hours and is
 * refused just like an expired one. At exactly 24 hours it has expired too.
 */
function isUnderWay({ store }: Call, transaction: string): boolean {
  const { started = 0 } = store.transactions.get(transaction) ?? {};
  return nowIn(store).getTime() - started < lifetime;
}

/** Lets a sign-in be judged that is still under way, and names an address. */
const judged =
  (judge: Handler): Handler =>
  (call) => {
    const { transaction, email } = readForm(call);
    // The token is judged before the address, so a form with both wrong gets `InvalidToken`. The
    // judge runs only once both are in order.
    if (!isUnderWay(call, transaction)) return json({ authStatus: 'InvalidToken' }, 400);
    if (!isEmail(email)) return json({ authStatus: 'InvalidEmail' }, 400);
    return judge(call);
  };

/**
 * Takes `signIn` out of the outcome, so that the customer's record is not spread into the answer.
 * Without a sign-in the id and the cookie are null and `expiresIn` is 0.
 */
function answer({ signIn, ...outcome }: ReturnType<typeof trySignIn>) {
  return json({
    ...outcome,
    userId: signIn?.customer.id ?? null,
    expiresIn: signIn ? secondsOfSignIn : 0,
    accountAuthCookie: signIn ? { Name: accountCookie, Value: signIn.token } : null,
  });
}

function signInByCode(call: Call) {
  const { transaction, email, code } = readForm(call);
  return trySignIn(call.store, transaction, email, () =>
    isCode(call.store, transaction, email, code),
  );
}

/** The platform's own identity service: passwords, codes by e-mail, and the tokens that prove a sign-in. */
export const platformSignIn: Area = {
  routes: {
    [`POST ${base}/start`]: ({ store }) => {
      const authenticationToken = newId();
      store.transactions.set(authenticationToken, { started: nowIn(store).getTime() });
      return json({ authenticationToken });
    },

    [`POST ${base}/accesskey/send`]: (call) => {
      const { transaction, email } = readForm(call);
      if (!isUnderWay(call, transaction)) {
        throw new Refusal(400, 'A code belongs to an authentication that was started');
      }
      if (!isEmail(email)) throw new Refusal(400, `Nobody has the address "${email}"`);
      sendCode(call.store, transaction, email);
      return json({});
    },

    [`POST ${base}/accesskey/validate`]: judged((call) => answer(signInByCode(call))),

    [`POST ${base}/classic/validate`]: judged((call) => {
      const { store, body } = call;
      const { transaction, email } = readForm(call);
      // This is undefined for an unknown address and for a customer without a password. `isProven`
      // is then false without a comparison.
      const known = store.customers.get(email)?.password;
      const isProven = () => known !== undefined && isPassword(String(body.password), known);
      return answer(trySignIn(store, transaction, email, isProven));
    }),

    [`POST ${base}/classic/setpassword`]: judged((call) => {
      const password = call.body?.newPassword;
      // This comes before the code is tried, so a form without a password never reaches
      // `trySignIn`.
      if (!password) throw new Refusal(400, 'The new password is missing');
      const outcome = signInByCode(call);
      // The password changes only when the code has led to a sign-in, and only its hash is kept.
      if (outcome.signIn) outcome.signIn.customer.password = hashPassword(String(password));
      return answer(outcome);
    }),
  },
};
