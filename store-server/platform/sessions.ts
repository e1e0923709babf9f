import { newId } from '../cart/newId';
import { sellersFor } from '../customers/sellers';
import { signedIn } from '../customers/signedIn';
import { json } from '../http/json';
import type { Store } from '../openStore';
import type { Area } from './area';

const toBase64 = (text: string) => Buffer.from(text).toString('base64');

/** The sellers that serve a postal code, as the cookie of a session names them. */
const regionOf = (store: Store, postalCode: string): string =>
  postalCode && toBase64(`SW#${sellersFor(store, postalCode).join(';')}`);

export const sessions: Area = {
  routes: {
    'GET /api/sessions': (call) => {
      const { sc = '1' } = call.store.sessions.get(call.cookies.vtex_session ?? '') ?? {};
      const customer = signedIn(call);
      return json({
        namespaces: {
          store: { channel: { value: String(sc) } },
          profile: { isAuthenticated: { value: String(!!customer) } },
          ...(customer && { authentication: { storeUserEmail: { value: customer.email } } }),
        },
      });
    },
    // What a customer doesn't say again stays as it was.
    'PATCH /api/sessions': ({ store, cookies, body }) => {
      const known = store.sessions.get(cookies.vtex_session ?? '');
      const sessionToken = known ? cookies.vtex_session! : newId();
      const said = Object.entries<any>(body?.public ?? {}).map(([name, fact]) => [
        name,
        fact?.value,
      ]);
      const session = { ...known, ...Object.fromEntries(said) };
      store.sessions.set(sessionToken, session);

      const { sc = '1', postalCode = '' } = session;
      const segment = { channel: String(sc), regionId: regionOf(store, String(postalCode)) };
      return json({ sessionToken, segmentToken: toBase64(JSON.stringify(segment)) });
    },
  },
};
