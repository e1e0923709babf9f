import { toastHost, useToastState } from '@/framework/toasts/toastHost';

import { openApp, type TestedApp } from '../../../../tests/content/hooks/openApp';
import { openShop } from '../../../../tests/content/hooks/openShop';
import { useCartStore } from '../../cart/useCartStore';
import { loadProfile } from '../../customer/loadProfile';
import { readyCart } from '../page/readyCart';
import { pay } from '../pay';
import { checkAge } from './checkAge';
import { setCustomDataValidationAge } from './setCustomDataValidationAge';

jest.mock('@/framework/navigation/linkTo', () => ({
  ...jest.requireActual('@/framework/navigation/linkTo'),
  linkTo: jest.fn(),
  navigation: {
    isReady: () => true,
    getRootState: () => undefined,
    getCurrentRoute: () => ({ key: 'cart' }),
  },
}));

const shop = openShop();
const cart = useCartStore.getState;
const notice = () => useToastState.getState().shown?.text1;

/** In these tests rice is for adults alone. */
const restrictions = {
  message: '',
  restrictedCategories: {
    liquor: { showRestriction: true, value: 'Arroz' },
    cigarettes: { showRestriction: true, value: 'Cigarrillos' },
  },
};
const proof = {
  documentType: 'Pasaporte',
  documentNumber: 'AB123456',
  birthDate: new Date(1980, 1, 1),
  termsAccepted: true,
};

let app: TestedApp;
async function chooseRice() {
  await cart().addItem({ id: '9001', quantity: 2 });
  await cart().syncWithBackend();
}
const press = () => pay({ hooks: app.hooks, restrictions });
const prove = () => setCustomDataValidationAge(proof, app.hooks);
async function signIn(document = proof.documentNumber) {
  const luz = { email: 'luz@example.co', password: 'Papaya-43', document };
  await shop.control('POST', 'customers', luz);
  await app.run('useSignInWithEmailAndPasswordAuthentication', luz);
  await cart().moveToAccount(luz.email);
}

beforeEach(async () => {
  toastHost.hide();
  app = await openApp(shop.url);
  await cart().forgetCustomer();
  await chooseRice();
});

test('whom the published cart asks nothing, the checkout asks nothing either, for these goods', async () => {
  await signIn();
  const isReady = async () => !!(await readyCart(app.hooks, restrictions));
  expect(await isReady()).toBe(false);
  await pay({ hooks: app.hooks });
  expect(await isReady()).toBe(true);
  await cart().forgetCustomer();
  await chooseRice();
  expect(await isReady()).toBe(false);
});

test('who has proven their age and has to sign in before they can pay is asked once, also on a weak signal', async () => {
  expect(await press()).toBe('age');
  await prove();
  expect(await press()).toBe('email');

  const before = cart().orderFormId;
  await signIn();
  expect(cart().orderFormId).not.toBe(before);
  await shop.control('POST', 'faults', { match: 'validation-age', kind: 'drop', times: 2 });
  expect([await press(), notice()]).toEqual([
    undefined,
    expect.stringMatching(/^No pudimos saber/),
  ]);
  expect([await press(), notice()]).toEqual([undefined, undefined]);
  expect(await checkAge(app.hooks, restrictions)).toMatchObject({ answer: true });
});

test('whose profile has dots in their document is asked once, too', async () => {
  await prove();
  await signIn('AB.123.456');
  await loadProfile(app.hooks);
  expect(await press()).toBeUndefined();
});

test('who signs in after somebody else has proven their age as a guest is asked for their own', async () => {
  await prove();
  await signIn('1099888777');
  await loadProfile(app.hooks);
  expect(await press()).toBe('age');
});

test.each<[string, () => Promise<unknown>]>([
  ['signed out', () => app.run('useLogout')],
  ['gone to another store', () => cart().moveToStore(1, async () => 'c2')],
])('nobody goes by the proof of who has %s', async (_, leave) => {
  await prove();
  await leave();
  await signIn();
  await chooseRice();
  expect(await press()).toBe('age');
});
