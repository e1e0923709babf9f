import { openTestStore } from '../testing/openTestStore';

const email = 'ana@example.co';

const { send, signIn } = openTestStore();

const refresh = (token?: string) =>
  send('POST', '/v1/api/authservice/refresh-token', {}, token && `refreshToken=${token}`);
const exchange = (accessToken?: string) =>
  send('POST', '/api/vtexid/audience/webstore/provider/oauth/exchange', {
    providerId: 'main',
    accessToken,
    duration: 120,
  });
const statusOf = async (token?: string) =>
  (await send('POST', '/api/vtexid/credential/validate', { token })).body.authStatus;
const givePair = async (expiresInDays?: number) =>
  (await send('POST', '/_store/tokens', { email, expiresInDays })).body;

test('a pair gives a cookie that speaks for its customer, and another pair', async () => {
  const cookie = await signIn(email);
  expect(await statusOf(cookie.split('=')[1])).toBe('Success');
  expect(await statusOf('made up')).toBe('InvalidToken');

  const { refreshToken } = await givePair(1);
  const { body } = await refresh(refreshToken);
  expect(body).toMatchObject({ message: 'Token refrescado exitosamente.' });
  expect(await refresh(refreshToken)).toMatchObject({ status: 401 });
  const { authToken } = (await exchange(body.accessToken)).body;
  expect(await statusOf(authToken)).toBe('Success');
  const session = await send(
    'GET',
    '/api/sessions',
    undefined,
    `VtexIdclientAutCookie=${authToken}`,
  );
  expect(session.body.namespaces.authentication.storeUserEmail.value).toBe(email);
});

test('a token that speaks for nobody is refused in the words of the service', async () => {
  await signIn(email);
  const { accessToken, refreshToken } = await givePair();
  const [head, claims, signature] = refreshToken.split('.');
  const forged = `${head}.${Buffer.from('{"email":"eva@example.co"}').toString('base64url')}`;
  const refusals = {
    [accessToken]: 'Token inválido.',
    [(await givePair(-1)).refreshToken]: 'Token inválido.',
    [`${forged}.${signature}`]: 'Error interno del servidor: invalid signature',
    [`${head}.${claims}`]: 'Error interno del servidor: jwt malformed',
  };
  for (const [token, error] of Object.entries(refusals)) {
    expect(await refresh(token)).toMatchObject({ status: 401, body: { error } });
  }
  expect(await refresh()).toMatchObject({ status: 401, body: { error: 'Token inválido.' } });
  expect(await exchange(refreshToken)).toMatchObject({ status: 401 });

  await send('POST', '/_store/reset');
  expect(await refresh(refreshToken)).toMatchObject({ status: 401 });
  expect(await send('POST', '/_store/tokens', { email })).toMatchObject({ status: 404 });
});
