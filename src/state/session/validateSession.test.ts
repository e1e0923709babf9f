import { openApp, type TestedApp } from '../../../tests/content/hooks/openApp';
import { ana, openShop } from '../../../tests/content/hooks/openShop';
import { passDay } from '../../../tests/content/hooks/passDay';
import { crashReporter } from '@/device/crashReports';

import { makeDeliveryAddress } from '../address/makeDeliveryAddress';
import type { SessionChecker } from './reportSession';
import { validateSession } from './validateSession';

const shop = openShop();
const home = {
  addressName: 'Casa',
  addressId: 'Casa',
  addressType: 'residential',
  street: 'Calle 10 # 43-12',
  city: 'Medellín',
  state: 'Antioquia',
  country: 'COL',
  isDisposable: false,
};

let app: TestedApp;
const report = jest.spyOn(crashReporter, 'recordError');
/** The reports about sessions. Carts send reports too. */
const reported = () =>
  report.mock.calls.flatMap(([{ message }]) => message.split('AUTH_SESSION_EXPIRED: ')[1] ?? []);
const sessionsMade = () => app.seen.filter(([what]) => what === 'PATCH /api/sessions').length;
function enterExpress() {
  app.send('settingsStore', 'ADD_SETTINGS', { appSettings: { salesChannel: '5' } });
  app.send('settingsStore', 'SWITCH_STORE', { vrumo: true });
}

beforeEach(async () => {
  passDay();
  app = await openApp(shop.url);
  // The store has lost the cart of the test before: the app opens another, and tells the session.
  await app.hearAll();
  report.mockClear();
});

const invalid = 'Error al validar sesión del menú';
const renewing = 'Sesión inválida detectada en menú - creando nueva sesión';
const failed = 'Error al crear sesión del menú';

interface Visit {
  isCustomer?: boolean;
  hasAddress?: boolean;
  isOtherStore?: boolean;
  fault?: string;
  kind?: 'error' | 'refuse';
  checker?: SessionChecker;
}

test.each<[string, Visit, string[], number]>([
  ['of a customer in their store is left alone', { isCustomer: true, hasAddress: true }, [], 0],
  ['of a guest is reported', {}, [invalid, renewing], 0],
  ['of a guest with an address is made anew', { hasAddress: true }, [invalid, renewing], 1],
  [
    'that sells from the other store is made anew',
    { isCustomer: true, hasAddress: true, isOtherStore: true },
    [invalid, renewing],
    1,
  ],
  ['that could not be read stays', { hasAddress: true, fault: 'GET /api/sessions' }, [renewing], 0],
  [
    'that the platform has no record of is made anew',
    { hasAddress: true, fault: 'GET /api/sessions', kind: 'refuse' },
    [invalid, renewing],
    1,
  ],
  [
    'that could not be made is reported',
    { hasAddress: true, fault: 'PATCH /api/sessions' },
    [invalid, failed, renewing],
    1,
  ],
  [
    'is reported in the words of the screen that found it',
    { hasAddress: true, checker: 'OrderList' },
    [
      'Sesión inválida detectada en orders - creando nueva sesión',
      'Error al validar sesión de orders',
    ],
    1,
  ],
  ['that is merely a guest’s is no news to the points', { checker: 'PuntosCirel' }, [], 1],
  [
    'that could not be made for the points is reported',
    { fault: 'PATCH /api/sessions', checker: 'PuntosCirel' },
    ['Error al crear sesión de puntos'],
    1,
  ],
])('the session %s', async (_, visit, reports, made) => {
  if (visit.isCustomer) await app.run('useSignInWithEmailAndPasswordAuthentication', ana);
  if (visit.hasAddress) await makeDeliveryAddress(home);
  if (visit.isOtherStore) enterExpress();
  const { fault: match, kind = 'error' } = visit;
  if (match) await shop.control('POST', 'faults', { match, kind });
  app.seen.length = 0;
  report.mockClear();

  const check = () => validateSession(app.hooks, visit.checker ?? 'ProfileCustomer');
  await Promise.all([check(), check()]);
  expect(reported()).toEqual(reports);
  expect(sessionsMade()).toBe(made);
});
