import { newId } from '../cart/newId';
import { signedIn } from '../customers/signedIn';
import { createTokenPair, readToken } from '../customers/tokenPairs';
import { json } from '../http/json';
import { Refusal } from '../http/Refusal';
import type { Call } from '../http/types';
import type { Area } from './area';

/** The customer whom a token speaks for; refuses any other in the words of the service. */
function ownerOf({ store }: Call, token: unknown, use: 'access' | 'refresh'): string {
  try {
    const email = readToken(String(token ?? ''), use);
    if (store.customers.has(email)) return email;
  } catch (error) {
    throw new Refusal(401, (error as Error).message);
  }
  throw new Refusal(401, 'Token inválido.');
}

/** The refresh tokens that have been used. Each gives one pair. */
const used = new Set<string>();

function takeRefreshToken(call: Call): string {
  const { refreshToken = '' } = call.cookies;
  const email = ownerOf(call, refreshToken, 'refresh');
  if (used.has(refreshToken)) throw new Refusal(401, 'Token inválido.');
  used.add(refreshToken);
  return email;
}

/** Keeps customers signed in: whether their cookie still holds, and how they get another. */
export const tokens: Area = {
  routes: {
    'POST /api/vtexid/credential/validate': ({ store, body }) => {
      const email = store.signIns.get(String(body?.token));
      return json(email ? { authStatus: 'Success', user: email } : { authStatus: 'InvalidToken' });
    },

    'POST /v1/api/authservice/refresh-token': (call) =>
      json({
        message: 'Token refrescado exitosamente.',
        ...createTokenPair(takeRefreshToken(call)),
      }),

    'POST /v1/api/authservice/revalidate-token': (call) =>
      json({ status: signedIn(call) ? 'success' : 'expired' }),

    'POST /api/vtexid/audience/webstore/provider/oauth/exchange': (call) => {
      const { providerId, accessToken, duration } = call.body ?? {};
      if (providerId !== 'main' || !(duration > 0)) {
        throw new Refusal(400, 'An exchange is {"providerId": "main", "accessToken", "duration"}');
      }
      const email = ownerOf(call, accessToken, 'access');
      const authToken = newId();
      call.store.signIns.set(authToken, email);
      return json({ authToken });
    },
  },
};
