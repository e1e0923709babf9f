import { isRestored } from '@/framework/machines/snapshots';
import { onMachinesStart, stateMachines } from '@/framework/machines/stateMachines';

import { isSignedIn } from '../session/isSignedIn';
import { onSignOut } from '../session/onSignOut';
import { signedInUser } from '../session/signedInUser';
import { activeSalesChannel, expressChannel } from '../store/activeSalesChannel';
import type { createCartStore } from './createCartStore';
import { isKeptFor } from './keptCarts';

/**
 * Two machines know of the cart: the address machine has its id, the settings machine the store where the customer
 * shops. They are told here of every cart, so whoever opens, adopts or leaves one only has to tell the store. What
 * they have stored can be older than the cart when the app was closed in between: the cart is right, for it has the
 * products. The address machine forgets the id by itself when the customer signs out, and so does the store.
 */
export function shareCart(store: ReturnType<typeof createCartStore>): void {
  function tell() {
    const { orderFormId, salesChannel } = store.getState();
    const idCart = orderFormId ? `__ofid=${orderFormId}` : null;
    const known = stateMachines.getData('geoManager');
    if (known && known.context.idCart !== idCart) {
      stateMachines.send('geoManager', 'SET-CART-ID', { idCart });
    }
    // A first cart belongs to the store where the customer is, and must say so before they change to the other one.
    if (known && orderFormId && !salesChannel) {
      store.setState({ salesChannel: activeSalesChannel() });
    }
    if (salesChannel && salesChannel !== activeSalesChannel()) {
      const vrumo = salesChannel === expressChannel;
      stateMachines.send('settingsStore', 'SWITCH_STORE', { vrumo, norvanta: !vrumo });
    }
  }
  store.subscribe(({ orderFormId, salesChannel }, before) => {
    if (orderFormId !== before.orderFormId || salesChannel !== before.salesChannel) tell();
  });
  onMachinesStart((machines) => {
    // Products that wait for a cart have a store too.
    const { orderFormId, salesChannel, syncingOrderForm } = store.getState();
    const before = stateMachines.getData('geoManager')?.context.idCart;
    if (orderFormId || salesChannel) tell();
    // The start reads the cart only if the address machine had stored its id too.
    if (orderFormId && before !== `__ofid=${orderFormId}`) syncingOrderForm();
    // The customer can be moved to the express store only once the settings know it.
    machines.machine('settingsStore')?.onTransition((_, { type }) => {
      if (type === 'ADD_SETTINGS') tell();
    });
  });
  onMachinesStart(async (machines) => {
    machines.machine('authentication')?.onTransition(({ value }) => {
      const { isCustomers, keptCarts } = store.getState();
      if (value === 'authorized' && !isCustomers) {
        const email = signedInUser()?.email;
        // The kept carts may be somebody else's.
        store.setState({
          isCustomers: true,
          keptCarts: keptCarts.filter((cart) => isKeptFor(cart, email)),
        });
      }
    });
    await store.getState().restored();
    const { isCustomers, forgetCustomer, resumeFor } = store.getState();
    // The app was closed while the customer signed out.
    if (isCustomers && !isSignedIn() && isRestored('authentication')) forgetCustomer();
    resumeFor(signedInUser()?.email);
  });
  onSignOut(() => store.getState().forgetCustomer());
}
