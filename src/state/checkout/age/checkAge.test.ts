import { openApp, type TestedApp } from '../../../../tests/content/hooks/openApp';
import { openShop } from '../../../../tests/content/hooks/openShop';
import { useCartStore } from '../../cart/useCartStore';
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
const luz = { email: 'luz@example.co', password: 'Papaya-43', document: 'AB123456' };

/** In these tests rice is for adults alone, where a screen says so. */
const restrict = (showRestriction: boolean) => ({
  message: '',
  restrictedCategories: {
    liquor: { showRestriction, value: 'Arroz' },
    cigarettes: { showRestriction, value: 'Cigarrillos' },
  },
});

let app: TestedApp;
beforeEach(async () => {
  app = await openApp(shop.url);
  await cart().forgetCustomer();
  await cart().ensureCart();
  await cart().addItem({ id: '9001', quantity: 2 });
  await cart().syncWithBackend();
  await cart().syncingOrderForm();
});

test('whom the published cart asks nothing, the checkout asks nothing either', async () => {
  await shop.control('POST', 'customers', luz);
  await app.run('useSignInWithEmailAndPasswordAuthentication', luz);
  expect(await readyCart(app.hooks, restrict(true))).toBeUndefined();
  await pay({ hooks: app.hooks, restrictions: restrict(false) });
  expect(await readyCart(app.hooks, restrict(true))).toBeDefined();
});

test('who has proven their age and has to sign in before they can pay is asked once', async () => {
  const proof = { documentType: 'CC', documentNumber: '52123456', termsAccepted: true };
  const isAsked = async () => (await checkAge(app.hooks, restrict(true))) as { answer?: boolean };
  expect(await isAsked()).toMatchObject({ answer: false });
  await setCustomDataValidationAge({ ...proof, birthDate: new Date(1980, 1, 1) }, app.hooks);
  expect(await isAsked()).toMatchObject({ answer: true });

  const before = cart().orderFormId;
  await shop.control('POST', 'customers', luz);
  await app.run('useSignInWithEmailAndPasswordAuthentication', luz);
  await cart().moveToAccount(luz.email);
  expect(cart().orderFormId).not.toBe(before);
  expect(await isAsked()).toMatchObject({ answer: true });
});
