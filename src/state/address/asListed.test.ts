import { openApp } from '../../../tests/content/hooks/openApp';
import { ana, openShop } from '../../../tests/content/hooks/openShop';

import { getOrderFormDataFetch } from '../cart/requests/getOrderFormDataFetch';
import { useCartStore } from '../cart/useCartStore';
import { openExpress } from '../store/testing/openExpress';
import { changeStore } from '../storeSwitch/changeStore';
import { makeDeliveryAddress } from './makeDeliveryAddress';
import { home } from './testing/addresses';

const shop = openShop();

test('a place that a guest has given and their profile has too stands once in each of their carts', async () => {
  const app = await openApp(shop.url);
  openExpress();
  await makeDeliveryAddress({ ...home, ...ana.addresses[0] });
  await app.run('useSignInWithEmailAndPasswordAuthentication', ana);
  const listed = async () => {
    const { shippingData } = await getOrderFormDataFetch(useCartStore.getState().orderFormId!);
    return shippingData?.availableAddresses?.map(({ street }) => street);
  };
  const { street } = ana.addresses[0]!;
  expect(await listed()).toEqual([street]);
  expect(await changeStore(true, app.hooks)).toBe(true);
  expect(await listed()).toEqual([street]);
});
