import { cookieJar } from '@/device/cookies';
import { commerceConfig } from '@/framework/config/commerceConfig';
import { isRestored } from '@/framework/machines/snapshots';
import { stateMachines } from '@/framework/machines/stateMachines';
import { shareRun } from '@/framework/requests/shareRun';
import { signInCookieName } from '@/framework/storage/accountCookies';
import { forgetCustomer } from '@/framework/storage/sessionCookies';

import { mendSession, tellAddressLater } from '../session/mendSession';
import { isSignedIn } from '../session/isSignedIn';
import { customerRecord } from '../session/signedInUser';
import { tokenStore } from '../token/tokenStore';

/**
 * Has the platform take for a guest who is one to the app. A sign-in that broke off, or that the app was closed in,
 * leaves its cookies. When it can't be read whether somebody has signed in, nothing is forgotten.
 *
 * The next customer's keys can be stored once this is done. The session hears of it afterwards.
 */
export const forgetHalfSignIn = shareRun(async (): Promise<void> => {
  if (isSignedIn() || !isRestored('authentication')) return;
  try {
    const names = Object.keys(await cookieJar.get(commerceConfig.variables.domain));
    if (!names.some((name) => name.startsWith(signInCookieName))) return await tokenStore.clear();
    await forgetCustomer();
    tellAddressLater();
    void mendSession();
  } catch (error) {
    console.warn('A sign-in that broke off could not be forgotten', error);
  }
});

/**
 * Makes a guest of who may have left a recovery or a sign-up before its last step: the code has signed them in to the
 * platform already. Their record holds a password until then.
 */
export async function forgetLeftSignIn(): Promise<void> {
  const user = customerRecord();
  if (!user?.currentPassword) return;
  await forgetHalfSignIn();
  await mendSession();
}

/**
 * Leaves nothing of a profile with who went back before they were in. Somebody else may go on as a guest: their orders
 * would name this customer, and their home recommend what this one buys.
 */
export function forgetLeftProfile(email: string): void {
  const user = customerRecord();
  if (isSignedIn() || user?.email !== email || user.register) return;
  const { mailedCodes, leftSignUp } = user;
  stateMachines.send('authentication', 'CLEAR_USER');
  stateMachines.send('authentication', 'SET_USER_DATA', { user: { mailedCodes, leftSignUp } });
}
