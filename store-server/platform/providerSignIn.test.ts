/*
 * Tests the provider's sign-in through its routes: a code is requested, read from the store's
 * mails and entered for a token. Both tests share one store and one address, so tries add up from
 * one request to the next.
 */
import { openTestStore } from '../testing/openTestStore';

const email = 'eva@example.co';
const { send } = openTestStore();

const post = (path: string, body: object) => send('POST', `/v1/api/identityprovider/${path}`, body);

async function requestCode(): Promise<string> {
  // The newest mail stands last, so this returns the code just sent.
  await post('passwordless/start', { connection: 'email', send: 'code', email });
  return (await send('GET', '/_store/mails')).body.at(-1).code;
}
const enter = (otp: string) => post('oauth/token', { username: email, otp });

test('the right code gives a token that the platform takes, once', async () => {
  const code = await requestCode();
  const { body } = await enter(code);
  const exchange = { providerId: 'main', accessToken: body.access_token, duration: 120 };
  const path = '/api/vtexid/audience/webstore/provider/oauth/exchange';
  expect((await send('POST', path, exchange)).body).toEqual({ authToken: expect.any(String) });
  // The same code a second time is refused, as the first sign-in has spent it.
  expect(await enter(code)).toMatchObject({ status: 403, body: { error: 'invalid_grant' } });
});

test('wrong tries use up the code, and at last block the address', async () => {
  const code = await requestCode();
  const answers = [];
  // The tries go one after another, since each answer depends on the count before it. The third
  // wrong try already reports the code as used up, and the right code in fourth place no longer
  // helps.
  for (const otp of ['1', '2', '3', code]) answers.push((await enter(otp)).body.error_description);
  const [wrong, usedUp] = [answers[0], expect.stringContaining('maximum number of attempts')];
  expect(answers).toEqual([wrong, wrong, usedUp, usedUp]);
  await requestCode();
  expect(await enter('5')).toMatchObject({ status: 429, body: { error: 'too_many_attempts' } });
  // A fresh code does not lift the block: even the right one is refused.
  expect((await enter(await requestCode())).body.error).toBe('too_many_attempts');
});
