import { toastHost } from '@/framework/toasts/toastHost';

import { storage } from '@/device/storage';
import { saveSnapshot } from '@/framework/machines/snapshots';
import { startMachine } from '@/framework/machines/startMachine';
import { reconcileCart } from '@/main/reconcileCart';
import { cartStorage } from '@/state/cart/cartStorage';
import { createCartStore } from '@/state/cart/createCartStore';
import { NetworkQueue } from '@/state/cart/networkQueue';
import { addToCartFetch } from '@/state/cart/requests/addToCartFetch';
import { getOrderFormDataFetch } from '@/state/cart/requests/getOrderFormDataFetch';
import { removeAllItemsToCart } from '@/state/cart/requests/removeAllItemsToCart';
import { updateItemsToCartFetch } from '@/state/cart/requests/updateItemsToCartFetch';
import { machine } from '@/state/machines/machine';
import { machineActions } from '@/state/machines/machineActions';
import { createCartFetch } from '@/state/session/createCartFetch';
import type { SettingsStoreContext } from '@/state/store/types';

import { Network } from './Network';
import { VirtualClock } from './VirtualClock';

type Store = ReturnType<typeof createCartStore>;

const never = new Promise<never>(() => {});
const turn = () => new Promise<void>((resolve) => setImmediate(resolve));

const start = (name: 'settingsStore' | 'geoManager') => {
  const running = startMachine(machine[name], machineActions[name]);
  running.onTransition((state) => saveSnapshot(name, state));
  return running;
};

/** A customer's phone: the app's cart on a clock, a network and a storage that a test rules. */
export class Phone {
  readonly clock = new VirtualClock();
  readonly network = new Network(this.clock, (event) => this.note(event));
  /** What happened, with the seconds on the clock. */
  readonly journal: string[] = [];
  cart!: Store;
  /** Notices what the phone says, and when it begins to synchronize. */
  customer?: { hear(notice: string): void; seeSync(): void };

  private onReachability: (connected: boolean) => void = () => {};
  private kill = () => {};
  private readonly settings = start('settingsStore');
  private readonly addresses = start('geoManager');

  constructor(expressLimit: number) {
    globalThis.fetch = this.network.fetch as typeof fetch;
    jest.mocked(toastHost.show).mockImplementation(({ text1, text2 }) => {
      const notice = text1 ?? text2 ?? '';
      this.note(`"${notice}"`);
      this.customer?.hear(notice);
    });
    this.settings.send({
      type: 'ADD_SETTINGS',
      appSettings: { salesChannel: '5', whiteLabels: [], productsLimit: expressLimit },
    });
    this.openApp();
  }

  note(event: string) {
    this.journal.push(`${(this.clock.now / 1000).toFixed(1).padStart(6)}  ${event}`);
  }

  private openApp() {
    let isAlive = true;
    this.kill = () => (isAlive = false);
    /** A dead app hears nothing and writes nothing. */
    const living =
      <Arguments extends unknown[], Result>(work: (...args: Arguments) => Promise<Result>) =>
      async (...args: Arguments): Promise<Result> => {
        if (!isAlive) return never;
        try {
          return await work(...args);
        } finally {
          if (!isAlive) await never;
        }
      };
    this.cart = createCartStore({
      clock: this.clock,
      networkQueue: new NetworkQueue(this.clock),
      storage: cartStorage({
        getItem: living(storage.getItem),
        setItem: living(storage.setItem),
        removeItem: living(storage.removeItem),
        setItems: living(storage.setItems),
      }),
      requests: {
        getOrderFormDataFetch: living(getOrderFormDataFetch),
        addToCartFetch: living(addToCartFetch),
        updateItemsToCartFetch: living(updateItemsToCartFetch),
        removeAllItemsToCart: living(removeAllItemsToCart),
      },
      openCart: living(async () => (await createCartFetch(this.isExpress ? 5 : 1)).orderFormId),
      onReachabilityChange: (listener) => {
        this.onReachability = listener;
        listener(this.network.isOnline);
      },
    });
    this.cart.subscribe(({ isSyncing, orderFormId }, before) => {
      if (isSyncing && !before.isSyncing) this.customer?.seeSync();
      if (orderFormId === before.orderFormId) return;
      const idCart = orderFormId ? `__ofid=${orderFormId}` : null;
      this.addresses.send({ type: 'SET-CART-ID', idCart });
    });
    this.comeBack();
  }

  /** What the app does at its start and whenever it returns to the foreground. */
  comeBack() {
    reconcileCart(this.cart.getState().syncingOrderForm);
  }

  async restart() {
    await this.settle();
    this.kill();
    this.clock.clear();
    this.network.cutOff();
    await this.settle();
    this.openApp();
  }

  setOnline(isOnline: boolean) {
    this.network.isOnline = isOnline;
    if (!isOnline) this.network.cutOff();
    this.onReachability(isOnline);
  }

  /** Lets everything happen that needs no time on the clock. */
  async settle() {
    for (let quiet = 0; quiet < 4; quiet++) {
      await turn();
      if (this.network.exchanges > 0 || this.clock.runNext(this.clock.now)) quiet = -1;
    }
  }

  async pass(ms: number) {
    const until = this.clock.now + ms;
    await this.settle();
    while (this.clock.runNext(until)) await this.settle();
    this.clock.now = until;
  }

  async finish<Result>(work: Promise<Result>): Promise<Result> {
    let isDone = false;
    work.finally(() => (isDone = true));
    await this.settle();
    while (!isDone) await this.pass(100);
    return work;
  }

  get isExpress() {
    return !!this.context.settings[1]?.active;
  }

  private get context() {
    return this.settings.state().context as unknown as SettingsStoreContext;
  }

  /** The store switch, as far as it concerns the cart. */
  async switchStore() {
    const { setContextStorage, saveOrderFormId, clearCart } = this.cart.getState();
    setContextStorage(this.context);
    const toExpress = !this.isExpress;
    await this.openCart(toExpress ? 5 : 1, saveOrderFormId);
    clearCart();
    this.settings.send({ type: 'SWITCH_STORE', vrumo: toExpress, norvanta: !toExpress });
    await this.settle();
  }

  async openCart(sc: number, saveOrderFormId = this.cart.getState().saveOrderFormId) {
    const { orderFormId } = await this.finish(createCartFetch(sc));
    if (!orderFormId) throw new Error('The test needs a cart');
    saveOrderFormId(orderFormId);
  }
}
