import { clock } from '@/device/clock';
import { onReachabilityChange } from '@/device/reachability';
import { storage } from '@/device/storage';

import { cartStorage } from './cartStorage';
import { createCartStore } from './createCartStore';
import { networkQueue } from './networkQueue';
import { addToCartFetch } from './requests/addToCartFetch';
import { getOrderFormDataFetch } from './requests/getOrderFormDataFetch';
import { openCart, resumeCart, showCart } from './requests/openCart';
import { ordersSince } from './requests/ordersSince';
import { removeAllItemsToCart } from './requests/removeAllItemsToCart';
import { updateItemsToCartFetch } from './requests/updateItemsToCartFetch';
import { shareCart } from './shareCart';

/** The cart as the customer sees it. It changes at once, and the platform's cart follows. */
export const useCartStore = createCartStore({
  storage: cartStorage(storage),
  clock,
  networkQueue,
  openCart,
  resumeCart,
  showCart,
  ordersSince,
  onReachabilityChange,
  requests: {
    getOrderFormDataFetch,
    addToCartFetch,
    updateItemsToCartFetch,
    removeAllItemsToCart,
  },
});
shareCart(useCartStore);
