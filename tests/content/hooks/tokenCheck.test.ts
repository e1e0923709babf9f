/*
 * Runs `validateOAuthToken` in an app against a shop that the tests steer: `shop.control` hands
 * out tokens, adds customers, makes requests fail and gives the log of what was asked. Typically a
 * test gives the app a cookie that the platform refuses, runs `check`, and compares the steps in
 * the log, the cookie and the state of the sign-in. A check that gives `undefined` has signed
 * nobody out, one that gives `null` has. An answer that never comes must not end a sign-in. The
 * session notice, the spies and the clock outlast a test, so whoever changes them puts them back.
 */
import { cookieJar, tokensInDoubt } from '@/device/cookies';
import { protectedStorage } from '@/device/protectedStorage';
import { storage } from '@/device/storage';
import { commerceConfig } from '@/framework/config/commerceConfig';
import type { HookInput } from '@/framework/documents';
import { requestDeletion } from '@/state/customer/settleDeletion';
import { enterAccount } from '@/state/signIn/enterAccount';
import { providerCode } from '@/state/signIn/providerClient';
import { refreshTokenVtex } from '@/state/token/refreshTokenVtex';
import { useSessionNotice } from '@/state/token/sessionNotice';
import { setCookie } from '@/state/token/setCookie';
import { tokenStore, type TokenPair } from '@/state/token/tokenStore';
import { validateOAuthToken } from '@/state/token/validateOAuthToken';

import { openApp, type TestedApp } from './openApp';
import { ana, openShop } from './openShop';

const shop = openShop();

const signIn = (app: TestedApp, { email, password } = ana) =>
  app.run('useSignInWithEmailAndPasswordAuthentication', { email, password });

/**
 * The shop makes the pair, but the app knows nothing of it until it is stored. A negative number
 * of days gives tokens that have already ended.
 */
const givePair = (expiresInDays: number): Promise<TokenPair> =>
  shop.control('POST', 'tokens', { email: ana.email, expiresInDays });

/**
 * Stores the pair as the app itself would, over the one that was there, and gives it back for
 * tests that compare tokens.
 */
async function keepPair(expiresInDays: number) {
  const pair = await givePair(expiresInDays);
  await tokenStore.write(pair);
  return pair;
}

/** The app of a customer whose cookie the platform no longer takes. */
async function openRefused(daysOfPair?: number) {
  const app = await openApp(shop.url);
  await signIn(app);
  // Both cookies have to be spoilt, as a sign-in by password sets the two. `cookie` reads only the
  // second, so 'old' there means that nothing was renewed.
  await setCookie('VtexIdclientAutCookie_norvanta', 'old');
  await setCookie('VtexIdclientAutCookie', 'old');
  if (daysOfPair !== undefined) await keepPair(daysOfPair);
  return app;
}

/** The same, with an access token that has ended long before its refresh token. */
async function openWithEndedAccess() {
  // The pair of 90 days is stored whole, then its access token alone is replaced by one that ended
  // a day ago. The refresh token of the first pair stays usable.
  const app = await openRefused(90);
  const { accessToken } = await givePair(-1);
  await protectedStorage.setItem('accessToken', accessToken);
  return app;
}

/**
 * Stands in for a screen: each hook runs through the app, so its requests reach the shop and
 * `app.seen`, and a path that the check opens is noted there instead of being navigated to.
 */
function check(app: TestedApp) {
  const names = [
    'useValidateCredentialVtex',
    'useRefreshTokenAuthTwo',
    'useExChangenTokenVtexAuthCero',
    'useCustomer',
    'useEditUserProfileSignup',
    'useLogout',
  ];
  const hooks = names.map((name) => [name, (input?: HookInput) => app.run(name, input)]);
  return validateOAuthToken({
    hooks: Object.fromEntries(hooks),
    StateMachine: { getData: app.state },
    linkTo: (path) => void app.seen.push(['open', path]),
  });
}

/**
 * Parts of request paths. They name the entries of the log in `asked`, and tell the shop which
 * requests a fault is meant for.
 */
const steps = { validate: 'credential/validate', refresh: 'refresh-token', exchange: '/exchange' };

/** Which steps the check took, by what the store was asked. */
const asked = async () => {
  const log: { path: string; field?: string }[] = await shop.control('GET', 'log');
  // The first name whose part occurs in the path or the field wins, and requests that match none
  // are dropped. A log of a validation, a settings query and an exchange thus reads 'validate,
  // exchange', in the order in which they were made; with no match at all it is ''.
  const names = Object.entries({ ...steps, profile: 'profile', session: 'sessions?items=*' });
  return log
    .map((entry) => names.find(([, part]) => `${entry.path} ${entry.field}`.includes(part))?.[0])
    .filter(Boolean)
    .join(', ');
};

/**
 * Gives `undefined` once the cookie is gone, which tells a sign-out from a cookie that is merely
 * 'old'.
 */
const cookie = async () =>
  (await cookieJar.get(commerceConfig.variables.domain)).VtexIdclientAutCookie?.value;
const isSignedIn = (app: TestedApp) => app.state('authentication').value === 'authorized';

// The pair has one day left, which would call for a new one if the cookie were refused. As the
// cookie holds, the check stops after the validation and the tokens aren't looked after.
test('a cookie that holds is left alone', async () => {
  const app = await openApp(shop.url);
  await signIn(app);
  await keepPair(1);
  const before = await cookie();
  expect(await check(app)).toBeUndefined();
  expect(await asked()).toBe('validate');
  expect(await cookie()).toBe(before);
});

test('a sign-in by code, which sets one cookie alone, holds too', async () => {
  const app = await openApp(shop.url);
  await app.run('useStartSigninWithOtp', { input: ana.email });
  await app.run('useValidateCodeSigninWithOtp', { accesskey: await shop.readCode() });
  expect(await check(app)).toBeUndefined();
  expect(await asked()).toBe('validate');
  expect(isSignedIn(app)).toBe(true);
});

// The days decide the path. With 90 left, the access token is exchanged at once; with 20, the pair
// is refreshed first. An access token that has ended shows only when its exchange is refused, so
// there the exchange stands twice, before and after the refresh.
test.each([
  ['the access token', () => openRefused(90), 'validate, exchange, profile, session'],
  [
    'a new pair, when the old one is about to expire',
    () => openRefused(20),
    'validate, refresh, exchange, profile, session',
  ],
  [
    'a new pair, when the access token has ended',
    openWithEndedAccess,
    'validate, exchange, refresh, exchange, profile, session',
  ],
])('a refused cookie is renewed by %s', async (_, open, requests) => {
  const app = await open();
  const before = await tokenStore.read('refreshToken');
  expect(await check(app)).toBeUndefined();
  expect(await asked()).toBe(requests);
  expect(isSignedIn(app)).toBe(true);
  // The stored refresh token must change exactly when a refresh was made: a new pair that isn't
  // kept would leave the app with the old one.
  expect((await tokenStore.read('refreshToken')) !== before).toBe(requests.includes('refresh'));
  const session = await app.run('useValidateSession');
  expect(session?.useValidateSession.namespaces.authentication.storeUserEmail.value).toBe(
    ana.email,
  );
});

// `register` marks details that still have to be saved. It is cleared once the profile is updated
// and stays `true` when that request is dropped, so that they aren't forgotten. The first name and
// the new cookie stand in both cases.
test.each([
  ['saves', undefined],
  ['keeps, when it can’t be saved,', true],
])('a renewal %s what a newcomer has said of themselves', async (_, register) => {
  const app = await openRefused(90);
  const firstName = 'Ana María';
  app.send('authentication', 'SET_USER_DATA', { user: { firstName, register: true } });
  if (register) await shop.control('POST', 'faults', { match: 'updateProfile', kind: 'drop' });
  await check(app);
  expect(await cookie()).not.toBe('old');
  const { user } = app.state('authentication').context;
  expect([user.firstName, user.register]).toEqual([firstName, register]);
});

// Each row leaves nothing to renew with. Without a usable access token the exchange is skipped,
// and the refresh is asked for even when no token is stored. Without a cookie no request is made
// at all, although a pair of 90 days is there.
test.each<[string, () => Promise<TestedApp>, string]>([
  ['whose token is refused', () => openRefused(-1), 'validate, refresh'],
  ['who has no token', () => openRefused(), 'validate, refresh'],
  [
    'whose two tokens are refused',
    async () => {
      const app = await openWithEndedAccess();
      const { refreshToken } = await givePair(90);
      // Four more characters make the refresh token one that the service refuses, while its stored
      // form still looks like a token.
      await protectedStorage.setItem('refreshToken', `${refreshToken}0000`);
      return app;
    },
    'validate, exchange, refresh',
  ],
  [
    'who has no cookie',
    async () => {
      const app = await openRefused(90);
      await cookieJar.removeAll();
      return app;
    },
    '',
  ],
])('a customer %s is signed out', async (_, open, requests) => {
  const app = await open();
  expect(await check(app)).toBeNull();
  expect(await asked()).toBe(requests);
  expect(isSignedIn(app)).toBe(false);
  expect(app.opened().at(-1)).toBe('/walkthrough');
  expect(await tokenStore.read('refreshToken')).toBeNull();
});

// `inFront` names the screen that can tell, and `telling` takes that name once the end is sure. A
// dropped refresh proves nothing, so the first check leaves it unset. The second gets a real
// refusal: the screen is told, the check gives `undefined`, and neither the sign-in nor the open
// screen changes.
test('a screen that can tell of the end does so in place of the sign-out, and only of a sure one', async () => {
  useSessionNotice.setState({ inFront: 'home' });
  const isTold = () => useSessionNotice.getState().telling === 'home';
  const app = await openRefused();
  await shop.control('POST', 'faults', { match: steps.refresh, kind: 'drop' });
  await check(app);
  expect(isTold()).toBe(false);
  await shop.control('DELETE', 'faults');
  expect(await check(app)).toBeUndefined();
  expect([isTold(), isSignedIn(app), app.opened()]).toEqual([true, true, ['/home']]);
  // The notice is one store for all tests; left set, it would keep later ones from signing anybody
  // out.
  useSessionNotice.setState({ inFront: undefined, telling: undefined });
});

// With 'CL/search' dropped, the app can't find out whether the account still exists. The outcome
// must be the same in both rows: the screen in front is told and the sign-in stays.
test.each([
  ['is still there', []],
  ['may be gone', ['CL/search']],
])(
  'who wanted their account deleted, and it %s, is told of the end as others are',
  async (_, lost) => {
    useSessionNotice.setState({ inFront: 'home' });
    const app = await openRefused();
    app.send('authentication', 'SET_USER_DATA', { user: { isLeaving: true } });
    for (const match of lost) await shop.control('POST', 'faults', { match, kind: 'drop' });
    expect(await check(app)).toBeUndefined();
    expect([useSessionNotice.getState().telling, isSignedIn(app)]).toEqual(['home', true]);
    useSessionNotice.setState({ inFront: undefined, telling: undefined });
  },
);

// The check runs inside the work handed to `requestDeletion`, so while the deletion is under way.
// The same customer would otherwise be signed out, having no token to renew with.
test('who waits for the deletion of their account hears of its end from there alone', async () => {
  const app = await openRefused();
  await requestDeletion(async () => expect(await check(app)).toBeUndefined());
  expect(isSignedIn(app)).toBe(true);
});

test('a customer whose cookies could not be read stays signed in, also when they can be a moment later', async () => {
  const app = await openRefused(90);
  // Taken before the spies are set, since `cookieJar.get` inside its own mock would call the mock
  // again.
  const { get } = cookieJar;
  for (const unreadable of [1, 2]) {
    let readings = 0;
    // The two spies share one count, whichever is called first. With `unreadable` at 2, readings 1
    // and 2 fail and the third succeeds, so the jar becomes readable in the middle of the check.
    // Empty cookies must then not be taken for a sign-out.
    const canRead = () => ++readings > unreadable;
    const spies = [
      jest.spyOn(cookieJar, 'isWhole').mockImplementation(async () => canRead()),
      jest.spyOn(cookieJar, 'get').mockImplementation(async (url) => (canRead() ? get(url) : {})),
    ];
    expect(await check(app)).toBeUndefined();
    expect(isSignedIn(app)).toBe(true);
    spies.forEach((spy) => spy.mockRestore());
  }
});

describe.each(['drop', 'error', 'timeout'])('without an answer (%s)', (kind) => {
  test.each(Object.entries(steps))('to %s a customer stays signed in', async (step, match) => {
    // The days are chosen so that the step is reached: 90 goes straight to the exchange, while 20
    // and no pair at all both come to the refresh. Without tokens there would be no exchange to
    // disturb.
    for (const days of step === 'exchange' ? [90] : [20, undefined]) {
      const app = await openRefused(days);
      const pair = await tokenStore.read('refreshToken');
      await shop.control('POST', 'faults', { match, kind });
      // Only the exchange may make the check fail, and only with this message. An error at another
      // step doesn't match the pair and fails the test.
      await check(app).catch((error) =>
        expect([step, error.message]).toEqual([
          'exchange',
          'No se pudo obtener el auth token de VTEX',
        ]),
      );
      expect(isSignedIn(app)).toBe(true);
      expect(await cookie()).toBe('old');
      expect(await tokenStore.read('refreshToken')).toBe(pair);

      await shop.control('DELETE', 'faults');
      // The same check with the faults gone shows that the one without an answer wasn't kept as a
      // result. A pair of 20 days now renews the cookie; without a pair the refusal is sure and
      // the customer is signed out.
      expect(await check(app)).toBe(days ? undefined : null);
      expect(isSignedIn(app)).toBe(days !== undefined);
    }
  });
});

test('who lost the answer with their next pair stays signed in for as long as the access token lasts', async () => {
  const app = await openRefused(20);
  // The shop handles the refresh but its answer is lost, once. The app is left with a refresh
  // token that has been used, and only the access token can still help.
  await shop.control('POST', 'faults', { match: steps.refresh, kind: 'lose-answer', times: 1 });
  await check(app);
  expect(await check(app)).toBeUndefined();
  expect([isSignedIn(app), (await cookie()) !== 'old']).toEqual([true, true]);

  await setCookie('VtexIdclientAutCookie', 'old');
  await protectedStorage.setItem('accessToken', (await givePair(-1)).accessToken);
  // Ten seconds on, the check before is no longer shared, so this one is really made. The access
  // token has ended and the used refresh token is refused, which makes the end sure.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 10_000);
  expect(await check(app)).toBeNull();
  jest.mocked(Date.now).mockRestore();
  expect(isSignedIn(app)).toBe(false);
});

// A refusal weighs differently by step. At the validation it is the usual reason to renew, at the
// refresh it ends the sign-in, and at the exchange the check throws and leaves the old cookie in
// place.
test.each([
  ['validate', 'is renewed', 'validate, refresh, exchange, profile, session'],
  ['refresh', 'ends', 'validate, refresh'],
  // The service that gives the tokens still knows the customer.
  ['exchange', 'stays as it is', 'validate, refresh, exchange'],
] as const)('when the service refuses to %s, the sign-in %s', async (step, outcome, requests) => {
  const app = await openRefused(20);
  await shop.control('POST', 'faults', { match: steps[step], kind: 'refuse' });
  const checking = check(app);
  if (step === 'exchange') {
    await expect(checking).rejects.toThrow('No se pudo obtener el auth token de VTEX');
  } else await checking;
  expect(await asked()).toBe(requests);
  expect(isSignedIn(app)).toBe(outcome !== 'ends');
  // A sign-in that ends passes as well, as its cookie is removed and so is no longer 'old'.
  expect((await cookie()) !== 'old').toBe(outcome !== 'stays as it is');
});

describe.each(Object.entries(steps))('an answer to %s that comes too late', (_, match) => {
  const eva = { email: 'eva@example.co', password: 'Papaya-43' };

  // Holds back one answer for 300 ms and makes the change in that gap. The loop waits until the
  // request is in `app.seen`: a change made earlier would come before the step and test nothing.
  // The late check must give `undefined`, not `null`, as the sign-in it was made for is over.
  async function checkDuring(change: (app: TestedApp) => Promise<unknown>) {
    const app = await openRefused(20);
    await shop.control('POST', 'customers', eva);
    await shop.control('POST', 'faults', { match, kind: 'delay', ms: 300, times: 1 });
    const checking = check(app);
    while (!app.seen.some(([what]) => String(what).includes(match)))
      await new Promise((resolve) => setTimeout(resolve, 5));
    await change(app);
    expect(await checking).toBeUndefined();
    return app;
  }

  test('brings nobody back who has signed out', async () => {
    const app = await checkDuring((app) => app.run('useLogout'));
    expect(isSignedIn(app)).toBe(false);
    expect(await cookie()).toBeUndefined();
    expect(await tokenStore.read('accessToken')).toBeNull();
  });

  // Eva signs in while the check for Ana still waits. Her cookie must outlive the late answer, and
  // the access token must stay empty, or the next renewal would turn Eva into Ana.
  test('leaves the next customer alone', async () => {
    let evas: string | undefined;
    const app = await checkDuring(async (app) => {
      await app.run('useLogout');
      await signIn(app, { ...ana, ...eva });
      evas = await cookie();
    });
    expect(evas).not.toBe('old');
    expect(await cookie()).toBe(evas);
    expect(isSignedIn(app)).toBe(true);
    expect(await tokenStore.read('accessToken')).toBeNull();
  });
});

describe('who has signed in with another provider, after a customer whose tokens were left behind', () => {
  const eva = { email: 'eva@example.co', firstName: 'Eva' };
  // Asks the platform, not the app, whose session it is. A session without a customer has no
  // e-mail address, which gives `undefined`.
  const whoIs = async (app: TestedApp) =>
    (await app.run('useValidateSession'))?.useValidateSession.namespaces.authentication
      ?.storeUserEmail.value;

  // Ana's pair is stored first and would last 90 days, then Eva enters with a code. The app thus
  // holds Eva's cookie next to tokens that aren't hers.
  async function openAfterAna() {
    await shop.control('POST', 'customers', eva);
    const app = await openApp(shop.url);
    await keepPair(90);
    await app.run('useAuthCeroSendCode', { ...providerCode, email: eva.email });
    const entry = { email: eva.email, code: await shop.readCode() };
    await enterAccount('provider', entry, app.hooks);
    return app;
  }

  test('stays who they are when they pay, and at every check', async () => {
    const app = await openAfterAna();
    const evas = await cookie();
    expect(await refreshTokenVtex(app.hooks)).toBe(true);
    expect(await check(app)).toBeUndefined();
    expect(await cookie()).toBe(evas);
    expect(await whoIs(app)).toBe(eva.email);
  });

  // Ana's tokens could still renew a cookie, but it would be hers. Both the payment and the check
  // must therefore end without one.
  test('is nobody once their cookie is refused', async () => {
    const app = await openAfterAna();
    await setCookie('VtexIdclientAutCookie_norvanta', 'old');
    await setCookie('VtexIdclientAutCookie', 'old');
    expect(await refreshTokenVtex(app.hooks)).toBe(false);
    expect(await check(app)).toBeNull();
    expect([isSignedIn(app), await cookie(), await whoIs(app)]).toEqual([
      false,
      undefined,
      undefined,
    ]);
  });
});

describe('tokens that an earlier version of the app has left', () => {
  const eva = { email: 'eva@example.co', password: 'Papaya-43' };

  // Eva is made a customer in either case, so that tokens can be asked for in her name. The note
  // is set after the tokens are written, and marks them as not yet known to be the customer's.
  async function leaveTokensOf({ email }: { email: string }) {
    await shop.control('POST', 'customers', eva);
    await tokenStore.write(await shop.control('POST', 'tokens', { email }));
    await storage.setItem(tokensInDoubt, 'true');
  }

  test('renew the sign-in of the customer whose they are, once the platform has said so', async () => {
    const app = await openRefused();
    await leaveTokensOf(ana);
    // `skip: 1` lets the validation of the cookie pass and drops the next one. The check then has
    // no word on whose tokens these are, so it neither uses them nor signs out. Once the word
    // comes, the cookie is renewed and the note goes.
    await shop.control('POST', 'faults', { match: steps.validate, kind: 'drop', skip: 1 });
    await check(app);
    expect([isSignedIn(app), await cookie()]).toEqual([true, 'old']);

    await shop.control('DELETE', 'faults');
    await check(app);
    expect(await cookie()).not.toBe('old');
    expect(await storage.getItem(tokensInDoubt)).toBeNull();
  });

  test('end the sign-in of anybody else', async () => {
    const app = await openRefused();
    await leaveTokensOf(eva);
    expect(await check(app)).toBeNull();
    expect([isSignedIn(app), await cookie()]).toEqual([false, undefined]);
  });

  test.each(['getItem', 'removeItem'] as const)(
    'bring nobody back who signs out during the %s of the note on them',
    async (step) => {
      const app = await openRefused();
      await leaveTokensOf(ana);
      const work: (key: string) => Promise<any> = storage[step];
      let leaving: Promise<unknown> | undefined;
      const slow = jest.spyOn(storage, step).mockImplementation(async (key: string) => {
        // Signs the customer out, to the end, before the first access to the note goes on.
        // `leaving` keeps further accesses from starting a second sign-out.
        if (key === tokensInDoubt && !leaving) await (leaving = app.run('useLogout'));
        return work(key);
      });
      await check(app);
      slow.mockRestore();
      expect([isSignedIn(app), await cookie()]).toEqual([false, undefined]);
    },
  );

  // Neither cookie nor note is left to tell that the tokens are Eva's and not Ana's, so a payment
  // must not make a cookie from them.
  test('serve nobody who pays without a cookie, as a full phone has neither that nor the note', async () => {
    const app = await openRefused();
    await leaveTokensOf(eva);
    await storage.removeItem(tokensInDoubt);
    await cookieJar.removeAll();
    expect(await refreshTokenVtex(app.hooks)).toBe(false);
    expect(await cookie()).toBeUndefined();
  });

  // Ana's cookie answers for the payment by itself. The tokens in doubt are removed rather than
  // kept for later.
  test('don’t stand in the way of who pays while their own cookie holds', async () => {
    const app = await openApp(shop.url);
    await signIn(app);
    await leaveTokensOf(eva);
    const anas = await cookie();
    expect(await refreshTokenVtex(app.hooks)).toBe(true);
    expect([await cookie(), await tokenStore.read('accessToken')]).toEqual([anas, null]);
  });
});

// Two checks at once and a third right after make one set of requests. Ten seconds later a new
// check is made; it adds only 'validate', as the renewed cookie holds.
test('screens that ask at the same time share one check, and so do those of a start', async () => {
  const app = await openRefused(90);
  await Promise.all([check(app), check(app)]);
  await check(app);
  expect(await asked()).toBe('validate, exchange, profile, session');
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now + 10_000);
  await check(app);
  clock.mockRestore();
  expect(await asked()).toBe('validate, exchange, profile, session, validate');
});

test('a customer who pays during the check gets no second renewal', async () => {
  const app = await openRefused(90);
  await shop.control('POST', 'faults', { match: '/exchange', kind: 'delay', ms: 200 });
  const checking = check(app);
  // Reads the log until the exchange has reached the shop, where it is held for 200 ms. The
  // payment then falls inside the renewal and has to wait for its result; a second one would show
  // as another 'exchange'.
  while (!(await asked()).includes('exchange'));
  expect(await refreshTokenVtex(app.hooks)).toBe(true);
  await checking;
  expect(await asked()).toBe('validate, exchange, profile, session');
});

test('a check that hangs keeps no later one from being made', async () => {
  const app = await openApp(shop.url);
  await signIn(app);
  await shop.control('POST', 'faults', { match: steps.validate, kind: 'delay', ms: 300, times: 1 });
  const hanging = check(app);
  const now = Date.now();
  // The clock is ahead only during the call of `check`, so the age of the hanging check has to be
  // judged in that call. A shared check would give the very same promise.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now + 60_000);
  const next = check(app);
  clock.mockRestore();
  expect(next).not.toBe(hanging);
  await Promise.all([hanging, next]);
});

test('no token reaches the log', async () => {
  // `jest.mocked` changes the type alone: the console methods must already be mocks for
  // `mock.calls` to exist.
  const spies = (['log', 'warn', 'error'] as const).map((method) => jest.mocked(console[method]));
  const app = await openRefused();
  const { accessToken, refreshToken } = await keepPair(20);
  await check(app);
  const secrets = [accessToken, refreshToken, await cookie(), await tokenStore.read('accessToken')];
  const logged = JSON.stringify(spies.map((spy) => spy.mock.calls));
  // Proves that the renewal did write to the log; with an empty one, the search for secrets would
  // pass without meaning anything.
  expect(logged).toContain('cookie seteada');
  for (const secret of secrets) expect(logged).not.toContain(secret);
});
