/*
 * Checks the hooks for signing in, recovering a password and signing up, by the requests, machine
 * events, cookies and pages they lead to. The flows depend on order: a start hook makes the store
 * mail a code, readCode fetches it, and a validating hook uses it up to the next page.
 * Expectations that several flows share are built once at the top. After the table, one test
 * covers asking for another code during a sign-in, and a last group delays the store's answer to
 * see what happens when the customer has moved on meanwhile.
 */
import { navigation } from '@/framework/navigation/linkTo';

import { openApp, type TestedApp } from './openApp';
import { openScreen } from './openScreen';
import { ana, openShop } from './openShop';
import { createsSession, graphql, someText, testTemplates } from './testTemplates';

const shop = openShop();
const { email, password } = ana;

const identity = 'POST /api/vtexid/pub/authentication';
/**
 * The generated password differs from run to run, so only its length of 16 characters can be
 * checked.
 */
const randomPassword = expect.stringMatching(/^.{16}$/);
/**
 * Names just the event, for flows where the user is already known; loginAs also states the user
 * that the event carries.
 */
const login = ['authentication LOGIN'];
const loginAs = ['authentication LOGIN', { user: { email } }];

/**
 * Fields are spread last, beside the three common ones. For example, starts({ input: email })
 * expects four fields, and starts({}) expects the common ones alone.
 */
const starts = (fields: object) => [
  `${identity}/start`,
  {
    callbackUrl: 'https://account.example/api/vtexid/oauth/finish',
    account: 'norvanta',
    scope: 'norvanta',
    ...fields,
  },
];
const keepsToken = ['authentication SET_USER_DATA', { user: { authenticationToken: someText } }];
const sendsCode = [`${identity}/accesskey/send`, { email, authenticationToken: someText }];
const savesStatus = [
  'authentication SAVE_AUTHSTATUS',
  { authStatus: { message: 'Success', lastAttemptAvailable: false } },
];
const keepsExpiry = ['authentication SEND_EXPIRES_IN', { user: { expiresIn: 86400 } }];
/**
 * The first name ends in 36 hexadecimal digits and dashes that change between runs, so it is
 * matched by its shape; the second ends in the account name.
 */
const namedCookies = [
  ['guarded cookie', expect.stringMatching(/^VtexIdclientAutCookie_[\da-f-]{36}$/)],
  ['guarded cookie', 'VtexIdclientAutCookie_norvanta'],
];
/**
 * Flows that go through a password also expect the cookie without a suffix, while signing in with
 * a code expects just the two named ones.
 */
const allCookies = [...namedCookies, ['guarded cookie', 'VtexIdclientAutCookie']];

/** Goes through a flow as far as the page for the code. */
const readCodeAfter = (start: string, input?: object) => async (app: TestedApp) => {
  // The machine must know the email before the flow starts, because the validating hooks are given
  // nothing but the code.
  app.send('authentication', 'LOGIN', { user: { email } });
  // Input is the email unless the caller's object has an input of its own. The sign-up form has
  // none, so its fields simply stand beside the email.
  await app.run(start, { input: email, ...input });
  // Awaiting the start hook matters here: the code is read from the newest mail, which would be
  // missing or an older one if the flow were still running.
  return { accesskey: await shop.readCode() };
};

/**
 * The birth date is typed as a plain day and expected later as 1990-05-12T00:00:00.000Z, in the
 * machine as well as in the profile update.
 */
const form = {
  firstName: 'Ana',
  lastName: 'Ruiz',
  typeDocument: 'CE',
  document: '52000111',
  homePhone: '3001112233',
  birthDate: '1990-05-12',
};

async function typeWrongCode(app: TestedApp) {
  // Leaves the app in the middle of a sign-up with a refused code, the state from which customers
  // either send the form again or ask for another code.
  await readCodeAfter('useUserDataSignUp', form)(app);
  await app.run('useValidateOTP', { accesskey: 'wrong' });
}

testTemplates(shop, {
  useSignInWithEmailAndPasswordAuthentication: {
    input: async () => ({ email, password }),
    does: [
      loginAs,
      starts({ email, password }),
      [`${identity}/classic/validate`, { email, password, authenticationToken: someText }],
      savesStatus,
      keepsExpiry,
      ...allCookies,
      ['authentication LOGIN_SUCCESS'],
      ['open', '/home'],
      ...createsSession(email),
    ],
  },
  useStartSigninWithOtp: {
    input: async () => ({ input: email }),
    does: [
      loginAs,
      starts({ input: email }),
      keepsToken,
      sendsCode,
      ['open', '/auth/signin/otp/validate'],
    ],
  },
  useValidateCodeSigninWithOtp: {
    input: readCodeAfter('useStartSigninWithOtp'),
    does: [
      login,
      [
        `${identity}/accesskey/validate`,
        { login: email, accesskey: someText, authenticationToken: someText },
      ],
      savesStatus,
      keepsExpiry,
      ...namedCookies,
      ['authentication LOGIN_SUCCESS'],
      ['open', '/home'],
      ...createsSession(email),
    ],
  },
  useStartRecoverPasswordWithOTP: {
    // The random password appears in the machine right at the start, since the later steps of the
    // recovery need one to set and then to replace.
    input: async () => ({ input: email }),
    does: [
      ['authentication LOGIN', { user: { email, currentPassword: randomPassword } }],
      starts({ input: email }),
      keepsToken,
      sendsCode,
      ['open', '/auth/recover/password-validate-otp'],
    ],
  },
  useStartValidateCodeOTP: {
    input: readCodeAfter('useStartRecoverPasswordWithOTP'),
    does: [
      login,
      [
        `${identity}/classic/setpassword`,
        {
          login: email,
          accesskey: someText,
          authenticationToken: someText,
          currentPassword: '',
          newPassword: randomPassword,
        },
      ],
      savesStatus,
      keepsExpiry,
      ...allCookies,
      ['open', '/auth/recover/password-redefine'],
      ...createsSession(email),
    ],
  },
  useRedefinePassword: {
    // Recovery takes two password changes. Validating the code sets the random password, and the
    // hook under test then offers that one as currentPassword to replace it with the chosen one.
    async input(app) {
      const code = await readCodeAfter('useStartRecoverPasswordWithOTP')(app);
      await app.run('useStartValidateCodeOTP', code);
      return { newPassword: 'Papaya-43' };
    },
    does: [
      login,
      [
        `${graphql}?workspace=master`,
        'redefinePassword',
        { email, currentPassword: randomPassword, newPassword: 'Papaya-43' },
      ],
      ['authentication LOGIN_SUCCESS'],
      ['open', '/home'],
      ...createsSession(email),
    ],
  },
  useUserDataSignUp: {
    // Starts from a sign-up that already failed on its code, so this also shows that the form can
    // be sent a second time.
    async input(app) {
      await typeWrongCode(app);
      return form;
    },
    does: [
      login,
      starts(form),
      [
        'authentication SET_USER_DATA',
        {
          user: {
            ...form,
            birthDate: '1990-05-12T00:00:00.000Z',
            currentPassword: randomPassword,
            register: true,
          },
        },
      ],
      keepsToken,
      sendsCode,
      ['open', '/auth/signup/third-step'],
    ],
  },
  useResendAccessKey: {
    input: typeWrongCode,
    does: [login, starts({}), keepsToken, sendsCode, ['open', '/auth/signup/third-step']],
  },
  useValidateOTP: {
    input: readCodeAfter('useUserDataSignUp', form),
    does: [
      login,
      [
        `${identity}/classic/setpassword`,
        {
          login: email,
          accesskey: someText,
          authenticationToken: someText,
          currentPassword: ' ',
          newPassword: randomPassword,
        },
      ],
      keepsExpiry,
      ['authentication SET_USER_DATA', { user: { id: someText } }],
      ...allCookies,
      ['open', '/auth/signup/fourth-step'],
    ],
  },
  useEditUserProfileSignup: {
    // Returns nothing, so the profile that is sent has to come from what the sign-up left in the
    // machine. The document type CE travels apart from the other fields, as a custom field.
    async input(app) {
      await app.run('useValidateOTP', await readCodeAfter('useUserDataSignUp', form)(app));
      app.send('authentication', 'LOGIN_SUCCESS');
    },
    does: [
      [
        `${graphql}?workspace=master`,
        'updateProfile',
        {
          fields: {
            email,
            firstName: 'Ana',
            lastName: 'Ruiz',
            document: '52000111',
            homePhone: '3001112233',
            birthDate: '1990-05-12T00:00:00.000Z',
          },
          customFields: [{ key: 'documentType', value: 'CE' }],
        },
      ],
      ['authentication ON_REGISTER'],
    ],
  },
});

test('another code for a sign-in leaves the customer where it is entered, and gets them in', async () => {
  const app = await openApp(shop.url);
  await app.run('useStartSigninWithOtp', { input: email });
  // Empties the record of the first start, so that the page it opened is not counted against the
  // resend.
  app.seen.length = 0;
  await app.run('useResendAccessKey');
  // During a sign-up the same hook opens /auth/signup/third-step; here it must open nothing, as
  // the customer is already on the page for the code.
  expect(app.opened()).toEqual([]);
  await app.run('useValidateCodeSigninWithOtp', { accesskey: await shop.readCode() });
  expect(app.opened()).toEqual(['/home']);
});

// Each row holds the part of the path whose answer is delayed, the hook that sends the request,
// and the function that prepares its input.
describe.each([
  [
    'classic/validate',
    'useSignInWithEmailAndPasswordAuthentication',
    async () => ({ email, password }),
  ],
  ['accesskey/validate', 'useValidateCodeSigninWithOtp', readCodeAfter('useStartSigninWithOtp')],
] as const)('a late answer to %s', (match, hook, input) => {
  const eva = 'eva@example.co';
  // The pretended screen sits in a module-wide reference and would otherwise still be in front for
  // later tests.
  afterEach(() => {
    navigation.current = null;
  });

  // Each row says what the customer does while the answer is on its way, and the state the machine
  // should be in afterwards. The first one does nothing, as the control case.
  test.each([
    ['who waits for it', 'authorized', () => true],
    ['who has gone to another screen', 'loading', (_, leave) => leave()],
    [
      'who has gone on as a guest',
      'unauthorized',
      (app) => app.send('authentication', 'EMAIL_GUEST', { email }),
    ],
    [
      'who signs in as somebody else',
      'loading',
      (app) => app.send('authentication', 'LOGIN', { user: { email: eva } }),
    ],
  ] as [string, string, (app: TestedApp, leave: () => void) => void][])(
    'finds %s %s',
    async (_, state, goOn) => {
      const app = await openApp(shop.url);
      const given = await input(app);
      await shop.control('POST', 'faults', { match, kind: 'delay', ms: 200 });
      // The screen has to be in front before the hook starts, so that leaving it changes the
      // current route from first to next during the request.
      const leave = openScreen();
      const entering = app.run(hook, given);
      // Holds back until the request has been seen. The store then keeps its answer for 200 ms,
      // and looking every 5 ms leaves time to act before it arrives.
      while (!app.seen.some(([what]) => String(what).includes(match)))
        await new Promise((resolve) => setTimeout(resolve, 5));
      goOn(app, leave);
      await entering;
      const hasKeys = app.seen.some(([what]) => what === 'guarded cookie');
      // Cookies may be written just for the customer who waited. In the other cases a late success
      // must neither change the state nor leave keys behind.
      expect([app.state('authentication').value, hasKeys]).toEqual([state, state === 'authorized']);
    },
  );
});
