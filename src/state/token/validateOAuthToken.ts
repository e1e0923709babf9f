import { since } from '@/device/clock';
import type { StateMachineAccess } from '@/framework/machines/stateMachineAccess';
import type { CompiledHooks } from '@/framework/documents';
import { shareRun } from '@/framework/requests/shareRun';
import { refuse } from '@/framework/toasts/topToasts';

import { checkOrderFormId } from '../cart/checkOrderFormId';
import { handleEditProfile, isNewcomer } from '../customer/handleEditProfile';
import { isAccountGone, isDeletionUnderWay, tellDeletion } from '../customer/settleDeletion';
import { hasDecided } from './hasDecided';
import { readSignIn } from './readSignIn';
import { renewCookie } from './renewCookie';
import { endOfSession, openSessionNotice } from './sessionNotice';
import { signOutUnasked } from './signOutUnasked';
import { validateSessionFetch } from './validateSessionFetch';

/** What a check needs of the screen that starts it. */
interface CheckingScreen {
  hooks: CompiledHooks;
  StateMachine: Pick<StateMachineAccess, 'getData'>;
  linkTo(path: string): void;
}

/** Null after a sign-out. */
type Outcome = null | undefined;

/** How long a good answer holds: the home needn't ask again what the splash has just been told. */
const shortestPause = 10_000;

let confirmed: { at: number; hasSignedOut(): boolean } | undefined;

/**
 * Checks whether the platform still takes the customer for signed in, and renews the sign-in where that is
 * possible. Only a refusal ends their session: without an answer all stays as it is. Several screens ask for
 * it at the same time, and share one check.
 */
export const validateOAuthToken = shareRun(async (screen: CheckingScreen): Promise<Outcome> => {
  const isRecent = confirmed && since(confirmed.at) < shortestPause;
  return isRecent && !confirmed?.hasSignedOut() ? undefined : check(screen);
});

async function check({ hooks, StateMachine, linkTo }: CheckingScreen): Promise<Outcome> {
  if (isDeletionUnderWay()) return undefined;
  console.log('Inicia Validacion🟡');
  const signIn = await readSignIn(hooks);
  const { cookie, isWhole, cookies, hasSignedOut, isSameCustomer, ask } = signIn;

  const checkCart = () => checkOrderFormId(StateMachine, cookies, readUser(StateMachine));
  /** Signs out who has deleted their account, and closed the app before it could hear of that. False when they stay. */
  const leaveDeleted = async (): Promise<boolean> => {
    const isGone = await isAccountGone(readUser(StateMachine)?.email);
    if (hasSignedOut()) return true;
    if (!isGone) return false;
    await hooks.useLogout?.();
    linkTo('/walkthrough');
    tellDeletion();
    return true;
  };
  const endSession = async () => {
    if (readUser(StateMachine)?.isLeaving && (await leaveDeleted())) return null;
    if (openSessionNotice()) return undefined;
    await signOutUnasked(() => hooks.useLogout?.());
    linkTo('/walkthrough');
    refuse(endOfSession, { visibilityTime: 4000 });
    return null;
  };

  if (!cookie) {
    if (!isWhole || hasSignedOut()) return undefined;
    console.error('No se pudo obtener el token de la cookie');
    return endSession();
  }

  const credential = await ask('useValidateCredentialVtex', { token: cookie });
  if (!hasDecided(credential) || !(await isSameCustomer())) return undefined;
  if (credential.authStatus === 'Success') {
    // The cookie may outlive the account. Each start asks once.
    if (!confirmed && readUser(StateMachine)?.isLeaving && (await leaveDeleted())) return null;
    console.log('Token VTEX válido🔴');
    confirmed = { at: Date.now(), hasSignedOut };
    await checkCart();
    return undefined;
  }

  const renewal = await renewCookie(signIn);
  if (renewal === 'refused') return endSession();
  if (renewal === 'undecided') return undefined;
  confirmed = { at: Date.now(), hasSignedOut };

  // An empty profile mustn't take the place of what they have said while they signed up.
  await handleEditProfile(hooks);
  if (!isNewcomer()) await hooks.useCustomer?.({ hooks });
  if (hasSignedOut()) return undefined;
  await validateSessionFetch({ email: readUser(StateMachine)?.email });
  if (hasSignedOut()) return undefined;
  await checkCart();
  return undefined;
}

const readUser = (StateMachine: CheckingScreen['StateMachine']) =>
  StateMachine.getData('authentication')?.context.user;
