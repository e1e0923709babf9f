import type { ToastOptions } from '@/framework/toasts/types';

import { describeLeftOut, type Purchase } from '../cart/describeLeftOut';

/** Says of a list that all went well only where nothing stayed out. */
export const describePurchase = (purchase: Purchase): ToastOptions & { text2: string } =>
  describeLeftOut(purchase, 'No pudimos agregar tu lista') ??
  (purchase.added > 0
    ? { type: 'add', text2: 'Todos los productos de la lista fueron agregados a tu carrito' }
    : { type: 'success', text2: 'Tu lista ya está agregada!' });
