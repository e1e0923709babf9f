import { logAnalyticsEvent } from '@/device/analytics';
import { settings } from '@/device/settings';
import { storage } from '@/device/storage';
import type { CompiledHooks, JsonRecord } from '@/framework/documents';
import { stateMachines } from '@/framework/machines/stateMachines';
import { linkTo } from '@/framework/navigation/linkTo';
import { patience } from '@/framework/requests/ask';
import { askHookInTime, askHookTwice } from '@/framework/requests/askHook';
import { atMost } from '@/framework/requests/atMost';
import { signInCookieName } from '@/framework/storage/accountCookies';
import { watchForSignOut } from '@/framework/storage/sessionCookies';
import { unclear } from '@/framework/toasts/unclear';

import { useCartStore } from '../cart/useCartStore';
import { loadProfile } from '../customer/loadProfile';
import { tellSession } from '../session/mendSession';
import { activeHome } from '../store/activeSalesChannel';
import { exchangeOf } from '../token/exchangeOf';
import { setCookie } from '../token/setCookie';
import { type TokenPair, tokenStore } from '../token/tokenStore';
import { askForPair, keepForNextTry } from './askForPair';
import { screenToReturnTo } from './enterFromHere';
import { forgetHalfSignIn, forgetLeftProfile } from './forgetHalfSignIn';
import { forgetCode } from './mailedCode';
import { missToken, reportFailure } from './reportEntry';
import { signUpDataFor } from './signUpData';
import { watchScreen } from './watchScreen';
import { type Entry, type WayIn, type WayName, waysIn, wrongCode } from './waysIn';

/**
 * The entry with which the customer's record was begun. Whoever leaves and comes back makes another entry, even if it
 * is the same person.
 */
let recorded: Entry | undefined;

/**
 * Signs a customer in with what they have entered, and opens the home or the screen that has asked for the sign-in. All
 * of `waysIn` go through here. Gives what to tell them when they don't get in; nothing when they do, or when
 * they have left the screen before: then they go on as a guest, and get in only with another try.
 */
export async function enterAccount(
  name: WayName,
  entry: Entry,
  hooks: CompiledHooks,
): Promise<string | undefined> {
  const { hasLeft, end } = watchScreen();
  try {
    return await enter(waysIn[name], entry, hooks, hasLeft);
  } finally {
    end();
  }
}

async function enter(
  way: WayIn,
  entry: Entry,
  hooks: CompiledHooks,
  hasLeft: () => boolean,
): Promise<string | undefined> {
  // Keeps the answer for another try: whoever comes back may enter the same code, which is used up.
  let keep = (): undefined => undefined;
  try {
    const { reply, wasLost } = await askForPair(way, entry, hooks);
    if (reply.came === 'refusal') {
      const text = wordRefusal(way, reply.reason, wasLost);
      if (text !== wrongCode) forgetCode(entry.email);
      return text;
    }
    const answer = reply.came === 'answer' ? reply.answer : {};
    const pair = pairIn(way, answer) ?? (await missToken(way, 'accessToken', answer));
    keep = () => keepForNextTry({ way, entry, answer });
    const authToken = await exchange(way, pair, hooks, keep);
    if (hasLeft()) return keep();
    await takeKeys(way, entry, pair, authToken).catch(async (error) => {
      await forgetHalfSignIn();
      throw error;
    });
    if (hasLeft()) {
      // Once more: some of the cookies were stored after the customer had left.
      await forgetHalfSignIn();
      return keep();
    }
  } catch (error) {
    await reportFailure(way, error);
    return (
      way.failure ?? 'Ocurrió un error durante el inicio de sesión.\n Por favor, intenta de nuevo.'
    );
  }

  // From now on the platform takes them for signed in. The home repeats what fails of the rest.
  const hasSignedOut = watchForSignOut();
  const isOver = () => hasLeft() || hasSignedOut();
  const movingIn = moveIn(way, entry, hooks, isOver)
    .catch((error) => console.warn('Moving in', error))
    .then(() => hasLeft() && recorded === entry && forgetLeftProfile(entry.email));
  await atMost(patience, movingIn, undefined);
  if (way.leavesNotes) {
    await storage.setItems({ hasLoggedInBefore4: 'true', validateVrumo: 'false' }).catch(() => {});
  }
  if (isOver()) return keep();
  stateMachines.send('geoManager', 'FETCH_FROM_CLOUD', { addressList: [] });
  stateMachines.send('geoManager', 'SAVE-USER-VISITS', { visits: 0 });
  if (!way.isForeign) logAnalyticsEvent(way.isSignUp ? 'sign_up' : 'login', { method: 'email' });
  const place = screenToReturnTo();
  stateMachines.send('authentication', 'LOGIN_SUCCESS');
  if (place) linkTo(place, { over: activeHome() });
  else linkTo(activeHome());
  return undefined;
}

function wordRefusal({ refusals, otherRefusal }: WayIn, reason: string, wasLost: boolean): string {
  const text = refusals[reason] ?? otherRefusal ?? unclear;
  const isUsedUp = wasLost && text === wrongCode;
  return isUsedUp ? 'No recibimos respuesta a tiempo. Pide otro código e intenta de nuevo.' : text;
}

function pairIn({ isForeign }: WayIn, answer: JsonRecord): TokenPair | undefined {
  const { accessToken, refreshToken } = isForeign
    ? { accessToken: answer.access_token, refreshToken: answer.refresh_token ?? '' }
    : answer;
  const isPair = typeof accessToken === 'string' && typeof refreshToken === 'string';
  return isPair ? { accessToken, refreshToken } : undefined;
}

async function exchange(
  way: WayIn,
  { accessToken }: TokenPair,
  hooks: CompiledHooks,
  onSilence: () => void,
): Promise<string> {
  const hook = 'useExChangenTokenVtexAuthCero';
  const reply = await askHookTwice(hooks, hook, exchangeOf(accessToken));
  if (reply.came === 'nothing') onSilence();
  const answer = reply.came === 'answer' ? reply.answer : {};
  return answer.authToken ? String(answer.authToken) : missToken(way, 'authToken', answer);
}

/** Has the phone hold what proves the customer's sign-in, and nothing that proves an earlier one's. */
async function takeKeys(way: WayIn, entry: Entry, pair: TokenPair, authToken: string) {
  const { email } = entry;
  const { accessToken: accessTokenAuth, refreshToken } = pair;
  const user = {
    ...signUpDataFor(email, way),
    email,
    ...(way.isForeign && { accessTokenAuth, refreshToken }),
  };
  stateMachines.send('authentication', 'LOGIN', { user });
  recorded = entry;
  // Removes what a sign-in that broke off has left: it may be somebody else's.
  await forgetHalfSignIn();
  if (way.isForeign) await tokenStore.clear();
  else await tokenStore.write(pair);

  const account = way.setsPassword && way.isSignUp && settings.NORVANTA_ACCOUNT_ID;
  const names = ['norvanta', ...(account ? [account] : [])].map(
    (id) => `${signInCookieName}_${id}`,
  );
  for (const name of [...names, signInCookieName]) await setCookie(name, authToken);
}

/**
 * Gives the customer what an account has: a name, and a session and a cart of their own. The cart comes last: one that
 * was kept for them must stay kept until they are in.
 */
async function moveIn(
  way: WayIn,
  entry: Entry,
  hooks: CompiledHooks,
  isOver: () => boolean,
): Promise<void> {
  const naming = (way.isSignUp ? openProfile(entry, hooks) : Promise.resolve())
    .then(() => loadProfile(hooks))
    .catch((error) => console.warn('The profile could not be loaded', error));
  await Promise.all([naming, tellSession(entry.email)]);
  if (!isOver()) await useCartStore.getState().moveToAccount(entry.email);
}

async function openProfile({ email, password }: Entry, hooks: CompiledHooks): Promise<void> {
  const passwords = { currentPassword: password, newPassword: password };
  const [created] = await Promise.all([
    askHookInTime(hooks, 'useCustomerSignup'),
    password && hooks.useAuthVtexRedefinePassword?.({ email, ...passwords }),
  ]);
  const { user } = stateMachines.getData('authentication')?.context ?? {};
  if (created.came !== 'answer' || user?.id) return;
  stateMachines.send('authentication', 'SET_USER_DATA', { user: { id: created.answer.id } });
}
