import { cookieJar } from '@/device/cookies';
import { commerceConfig } from '@/framework/config/commerceConfig';
import { isRestored } from '@/framework/machines/snapshots';
import { stateMachines } from '@/framework/machines/stateMachines';
import { shareRun } from '@/framework/requests/shareRun';
import { signInCookieName } from '@/framework/storage/accountCookies';
import { forgetCustomer } from '@/framework/storage/sessionCookies';

import { doubtPlace } from '../session/createSessionFetch';
import { isSignedIn } from '../session/isSignedIn';
import { mendSession } from '../session/mendSession';
import { customerRecord } from '../session/signedInUser';
import { tokenStore } from '../token/tokenStore';

/**
 * Removes the cookies that a sign-in leaves when it breaks off or the app is closed: the platform would take a guest
 * for the customer. When it can't be read whether somebody has signed in, nothing is forgotten.
 *
 * The next customer's keys can be stored once this is done. The session hears of it afterwards.
 */
export const forgetHalfSignIn = shareRun(async (): Promise<void> => {
  if (isSignedIn() || !isRestored('authentication')) return;
  try {
    const names = Object.keys(await cookieJar.get(commerceConfig.variables.domain));
    if (!names.some((name) => name.startsWith(signInCookieName))) return await tokenStore.clear();
    await forgetCustomer();
    await doubtPlace();
    void mendSession();
  } catch (error) {
    console.warn('A sign-in that broke off could not be forgotten', error);
  }
});

/**
 * Makes a guest of somebody who may have left a recovery or a sign-up before its last step: the platform has taken them
 * for signed in since they entered the code. Until that step their record holds a password.
 */
export async function forgetLeftSignIn(): Promise<void> {
  const user = customerRecord();
  if (!user?.currentPassword) return;
  await forgetHalfSignIn();
  await mendSession();
}

/**
 * Removes the profile of a customer who went back before they were signed in. Somebody else may go on as a guest: their
 * orders would have this customer's name, and their home recommend what this customer buys.
 */
export function forgetLeftProfile(email: string): void {
  const user = customerRecord();
  if (isSignedIn() || user?.email !== email || user.register) return;
  const { mailedCodes, leftSignUp } = user;
  stateMachines.send('authentication', 'CLEAR_USER');
  stateMachines.send('authentication', 'SET_USER_DATA', { user: { mailedCodes, leftSignUp } });
}
