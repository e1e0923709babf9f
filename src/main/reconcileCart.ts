import { storage } from '@/device/storage';

/** Element 0 of the address machine's snapshot holds the cart's id as the orderForm cookie carries it. */
const cartIdOfMachine = (snapshot: string | null): string | undefined =>
  snapshot ? JSON.parse(snapshot)?.[0]?.context?.idCart?.replace('__ofid=', '') : undefined;

const cartIdOfStore = (record: string | null): string | undefined =>
  record ? JSON.parse(record)?.state?.orderFormId : undefined;

/** Reads the cart anew from the platform when the cart store and the address machine mean the same one. */
export async function reconcileCart(syncingOrderForm: () => Promise<void>): Promise<void> {
  try {
    const [cart, geo] = await Promise.all([
      storage.getItem('cart-storage'),
      storage.getItem('geoManager-xstate'),
    ]);
    // Neither id yet: null on the one side and undefined on the other mean the same.
    if ((cartIdOfStore(cart) ?? null) === (cartIdOfMachine(geo) ?? null)) await syncingOrderForm();
    else console.log('❌ OrderFormIds do not match, skipping syncingOrderForm');
  } catch (error) {
    console.error('❌ No se pudo recuperar el orderFormId de la máquina:', error);
  }
}
