import Toast from 'react-native-toast-message';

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

import { exchange } from './exchange';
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
  /** How long requests and answers travel, in milliseconds. */
  travel = { there: 0, back: 0 };
  cart!: Store;

  isOnline = true;
  private listener: (connected: boolean) => void = () => {};
  private cutOffs = new Set<() => void>();
  private exchanges = 0;
  private kill = () => {};
  private readonly settings = start('settingsStore');
  private readonly addresses = start('geoManager');

  constructor(expressLimit: number) {
    globalThis.fetch = this.fetch as typeof fetch;
    this.settings.send({
      type: 'ADD_SETTINGS',
      appSettings: { salesChannel: '5', whiteLabels: [], productsLimit: expressLimit },
    });
    this.openApp();
  }

  private fetch = async (url: string, init: object): Promise<Response> => {
    const { there, back } = this.travel;
    await this.onTheWay(there);
    this.exchanges++;
    const answer = await exchange(url, init).finally(() => this.exchanges--);
    await this.onTheWay(back);
    return answer;
  };

  /** Takes its time, and fails when the connection ends before. */
  private onTheWay(ms: number): Promise<void> {
    return new Promise((resolve, reject) => {
      const fail = () => reject(new Error('Network request failed'));
      if (!this.isOnline) return fail();
      this.cutOffs.add(fail);
      const arrive = () => {
        this.cutOffs.delete(fail);
        resolve();
      };
      if (ms > 0) this.clock.setTimeout(arrive, ms);
      else arrive();
    });
  }

  private cutOff() {
    for (const fail of this.cutOffs) fail();
    this.cutOffs.clear();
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
      onReachabilityChange: (listener) => {
        this.listener = listener;
        listener(this.isOnline);
      },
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
    this.cutOff();
    await this.settle();
    this.openApp();
  }

  setOnline(isOnline: boolean) {
    this.isOnline = isOnline;
    if (!isOnline) this.cutOff();
    this.listener(isOnline);
  }

  /** Lets everything happen that needs no time on the clock. */
  async settle() {
    for (let quiet = 0; quiet < 4; quiet++) {
      await turn();
      if (this.exchanges > 0 || this.clock.runNext(this.clock.now)) quiet = -1;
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
    this.addresses.send({ type: 'SET-CART-ID', idCart: `__ofid=${orderFormId}` });
  }

  /** The notices shown since the last call. */
  notices(): string[] {
    const show = jest.mocked(Toast.show);
    const texts = show.mock.calls.map(([{ text1, text2 }]) => text1 ?? text2 ?? '');
    show.mockClear();
    return texts;
  }
}
