import { cookieJar } from '@/device/cookies';
import type { StateMachineAccess } from '@/framework/machines/stateMachineAccess';
import type { CompiledHooks } from '@/framework/documents';
import { watchForSignOut } from '@/framework/storage/sessionCookies';
import { refuse } from '@/framework/toasts/topToasts';

import { checkOrderFormId } from './checkOrderFormId';
import { hasDecided } from './hasDecided';
import { loadCookies } from './loadCookies';
import { type Ask, renewCookie } from './renewCookie';
import { endOfSession, openSessionNotice } from './sessionNotice';
import { validateSessionFetch } from './validateSessionFetch';

/** What a check needs of the screen that starts it. */
export interface CheckingScreen {
  hooks: CompiledHooks;
  StateMachine: Pick<StateMachineAccess, 'getData'>;
  linkTo(path: string): void;
}

/** Null after a sign-out. */
type Outcome = null | undefined;

/** A request that hangs mustn't keep later checks from being made. */
const longestCheck = 60_000;

/** For so long a good answer holds: the home needn't ask again what the splash has just been told. */
const shortestPause = 10_000;

let confirmed: { at: number; hasSignedOut(): boolean } | undefined;

let running: { outcome: Promise<Outcome>; since: number } | undefined;

/**
 * Checks whether the platform still takes the customer for signed in, and renews the sign-in where that is
 * possible. Only a refusal ends their session: without an answer all stays as it is. Several screens ask for
 * it at the same time, and share one check.
 */
export function validateOAuthToken(screen: CheckingScreen): Promise<Outcome> {
  if (running && Date.now() - running.since < longestCheck) return running.outcome;
  if (confirmed && !confirmed.hasSignedOut() && Date.now() - confirmed.at < shortestPause) {
    return Promise.resolve(undefined);
  }
  const started = { outcome: check(screen), since: Date.now() };
  running = started;
  const end = () => {
    if (running === started) running = undefined;
  };
  started.outcome.then(end, end);
  return started.outcome;
}

async function check({ hooks, StateMachine, linkTo }: CheckingScreen): Promise<Outcome> {
  const hasSignedOut = watchForSignOut();
  console.log('Inicia Validacion🟡');
  const { VtexIdclientAutCookie: cookie, cookiesResponse } = await loadCookies();

  const ask: Ask = async (hook, input) => (await hooks[hook]?.(input))?.[hook];
  const isSameCustomer = async () => {
    const { VtexIdclientAutCookie } = await loadCookies();
    return VtexIdclientAutCookie === cookie && !hasSignedOut();
  };
  const checkCart = () => checkOrderFormId(StateMachine, cookiesResponse, readUser(StateMachine));
  const endSession = async () => {
    if (openSessionNotice()) return undefined;
    await hooks.useLogout?.();
    linkTo('/walkthrough');
    refuse(endOfSession, { visibilityTime: 4000 });
    return null;
  };

  if (!cookie) {
    if (!(await cookieJar.isWhole()) || hasSignedOut()) return undefined;
    console.error('No se pudo obtener el token de la cookie');
    return endSession();
  }

  const credential = await ask('useValidateCredentialVtex', { token: cookie });
  if (!hasDecided(credential) || !(await isSameCustomer())) return undefined;
  if (credential.authStatus === 'Success') {
    console.log('Token VTEX válido🔴');
    confirmed = { at: Date.now(), hasSignedOut };
    await checkCart();
    return undefined;
  }

  const renewal = await renewCookie(ask, isSameCustomer);
  if (renewal === 'refused') return endSession();
  if (renewal === 'undecided') return undefined;
  confirmed = { at: Date.now(), hasSignedOut };

  await hooks.useCustomer?.({ hooks });
  if (hasSignedOut()) return undefined;
  await validateSessionFetch({ email: readUser(StateMachine)?.email });
  if (hasSignedOut()) return undefined;
  await checkCart();
  return undefined;
}

const readUser = (StateMachine: CheckingScreen['StateMachine']) =>
  StateMachine.getData('authentication')?.context.user;
