import { openApp, type TestedApp } from '../../../tests/content/hooks/openApp';
import { openScreen } from '../../../tests/content/hooks/openScreen';
import { ana, openShop } from '../../../tests/content/hooks/openShop';
import { cookieJar } from '@/device/cookies';
import { protectedStorage } from '@/device/protectedStorage';
import { commerceConfig } from '@/framework/config/commerceConfig';
import type { JsonRecord } from '@/framework/documents';
import { navigation } from '@/framework/navigation/linkTo';

import { chosenAddress } from '../address/chosenAddress';
import { makeDeliveryAddress } from '../address/makeDeliveryAddress';
import { home } from '../address/testing/addresses';
import { getOrderFormDataFetch } from '../cart/requests/getOrderFormDataFetch';
import { useCartStore } from '../cart/useCartStore';
import { handleFocus } from '../customer/handleFocus';
import { loadProfile } from '../customer/loadProfile';
import { setCookie } from '../token/setCookie';
import { tokenStore } from '../token/tokenStore';
import { enterAccount } from './enterAccount';
import { forgetHalfSignIn } from './forgetHalfSignIn';
import { mailCode, mailedCode } from './mailedCode';
import { providerCode } from './providerClient';
import { blocked, type Entry, type WayName, wrongCode } from './waysIn';

const shop = openShop();
const cart = useCartStore.getState;
let app: TestedApp;

beforeEach(async () => {
  await cart().forgetCustomer();
  app = await openApp(shop.url);
});

const customer = () => app.state('authentication');
const fail = (match: string, kind = 'drop', times?: number) =>
  shop.control('POST', 'faults', { match, kind, times });

/** What would prove somebody's sign-in to the platform. */
async function keys() {
  const jar = await cookieJar.get(commerceConfig.variables.domain);
  const cookies = Object.keys(jar).filter((name) => name.startsWith('VtexId'));
  return [...cookies.sort(), (await tokenStore.read('accessToken')) && 'token pair'].filter(
    Boolean,
  );
}

/** The postal code that the platform's session has last heard. */
const placeOfSession = () =>
  app.seen
    .filter(([what]) => what === 'PATCH /api/sessions')
    .flatMap(([, body]) => (body as any).public.postalCode?.value ?? [])
    .at(-1);

const codeHooks: Partial<Record<WayName, string>> = {
  provider: 'useAuthCeroSendCode',
  providerRegister: 'useAuthCeroSendCode',
  code: 'useAuthVtexSendCodeOtp',
  recovery: 'useAuthVtexRecoveryPassword',
  register: 'useAuthVtexResendAccessRegister',
};

/** Gets a code where the way needs one, and enters with it. */
async function enter(way: WayName, entry: Partial<Entry> = {}) {
  const { email = ana.email } = entry;
  const hook = codeHooks[way];
  if (hook) await app.run(hook, { ...providerCode, email });
  const code = hook && (await shop.readCode());
  const given = { email, code, password: ana.password, ...entry };
  return enterAccount(way, given, app.hooks);
}

/**
 * Enters the code of a recovery at the platform's own identity service, after which another password is to be chosen.
 */
async function recover() {
  await app.run('useStartRecoverPasswordWithOTP', { input: ana.email });
  await app.run('useStartValidateCodeOTP', { accesskey: await shop.readCode() });
}

/** Signs in at the platform's own identity service, after which the home loads the profile. */
async function enterPlatform(hook: string, input: JsonRecord) {
  await app.run(hook, input);
  await loadProfile(app.hooks);
}

test.each<[string, () => Promise<unknown>, tokens?: 'token pair']>([
  ['a code', () => enter('code'), 'token pair'],
  ['a password', () => enter('password'), 'token pair'],
  ['a code and a new password', () => enter('recovery'), 'token pair'],
  ['a code of the outside provider', () => enter('provider')],
  [
    'a password at the platform itself',
    () => enterPlatform('useSignInWithEmailAndPasswordAuthentication', { ...ana }),
  ],
  [
    'a new password at the platform itself',
    async () => {
      await recover();
      await enterPlatform('useRedefinePassword', { newPassword: 'Papaya-43' });
    },
  ],
])(
  'who enters with %s is known by name, and takes along what they chose as a guest',
  async (...row) => {
    const [, enterWith, ...tokens] = row;
    const earlier = { accessToken: "an earlier customer's", refreshToken: 'too' };
    await tokenStore.write(earlier);
    await makeDeliveryAddress(home);
    await cart().addItem({ id: '9001', quantity: 2 });
    await cart().settle();
    const { orderFormId } = cart();

    await enterWith();
    expect(customer()).toMatchObject({
      value: 'authorized',
      context: { user: { email: ana.email, firstName: ana.firstName } },
    });
    expect(await keys()).toEqual(
      expect.arrayContaining([
        'VtexIdclientAutCookie',
        'VtexIdclientAutCookie_norvanta',
        ...tokens,
      ]),
    );
    expect(await tokenStore.read('accessToken')).not.toBe(earlier.accessToken);
    expect(cart().orderFormId).not.toBe(orderFormId);
    await cart().settle();
    const { items, shippingData } = await getOrderFormDataFetch(cart().orderFormId!);
    expect(items).toMatchObject([{ id: '9001', quantity: 2 }]);
    expect(shippingData?.address?.street).toBe(home.street);
    expect(placeOfSession()).toBe(chosenAddress()?.postalCode);
  },
);

test('who has an address in their account need not choose it again', async () => {
  expect(await enter('password')).toBeUndefined();
  const [{ city, street } = {}] = ana.addresses;
  expect(chosenAddress()).toMatchObject({ city, street, geoCoordinates: expect.any(String) });
  expect(placeOfSession()).toBe(chosenAddress()?.postalCode);
});

const eva = {
  email: 'eva@example.co',
  firstName: 'Eva',
  lastName: 'Ruiz',
  document: '52000111',
  homePhone: '3001112233',
  birthDate: '1990-05-12',
};

test('what somebody says of themselves while they sign up is saved, at once or by the home', async () => {
  for (const [way, email, isSaved] of [
    ['register', 'eva@example.co', true] as const,
    ['providerRegister', 'mia@example.co', true] as const,
    // Their account was opened, but they closed the app before they heard of it.
    ['password', 'zoe@example.co', true] as const,
    ['register', 'leo@example.co', false] as const,
  ]) {
    if (way === 'password')
      await shop.control('POST', 'customers', { ...ana, email, firstName: '' });
    app.send('authentication', 'LOGOUT');
    const said = { ...eva, email };
    app.send('authentication', 'LOGIN', { user: { ...said, typeDocument: 'CC', register: true } });
    if (!isSaved) await fail('updateProfile', 'drop');
    expect(await enter(way, { email })).toBeUndefined();
    expect(customer()).toMatchObject({ value: 'authorized', context: { user: said } });
    expect(customer().context.user.register).toBe(isSaved ? undefined : true);
  }
  await shop.control('DELETE', 'faults');
  await loadProfile(app.hooks);
  const profile = await app.run('useCustomer');
  expect(profile?.useCustomer).toMatchObject({ email: 'leo@example.co', document: eva.document });
});

describe('who leaves a sign-up, and gets in by another way,', () => {
  const typed = { ...eva, typeDocument: 'CC' };
  const profile = { firstName: 'Eva Luz', document: 'AV104567', documentType: 'CE' };
  const own = { firstName: 'Eva Luz', document: 'AV104567', typeDocument: 'CE' };
  const { email } = eva;
  const saved = async () => (await app.run('useCustomer'))?.useCustomer;

  beforeEach(async () => {
    await shop.control('POST', 'customers', { email, password: ana.password, ...profile });
    app.send('authentication', 'LOGIN', { user: { ...typed, register: true } });
  });

  test('keeps their profile, which gets what it lacks', async () => {
    await enter('password', { email });
    const filled = { ...own, homePhone: eva.homePhone };
    expect(customer().context.user).toMatchObject(filled);
    expect(await saved()).toMatchObject(filled);
    app.seen.length = 0;
    await loadProfile(app.hooks);
    expect(app.seen).toEqual([]);
  });

  test('has nothing of a form saved that they left half filled', async () => {
    const mia = { ...ana, email: 'mia@example.co', firstName: '' };
    await shop.control('POST', 'customers', mia);
    const half = { email: mia.email, firstName: 'M', typeDocument: 'CC', document: '52' };
    app.send('authentication', 'LOGIN', { user: { ...half, register: true } });
    await enter('password', { email: mia.email });
    expect(await saved()).toMatchObject({ document: 'profile.document' });
    expect(customer().context.user).not.toHaveProperty('document');
  });

  test.each(['profile', 'updateProfile'])('loses nothing when %s isn’t answered', async (match) => {
    await fail(match);
    await enter('password', { email });
    expect(customer().context.user.firstName).not.toBe(typed.firstName);
    expect(customer().context.user).not.toHaveProperty('document', typed.document);
    await shop.control('DELETE', 'faults');
    expect(await saved()).toMatchObject({ ...own, homePhone: 'profile.homePhone' });
    await loadProfile(app.hooks);
    expect(await saved()).toMatchObject({ ...own, homePhone: eva.homePhone });
  });

  test('is not asked again for what the platform refuses', async () => {
    await fail('updateProfile', 'refuse');
    await enter('password', { email });
    expect(customer().context.user).toMatchObject(own);
    app.seen.length = 0;
    await loadProfile(app.hooks);
    expect(app.seen).toEqual([]);
  });
});

const general = 'Ocurrió un error durante el inicio de sesión.\n Por favor, intenta de nuevo.';
const late = 'No recibimos respuesta a tiempo. Pide otro código e intenta de nuevo.';

const { setItem } = protectedStorage;
/** From now on there is room for the tokens of a sign-in, but not for its cookies. */
function fillPhone() {
  protectedStorage.setItem = async (key, text) => {
    if (key === 'cookies') throw new Error('The phone is full');
    return setItem(key, text);
  };
}
afterEach(() => {
  protectedStorage.setItem = setItem;
});

test.each<[string, WayName, () => unknown, Partial<Entry>, string]>([
  ['a wrong code', 'code', () => {}, { code: '1' }, wrongCode],
  ['a wrong code for a password', 'recovery', () => {}, { code: '1' }, wrongCode],
  ['a code whose answer was lost', 'code', () => fail('code/validate', 'lose-answer', 1), {}, late],
  [
    'a wrong password',
    'password',
    () => {},
    { password: 'Otra-42' },
    'El correo o la contraseña es incorrecta.\n Verifica e intenta de nuevo.',
  ],
  ['no connection', 'password', () => fail('authservice'), {}, general],
  ['a wrong code of the provider', 'provider', () => {}, { code: '1' }, wrongCode],
  [
    'a code of the provider whose answer was lost',
    'provider',
    () => fail('oauth/token', 'lose-answer', 1),
    {},
    late,
  ],
  ['no cookie for the provider’s token', 'provider', () => fail('oauth/exchange'), {}, general],
  ['no cookie for the tokens', 'code', () => fail('oauth/exchange', 'error'), {}, general],
  ['a full phone', 'password', fillPhone, {}, general],
])('%s signs nobody in, and says so', async (_, way, arrange, entry, said) => {
  await arrange();
  expect(await enter(way, entry)).toBe(said);
  expect(customer().value).not.toBe('authorized');
  expect(await keys()).toEqual([]);
});

test('an expired code is a wrong one, and too many of them block the address', async () => {
  await app.run('useAuthVtexSendCodeOtp', { email: ana.email });
  await shop.control('DELETE', 'codes');
  const entry = { email: ana.email, code: await shop.readCode() };
  const answers = [];
  for (let count = 1; count <= 5; count++)
    answers.push(await enterAccount('code', entry, app.hooks));
  expect(answers).toEqual([wrongCode, wrongCode, wrongCode, wrongCode, blocked]);
});

test('the provider’s code is used up by wrong tries, and then the address is blocked', async () => {
  const entry = { email: ana.email, code: '1' };
  const answers = [];
  for (let count = 1; count <= 5; count++) {
    answers.push(await enterAccount('provider', entry, app.hooks));
    if (count === 1) await app.run('useAuthCeroSendCode', { ...providerCode, email: ana.email });
  }
  const usedUp = expect.stringContaining('Reenvia un nuevo codigo.');
  expect(answers).toEqual([wrongCode, wrongCode, wrongCode, usedUp, blocked]);
  expect(await enterAccount('providerRegister', entry, app.hooks)).toMatch(/Inicia nuevamente/);
});

test('a code is remembered for as long as it gets somebody in', async () => {
  const request = {
    service: 'provider',
    hook: 'useAuthCeroSendCode',
    input: providerCode,
  } as const;
  const isRemembered = () => !!mailedCode(ana.email, 'provider');
  const tries = [];
  for (const code of ['1', '2', '3']) {
    if (code === '1') await mailCode(request, ana.email, app.hooks);
    await enterAccount('providerRegister', { email: ana.email, code }, app.hooks);
    tries.push(isRemembered());
  }
  expect(tries).toEqual([true, true, false]);

  await mailCode(request, ana.email, app.hooks);
  const entry = { email: ana.email, code: await shop.readCode() };
  expect(await enterAccount('providerRegister', entry, app.hooks)).toBeUndefined();
  expect(isRemembered()).toBe(false);
});

test('a new password whose answer was lost gets the customer in', async () => {
  await fail('authservice/password', 'lose-answer', 1);
  expect(await enter('recovery', { password: 'Papaya-43' })).toBeUndefined();
  expect(customer().value).toBe('authorized');
});

test('so does one after which there was no connection for a while', async () => {
  await app.run('useAuthVtexRecoveryPassword', { email: ana.email });
  const entry = { email: ana.email, code: await shop.readCode(), password: 'Papaya-43' };
  await fail('authservice/password', 'lose-answer', 1);
  await fail('authservice/password', 'drop', 2);
  await fail('password/validate', 'drop', 1);
  const answers = [];
  for (let count = 1; count <= 3; count++)
    answers.push(await enterAccount('recovery', entry, app.hooks));
  expect(answers).toEqual([general, late, undefined]);
  expect(customer().value).toBe('authorized');
});

test('whose connection broke after the right code gets in with it at the next try', async () => {
  await app.run('useAuthVtexRecoveryPassword', { email: ana.email });
  const entry = { email: ana.email, code: await shop.readCode(), password: 'Papaya-43' };
  await fail('oauth/exchange', 'drop', 2);
  expect(await enterAccount('recovery', entry, app.hooks)).toBe(general);
  expect(await enterAccount('recovery', entry, app.hooks)).toBeUndefined();
  expect(customer().value).toBe('authorized');
});

test.each(['/api/sessions', 'forceNewCart', 'graphql'])(
  'once the platform knows the customer they are in, without %s too',
  async (match) => {
    await cart().addItem({ id: '9001', quantity: 1 });
    await cart().settle();
    await fail(match);
    expect(await enter('password')).toBeUndefined();
    expect(customer().value).toBe('authorized');
    expect(cart().items).toMatchObject([{ id: '9001', quantity: 1 }]);
  },
);

test('the home tells the session who shops when the sign-in could not', async () => {
  await fail('/api/sessions');
  await enter('password');
  await shop.control('DELETE', 'faults');
  app.seen.length = 0;
  await handleFocus(app.hooks);
  expect(app.seen.map(([what]) => what)).toContain('PATCH /api/sessions');
});

describe('who leaves the screen', () => {
  afterEach(() => {
    navigation.current = null;
  });

  /** Waits until the app has asked for something. */
  async function seen(what: string) {
    while (!app.seen.some((each) => each.join().includes(what)))
      await new Promise((resolve) => setTimeout(resolve, 5));
  }

  test.each(['oauth/exchange', 'getCustomerQuery', 'forceNewCart'])(
    'while %s is under way is signed in only when they come back with the same code',
    async (what) => {
      await app.run('useAuthVtexSendCodeOtp', { email: ana.email });
      const entry = { email: ana.email, code: await shop.readCode() };
      await shop.control('POST', 'faults', { match: 'api', kind: 'delay', ms: 50 });
      app.seen.length = 0;
      const goOn = openScreen();
      const entering = enterAccount('code', entry, app.hooks);
      await seen(what);
      goOn();
      expect(await entering).toBeUndefined();
      await app.hearAll();
      expect(customer().value).not.toBe('authorized');
      // A guest who goes on would have their orders sent to this name.
      expect(customer().context.user?.firstName).toBeUndefined();
      expect(await keys()).toEqual([]);
      expect(app.opened()).toEqual([]);

      expect(await enterAccount('code', entry, app.hooks)).toBeUndefined();
      expect(customer().value).toBe('authorized');
    },
  );

  const luis = { ...ana, email: 'luis@example.co', firstName: 'Luis', addresses: [] };

  test('and signs in as somebody else is who they say, and what waits in the cart for the first isn’t theirs', async () => {
    await shop.control('POST', 'customers', luis);
    await enter('password');
    await cart().addItem({ id: '9001', quantity: 1 });
    await cart().settle();
    await cart().keepCart(ana.email);
    await app.run('useLogout');

    await shop.control('POST', 'faults', { match: 'profile', kind: 'delay', ms: 600, times: 1 });
    app.seen.length = 0;
    const goOn = openScreen();
    const entering = enter('password');
    await seen('getCustomerQuery');
    goOn();
    await cart().addItem({ id: '9002', quantity: 1 });
    expect(await enter('password', luis)).toBeUndefined();
    await entering;
    await app.hearAll();
    const { value, context } = customer();
    expect([value, context.user.email, context.user.firstName]).toEqual([
      'authorized',
      luis.email,
      luis.firstName,
    ]);
    expect((await app.run('useCustomer'))?.useCustomer?.email).toBe(luis.email);
    expect(cart().items).toMatchObject([{ id: '9002', quantity: 1 }]);
  });
});

describe('when the app was closed', () => {
  beforeEach(async () => {
    await cart().addItem({ id: '9001', quantity: 1 });
    await cart().settle();
  });

  test('in the middle of a sign-in, the platform knows a guest again, who has their cart', async () => {
    await setCookie('VtexIdclientAutCookie', 'token');
    await forgetHalfSignIn();
    expect(await keys()).toEqual([]);
    await cart().syncingOrderForm();
    expect(cart().items).toMatchObject([{ id: '9001', quantity: 1 }]);
  });

  test('before a new password was chosen, the platform knows a guest at the home', async () => {
    await recover();
    expect(await keys()).not.toEqual([]);
    await handleFocus(app.hooks);
    expect(await keys()).toEqual([]);
  });

  test('in the middle of a sign-out, nobody gets the cart', async () => {
    await enter('password');
    await openApp(shop.url);
    await cart().restored();
    expect(cart().items).toEqual([]);
  });
});
