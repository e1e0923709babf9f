/*
 * Tests signing in with a code sent by mail or with a password, through the form-encoded requests
 * of the platform's sign-in. Each attempt first needs a token from start, and a code is good only
 * together with the token and the address it was sent for. requestCode runs these steps and
 * returns the fields under the names that the later requests expect. signUp and signIn build on
 * that to set a password and to try one.
 */
import { openTestStore } from '../testing/openTestStore';

const email = 'ana@example.co';

const { send } = openTestStore();
// The last test replaces Date.now with a fixed time, which would otherwise carry over into
// whatever runs next.
afterEach(() => jest.restoreAllMocks());

const post = (path: string, form: Record<string, string> = {}) =>
  send('POST', `/api/vtexid/pub/authentication/${path}`, new URLSearchParams(form));
const start = async (): Promise<string> => (await post('start')).body.authenticationToken;

/** Has a code sent, and reads it where the store keeps what it sent. */
async function requestCode() {
  const authenticationToken = await start();
  await post('accesskey/send', { email, authenticationToken });
  const mails = (await send('GET', '/_store/mails')).body;
  expect(mails.at(-1)).toEqual({ to: email, code: expect.stringMatching(/^\d{6}$/) });
  return { login: email, authenticationToken, accesskey: mails.at(-1).code };
}
/**
 * A code stands in for the old password here, which is why signUp can also replace a password that
 * is already set.
 */
const signUp = async (newPassword: string) =>
  post('classic/setpassword', { ...(await requestCode()), newPassword, currentPassword: ' ' });
const signIn = async (password: string) =>
  (await post('classic/validate', { email, password, authenticationToken: await start() })).body;

test('a code sets a password, with which its owner signs in from then on', async () => {
  const { body } = await signUp('Mango-42');
  expect(body).toEqual({
    authStatus: 'Success',
    lastAttemptAvailable: false,
    userId: expect.any(String),
    expiresIn: 86400,
    accountAuthCookie: {
      Name: expect.stringMatching(/^VtexIdclientAutCookie_[\da-f-]{36}$/),
      Value: expect.any(String),
    },
  });
  // The same userId shows that the password leads to the account that the code opened, not to a
  // new one.
  expect(await signIn('Mango-42')).toMatchObject({ authStatus: 'Success', userId: body.userId });

  await signUp('Papaya-43');
  // A new password ends the old one at once.
  expect(await signIn('Mango-42')).toMatchObject({
    authStatus: 'WrongCredentials',
    accountAuthCookie: null,
  });
  expect(await signIn('Papaya-43')).toMatchObject({ userId: body.userId });
});

test('a code signs in once, and only whom it was sent to', async () => {
  const form = await requestCode();
  const validate = async (changes = {}) =>
    (await post('accesskey/validate', { ...form, ...changes })).body.authStatus;

  // Each of these three changes one field: the code, the address or the token. None of them uses
  // up the code, as the unchanged form still succeeds after them.
  expect(await validate({ accesskey: 'no code' })).toBe('WrongCredentials');
  expect(await validate({ login: 'eva@example.co' })).toBe('WrongCredentials');
  expect(await validate({ authenticationToken: await start() })).toBe('WrongCredentials');
  expect(await validate()).toBe('Success');
  // After a success the token itself is gone, so the answer is no longer WrongCredentials.
  expect(await validate()).toBe('InvalidToken');
});

// Each row holds the title, the minutes to move the clock, the changed form fields and the
// expected status.
test.each([
  ['another service gave', 0, { authenticationToken: `code for ${email}` }, 'InvalidToken'],
  ['is a day old', 24 * 60, {}, 'InvalidToken'],
  ['comes without an address', 0, { login: 'ana' }, 'InvalidEmail'],
])('a token that %s gets nobody in', async (_, minutesAhead, changes, authStatus) => {
  // Leaves a code of the other service waiting for the same address, so the first row is refused
  // although such a code exists.
  await send('POST', '/v1/api/authservice/registration/code', { email });
  const form = { ...(await requestCode()), ...changes, newPassword: 'Mango-42' };
  // Moves the time only after the code was sent. The second row thus makes it 1440 minutes old.
  await send('PUT', '/_store/courier', { minutesAhead });
  for (const path of ['classic/setpassword', 'accesskey/validate', 'classic/validate']) {
    expect(await post(path, form)).toMatchObject({ status: 400, body: { authStatus } });
  }
});

test('no code is sent without a transaction, nor without an address', async () => {
  expect((await post('accesskey/send', { email })).status).toBe(400);
  const authenticationToken = await start();
  expect((await post('accesskey/send', { authenticationToken })).status).toBe(400);
});

test('five wrong tries in a row block an address for a minute', async () => {
  await signUp('Mango-42');
  const tries = [];
  for (let count = 1; count <= 5; count++) tries.push(await signIn('wrong'));
  expect(tries.map(({ authStatus }) => authStatus)).toEqual([
    ...Array(4).fill('WrongCredentials'),
    'BlockedUser',
  ]);
  // The fourth failure warns that one try is left. The fifth blocks, so there is none left to
  // announce.
  expect(tries.map(({ lastAttemptAvailable }) => lastAttemptAvailable)).toEqual([
    ...Array(3).fill(false),
    true,
    false,
  ]);

  // Asking for a new code must not lift the block, and even the right password fails during it.
  await requestCode();
  expect(await signIn('Mango-42')).toMatchObject({ authStatus: 'BlockedUser' });
  // Taken after the fifth wrong try, so adding 60000 milliseconds surely passes the end of the
  // minute without waiting for it.
  const now = Date.now();
  jest.spyOn(Date, 'now').mockReturnValue(now + 60_000);
  expect(await signIn('Mango-42')).toMatchObject({ authStatus: 'Success' });
});
