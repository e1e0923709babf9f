import { storage } from '@/device/storage';
import { hasFailed } from '@/framework/requests/askHook';
import { useAddressStore } from '@/state/address/useAddressStore';
import { useOrderAddressBackupStore } from '@/state/address/useOrderAddressBackupStore';
import { useCartStore } from '@/state/cart/useCartStore';
import { activeSalesChannel } from '@/state/store/activeSalesChannel';

import { openApp, type TestedApp } from './openApp';
import { ana, openShop } from './openShop';

const shop = openShop();

/** The e-mail address of the customer that the platform takes the user for. */
async function whoShops(app: TestedApp) {
  const session = await app.run('useValidateSession');
  return session?.useValidateSession.namespaces.authentication?.storeUserEmail.value;
}

const signIns = {
  password: (app: TestedApp, password = ana.password) =>
    app.run('useSignInWithEmailAndPasswordAuthentication', { email: ana.email, password }),
  async code(app: TestedApp) {
    await app.run('useStartSigninWithOtp', { input: ana.email });
    await app.run('useValidateCodeSigninWithOtp', { accesskey: await shop.readCode() });
  },
};

async function signIn(password: string) {
  const app = await openApp(shop.url);
  await signIns.password(app, password);
  return app;
}

describe('a sign-in by password', () => {
  test('opens the home, and lasts', async () => {
    const app = await signIn(ana.password);
    expect(app.opened()).toEqual(['/home']);
    expect(app.state('authentication').value).toBe('authorized');
    expect(await whoShops(app)).toBe(ana.email);
  });

  test.each([
    ['a wrong password', 'wrong', undefined, 'WrongCredentials'],
    ['no answer to the start', ana.password, 'authentication/start', 'authStatus'],
    ['no answer to the password', ana.password, 'classic/validate', 'authStatus'],
  ])('fails for %s, and the customer is told', async (_, password, lost, message) => {
    if (lost) await shop.lose(lost);
    const app = await signIn(password);
    expect(app.seen).toContainEqual([
      'authentication LOGIN_ERROR',
      { errorMessage: { id: 'login', message } },
    ]);
    expect(app.opened()).toEqual([]);
    expect(app.state('authentication').value).toBe('isInvalid');
    expect(await whoShops(app)).toBeUndefined();
  });

  test('is blocked after too many tries, the last of them announced', async () => {
    const attempts = [];
    for (let count = 1; count <= 5; count++) {
      const app = await signIn('wrong');
      attempts.push(app.state('authentication').context.user);
    }
    const { email } = ana;
    expect(attempts.slice(2)).toEqual([
      { email, message: 'WrongCredentials', lastAttemptAvailable: false },
      { email, message: 'WrongCredentials', lastAttemptAvailable: true },
      { email, message: 'BlockedUser', lastAttemptAvailable: false },
    ]);
    expect(await whoShops(await signIn(ana.password))).toBeUndefined();
  });
});

describe('a sign-in by code', () => {
  test('takes the right code after a wrong one', async () => {
    const app = await openApp(shop.url);
    await app.run('useStartSigninWithOtp', { input: ana.email });
    expect(app.opened()).toEqual(['/auth/signin/otp/validate']);

    await app.run('useValidateCodeSigninWithOtp', { accesskey: 'wrong' });
    expect(app.state('authentication').value).toBe('isInvalid');

    await app.run('useValidateCodeSigninWithOtp', { accesskey: await shop.readCode() });
    expect(app.opened().slice(1)).toEqual(['/home']);
    expect(app.state('authentication')).toMatchObject({
      value: 'authorized',
      context: { user: { email: ana.email, expiresIn: expect.any(Number) } },
    });
    expect(await whoShops(app)).toBe(ana.email);
  });

  test('lets nobody in by an answer that it has no word for', async () => {
    const app = await openApp(shop.url);
    await app.run('useStartSigninWithOtp', { input: ana.email });
    const { fetch } = globalThis;
    const text = async () => '{"authStatus": "ExpiredCode"}';
    globalThis.fetch = async (...request) => ({ ...(await fetch(...request)), text });
    await app.run('useValidateCodeSigninWithOtp', { accesskey: '123456' });
    expect(app.state('authentication').value).toBe('isInvalid');
  });

  test.each([
    ['the start got no answer', 'drop', 'authentication/start', undefined],
    ['the request for a code got none', 'drop', 'accesskey/send', undefined],
    ['the service is in trouble', 'error', 'accesskey/send', undefined],
    ['the service refused to send a code', 'refuse', 'accesskey/send', true],
  ])('opens no page for a code when %s', async (_, kind, match, isBlockedResponse) => {
    await shop.control('POST', 'faults', { kind, match });
    const app = await openApp(shop.url);
    await app.run('useStartSigninWithOtp', { input: ana.email });
    expect(app.opened()).toEqual([]);
    expect(app.state('authentication').context.user.isBlockedResponse).toBe(isBlockedResponse);
  });

  test('opens no page for a code once the customer has gone on as a guest', async () => {
    await shop.control('POST', 'faults', { kind: 'delay', ms: 60_000, match: 'accesskey/send' });
    const app = await openApp(shop.url);
    const starting = app.run('useStartSigninWithOtp', { input: ana.email });
    const isAsked = () => app.seen.some(([what]) => String(what).includes('accesskey/send'));
    while (!isAsked()) await new Promise((resolve) => setTimeout(resolve, 5));
    app.send('authentication', 'EMAIL_GUEST', { email: ana.email });
    await shop.control('DELETE', 'faults');
    expect(hasFailed(await starting)).toBe(false);
    expect(app.opened()).toEqual([]);
  });
});

test.each([
  ['sign-in', 'useStartSigninWithOtp', 'useValidateCodeSigninWithOtp'],
  ['sign-up', 'useUserDataSignUp', 'useValidateOTP'],
  ['recovery', 'useStartRecoverPasswordWithOTP', 'useStartValidateCodeOTP'],
])('a %s that was begun the day before ends with a refusal', async (_, start, validate) => {
  const app = await openApp(shop.url);
  app.send('authentication', 'LOGIN', { user: { email: ana.email } });
  await app.run(start, { input: ana.email });
  const accesskey = await shop.readCode();
  await shop.control('PUT', 'courier', { minutesAhead: 24 * 60 });
  app.seen.length = 0;
  // The form would say that something went wrong, in place of what the hook has it say.
  expect(hasFailed(await app.run(validate, { accesskey }))).toBe(false);
  expect(app.opened()).toEqual([]);
  expect(app.state('authentication').value).toBe('isInvalid');
});

test('a forgotten password is replaced by a new one, which then signs in', async () => {
  const app = await openApp(shop.url);
  await app.run('useStartRecoverPasswordWithOTP', { input: ana.email });
  await app.run('useStartValidateCodeOTP', { accesskey: await shop.readCode() });
  expect(app.opened()).toEqual([
    '/auth/recover/password-validate-otp',
    '/auth/recover/password-redefine',
  ]);

  await shop.lose('redefinePassword');
  await app.run('useRedefinePassword', { newPassword: 'Papaya-43' });
  expect(app.opened()).toHaveLength(2);
  await shop.control('DELETE', 'faults');
  await app.run('useRedefinePassword', { newPassword: 'Papaya-43' });
  expect(app.opened().slice(2)).toEqual(['/home']);
  expect(app.state('authentication').value).toBe('authorized');

  expect(await whoShops(await signIn(ana.password))).toBeUndefined();
  expect(await whoShops(await signIn('Papaya-43'))).toBe(ana.email);
});

test('a new password whose answer was lost gets the customer in', async () => {
  const app = await openApp(shop.url);
  await app.run('useStartRecoverPasswordWithOTP', { input: ana.email });
  await app.run('useStartValidateCodeOTP', { accesskey: await shop.readCode() });
  const lost = { match: 'redefinePassword', kind: 'lose-answer', times: 1 };
  await shop.control('POST', 'faults', lost);
  await app.run('useRedefinePassword', { newPassword: 'Papaya-43' });
  expect(app.state('authentication').value).toBe('authorized');
});

test('a sign-up ends with the profile saved', async () => {
  const app = await openApp(shop.url);
  const profile = {
    firstName: 'Eva',
    lastName: 'Ruiz',
    document: '52000111',
    homePhone: '3001112233',
    birthDate: '1990-05-12T05:00:00.000Z',
  };
  // The page that asks for the e-mail address does this.
  app.send('authentication', 'LOGIN', { user: { email: 'eva@example.co' } });
  await app.run('useUserDataSignUp', { ...profile, firstName: 'Eba', typeDocument: 'CE' });
  await app.run('useValidateOTP', { accesskey: 'wrong' });
  await app.run('useUserDataSignUp', { ...profile, typeDocument: 'CE' });
  await app.run('useValidateOTP', { accesskey: await shop.readCode() });
  expect(app.opened()).toEqual([
    '/auth/signup/third-step',
    '/auth/signup/third-step',
    '/auth/signup/fourth-step',
  ]);
  app.send('authentication', 'LOGIN_SUCCESS');

  await shop.lose('updateProfile');
  await app.run('useEditUserProfileSignup');
  expect(app.state('authentication').context.user.register).toBe(true);
  await shop.control('DELETE', 'faults');
  await app.run('useEditUserProfileSignup');
  expect(app.state('authentication').context.user.register).toBeUndefined();

  const newPhone = await app.run('useCustomer');
  expect(newPhone?.useCustomer).toMatchObject({ ...profile, typeDocument: 'CE' });
});

test.each(Object.entries(signIns))(
  'a sign-in by %s takes nothing over from a sign-up that was given up',
  async (_, signIn) => {
    const app = await openApp(shop.url);
    app.send('authentication', 'LOGIN', { user: { email: 'eva@example.co' } });
    await app.run('useUserDataSignUp', { firstName: 'Eva', document: '52000111' });
    await signIn(app);
    const { value, context } = app.state('authentication');
    expect(value).toBe('authorized');
    expect({ ...context.user, authenticationToken: undefined }).toEqual({
      email: ana.email,
      expiresIn: expect.any(Number),
    });
  },
);

test('a sign-out leaves nothing of the customer on the phone', async () => {
  const app = await signIn(ana.password);
  app.send('topSearches', 'OPEN_SEARCH');
  app.send('topSearches', 'SEARCH_RECENT', { searchRecent: 'panela' });
  useAddressStore.getState().setAddress({ street: 'Calle 8 # 9-10' });
  useOrderAddressBackupStore.getState().setBackupAddress({ street: 'Calle 8 # 9-10' });
  for (const machine of ['authentication', 'cartManager', 'settingsStore']) {
    await storage.setItem(`${machine}-xstate`, '[]');
  }
  await app.run('useLogout');
  await app.run('useLogout');
  expect(app.opened()).toEqual(['/home', '/walkthrough']);
  expect(app.state('authentication').context.user).toBeNull();
  expect(app.state('topSearches').context.searchRecent).toEqual([]);
  expect(useAddressStore.getState().address).toBeNull();
  expect(useOrderAddressBackupStore.getState().backupAddress).toBeNull();
  expect(await storage.getItem('authentication-xstate')).toBeNull();
  expect(await storage.getItem('cartManager-xstate')).toBeNull();
  expect(await storage.getItem('settingsStore-xstate')).toBe('[]');
  expect(await whoShops(app)).toBeUndefined();
});

test('a sign-out needs no connection, and ends in the main store with an empty cart', async () => {
  const app = await signIn(ana.password);
  app.send('settingsStore', 'ADD_SETTINGS', { appSettings: { salesChannel: '5' } });
  const { moveToStore, clearCart } = useCartStore.getState();
  await moveToStore(5, () => app.fillCart('9001'));
  await useCartStore.getState().syncingOrderForm();
  expect([useCartStore.getState().getTotalQuantity(), activeSalesChannel()]).toEqual([1, 5]);

  await shop.lose('/');
  await app.run('useLogout');
  clearCart();
  expect(app.state('authentication').value).toBe('unauthorized');
  expect(activeSalesChannel()).toBe(1);
  expect(useCartStore.getState()).toMatchObject({ items: [], isEmptying: false });
  expect(useCartStore.getState().orderFormId).toBeUndefined();

  // The platform's cart follows as soon as there is a connection.
  await shop.control('DELETE', 'faults');
  const isEmptied = async () => {
    const log: { path: string; status: number }[] = await shop.control('GET', 'log');
    return log.some(({ path, status }) => path.endsWith('/removeAll') && status === 200);
  };
  while (!(await isEmptied())) await new Promise((resolve) => setTimeout(resolve, 50));
});
