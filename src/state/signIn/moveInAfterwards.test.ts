import { openApp, type TestedApp } from '../../../tests/content/hooks/openApp';
import { ana, openShop } from '../../../tests/content/hooks/openShop';
import { cookieJar } from '@/device/cookies';
import { commerceConfig } from '@/framework/config/commerceConfig';

import { makeDeliveryAddress } from '../address/makeDeliveryAddress';
import { home } from '../address/testing/addresses';
import { getOrderFormDataFetch } from '../cart/requests/getOrderFormDataFetch';
import { useCartStore } from '../cart/useCartStore';
import { handleFocus } from '../customer/handleFocus';
import { tokenStore } from '../token/tokenStore';

const shop = openShop();
const cart = useCartStore.getState;
let app: TestedApp;

beforeEach(async () => {
  await cart().forgetCustomer();
  app = await openApp(shop.url);
});

const isKnownToPlatform = async () =>
  'VtexIdclientAutCookie' in (await cookieJar.get(commerceConfig.variables.domain));

const recover = async () => {
  await app.run('useStartRecoverPasswordWithOTP', { input: ana.email });
  await app.run('useStartValidateCodeOTP', { accesskey: await shop.readCode() });
};

test.each<[string, () => Promise<unknown>]>([
  ['a password', () => app.run('useSignInWithEmailAndPasswordAuthentication', { ...ana })],
  [
    'a new password',
    async () => {
      await recover();
      await app.run('useRedefinePassword', { newPassword: 'Papaya-43' });
    },
  ],
])('who signs in with %s at the platform itself takes along cart and address', async (_, enter) => {
  await tokenStore.write({ accessToken: "an earlier customer's", refreshToken: 'too' });
  await makeDeliveryAddress(home);
  await cart().addItem({ id: '9001', quantity: 2 });
  await cart().settle();
  const { orderFormId } = cart();

  await enter();
  expect(app.state('authentication').value).toBe('authorized');
  expect(await tokenStore.read('accessToken')).toBeNull();
  expect(cart().orderFormId).not.toBe(orderFormId);
  await cart().settle();
  const { items, shippingData } = await getOrderFormDataFetch(cart().orderFormId!);
  expect(items).toMatchObject([{ id: '9001', quantity: 2 }]);
  expect(shippingData?.address?.street).toBe(home.street);
});

test('who leaves a recovery before they have chosen a password is a guest at the home', async () => {
  await recover();
  expect(await isKnownToPlatform()).toBe(true);
  await handleFocus(app.hooks);
  expect(await isKnownToPlatform()).toBe(false);
});
