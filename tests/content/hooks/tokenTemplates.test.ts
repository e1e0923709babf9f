/*
 * Lists, for each hook that deals with tokens or settings, the requests it must make and the part
 * of its answer that counts. `testTemplates` turns each entry into a test: it opens an app, runs
 * `input`, forgets the requests made so far, and only then runs the hook and compares.
 */
import type { TestedApp } from './openApp';
import { ana, openShop } from './openShop';
import { graphql, someText, testTemplates } from './testTemplates';

const shop = openShop();
const { email, password } = ana;
const pair = () => shop.control('POST', 'tokens', { email });

async function signIn(app: TestedApp) {
  await app.run('useSignInWithEmailAndPasswordAuthentication', { email, password });
}

testTemplates(shop, {
  useValidateCredentialVtex: {
    input: async () => ({ token: 'old' }),
    does: [['POST /api/vtexid/credential/validate', { token: 'old' }]],
    answers: { authStatus: 'InvalidToken' },
  },
  useRefreshTokenAuthTwo: {
    // The sign-in comes first, as the refresh is asked for by a signed-in customer. Its own
    // requests aren't compared.
    async input(app) {
      await signIn(app);
      return { env: { refreshToken: (await pair()).refreshToken } };
    },
    does: [['POST /v1/api/authservice/refresh-token']],
    answers: {
      message: 'Token refrescado exitosamente.',
      accessToken: someText,
      refreshToken: someText,
    },
  },
  useExChangenTokenVtexAuthCero: {
    // The token is new in each run, so `does` can ask only for some text in its place.
    input: async () => ({
      providerId: 'main',
      accessToken: (await pair()).accessToken,
      duration: 120,
    }),
    does: [
      [
        'POST /api/vtexid/audience/webstore/provider/oauth/exchange',
        { providerId: 'main', accessToken: someText, duration: 120 },
      ],
    ],
    answers: { authToken: someText },
  },
  useRevalidateToken: {
    input: signIn,
    does: [['POST /v1/api/authservice/revalidate-token']],
    answers: { status: 'success' },
  },
  useAppSettings: {
    does: [[graphql, 'getAppSettings', {}]],
    answers: { appSettings: { salesChannel: '5', whiteLabels: [{}], productsLimit: 30 } },
  },
});
