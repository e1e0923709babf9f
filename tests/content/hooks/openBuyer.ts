import { toastHost } from '@/framework/toasts/toastHost';
import { makeDeliveryAddress } from '@/state/address/makeDeliveryAddress';
import { home } from '@/state/address/testing/addresses';
import { useCartStore } from '@/state/cart/useCartStore';
import { openExpress } from '@/state/store/testing/openExpress';

import { openApp, type TestedApp } from './openApp';
import { ana } from './openShop';

/** The app of Ana, who has signed in and said where she lives. Her cart is empty, and the express store is open. */
export async function openBuyer(url: string): Promise<TestedApp> {
  toastHost.hide();
  const cart = useCartStore.getState();
  cart.saveOrderFormId(undefined);
  await cart.forgetCustomer();
  const app = await openApp(url);
  openExpress();
  await app.run('useSignInWithEmailAndPasswordAuthentication', ana);
  await makeDeliveryAddress(home);
  return app;
}
