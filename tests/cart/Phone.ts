import type { ToastOptions } from '@/framework/toasts/types';
import type { KeptCart } from '@/state/cart/CartStoreState';
import { expressHours } from '@/state/store/testing/expressHours';

import { Disk } from './Disk';
import { Network } from './Network';
import { VirtualClock } from './VirtualClock';

type App = typeof import('./app');
type AnyWork = (...details: any[]) => Promise<any>;

const never = new Promise<never>(() => {});
const turn = () => new Promise<void>((resolve) => setImmediate(resolve));

/** The device that the app's modules get when they are loaded. */
let mockDevice: ReturnType<Phone['connect']>;
jest.mock('@/device/clock', () => ({
  ...jest.requireActual('@/device/clock'),
  clock: mockDevice.clock,
}));
jest.mock('@/device/storage', () => ({ storage: mockDevice.storage('open') }));
jest.mock('@/device/protectedStorage', () => ({
  protectedStorage: mockDevice.storage('protected'),
}));
jest.mock('@/device/http', () => mockDevice.living(jest.requireActual('@/device/http')));
// Requests that wait for others in there end with the app too.
jest.mock('@/device/http/exchange', () => {
  const { exchange, ...rest } = jest.requireActual('@/device/http/exchange');
  return { ...rest, ...mockDevice.living({ exchange }) };
});
jest.mock('@/device/reachability', () => ({
  ...jest.requireActual('@/device/reachability'),
  onReachabilityChange: mockDevice.onReachabilityChange,
  onConnectionReturn: mockDevice.onConnectionReturn,
}));
jest.mock('@/device/appState', () => ({ onAppStateChange: mockDevice.onAppStateChange }));
jest.mock('@/framework/toasts/toastHost', () => ({
  toastHost: { show: mockDevice.show, hide() {}, onFree() {} },
}));

/** Tells the carts apart that wait for a customer. Those whose goods wait for their next cart have no id, but an order. */
export const keysOf = (keptCarts: KeptCart[]): string[] =>
  keptCarts.map(({ orderFormId, salesChannel }, index) => {
    const isAlike = (other: KeptCart) => !other.orderFormId && other.salesChannel === salesChannel;
    const older = keptCarts.slice(index + 1).filter(isAlike).length;
    return orderFormId ?? `none of ${salesChannel}, ${older}`;
  });

/** A customer's phone: the app with a clock, a network and a disk that the test controls. */
export class Phone {
  readonly clock = new VirtualClock();
  readonly network = new Network(this.clock, (event) => this.note(event));
  /** What happened, with the seconds on the clock. */
  readonly journal: string[] = [];
  app!: App;
  /** Is told when the phone shows a notice, and when it begins to synchronize. */
  customer?: { hear(notice: string): void; missNotice(): void; seeSync(): void };
  /**
   * Is called with the id of the cart that the app continues with, and with the one that has waited for its customer, if
   * that has come back with it.
   */
  onCart = (_orderFormId: string, _waited?: string) => {};

  private readonly disk = new Disk();
  private isAlive = false;
  private readonly onReachability = new Set<(connected: boolean) => void>();
  private readonly onReturn = new Set<() => void>();

  private constructor(private readonly storeUrl: string) {
    const { clock } = this;
    Object.assign(globalThis, {
      fetch: this.network.fetch,
      setTimeout: clock.setTimeout.bind(clock),
      clearTimeout: clock.clearTimeout.bind(clock),
    });
  }

  /** A new phone with the app, whose express store takes orders of at most so many units. */
  static async buy(storeUrl: string, productsLimit: number): Promise<Phone> {
    const phone = new Phone(storeUrl);
    await phone.openApp();
    const { send } = phone.app.stateMachines;
    const appSettings = { salesChannel: '5', whiteLabels: [], productsLimit };
    send('settingsStore', 'ADD_SETTINGS', { appSettings });
    send('settingsStore', 'AVAILABLE_VRUMO', { isVrumo: true });
    await phone.finish(phone.cart.getState().ensureCart());
    return phone;
  }

  get cart() {
    return this.app.useCartStore;
  }

  note(event: string) {
    this.journal.push(`${(this.clock.now / 1000).toFixed(1).padStart(6)}  ${event}`);
  }

  /** The device for one run of the app. Once that has ended, nothing more is received, written or shown. */
  connect() {
    let isAlive = true;
    const subscribe =
      <Listener>(listeners: Set<Listener>) =>
      (listener: Listener) => {
        listeners.add(listener);
        return () => void listeners.delete(listener);
      };
    const alive =
      (work: AnyWork): AnyWork =>
      async (...details) => {
        if (!isAlive) return never;
        try {
          return await work(...details);
        } finally {
          if (!isAlive) await never;
        }
      };
    const living = <Works extends object>(works: Works) =>
      Object.fromEntries(Object.entries(works).map(([name, work]) => [name, alive(work)]));
    const subscribeToReachability = subscribe(this.onReachability);
    return {
      end: () => {
        isAlive = false;
      },
      living,
      clock: {
        setTimeout: (work: () => void, ms: number) =>
          this.clock.setTimeout(() => isAlive && work(), ms),
        clearTimeout: (timer: unknown) => this.clock.clearTimeout(timer),
      },
      storage: (part: string) => living(this.disk.storage(part)),
      onReachabilityChange: (listener: (connected: boolean) => void) => {
        listener(this.network.isOnline);
        return subscribeToReachability(listener);
      },
      onConnectionReturn: subscribe(this.onReturn),
      onAppStateChange: subscribe(new Set()),
      show: ({ text1, text2 }: ToastOptions) => {
        if (!isAlive) return;
        const notice = text1 ?? text2 ?? '';
        this.note(`"${notice}"`);
        this.customer?.hear(notice);
      },
    };
  }

  private async openApp() {
    mockDevice = this.connect();
    this.isAlive = true;
    jest.isolateModules(() => {
      this.app = jest.requireActual('./app');
    });
    const {
      commerceConfig,
      machine,
      machineActions,
      restoreMachines,
      saveSnapshot,
      startMachines,
    } = this.app;
    commerceConfig.variables.domain = this.storeUrl;
    this.cart.subscribe(({ isSyncing, orderFormId, keptCarts }, before) => {
      if (orderFormId && orderFormId !== before.orderFormId) {
        const keys = keysOf(keptCarts);
        this.onCart(
          orderFormId,
          keysOf(before.keptCarts).find((key) => !keys.includes(key)),
        );
      }
      if (isSyncing && !before.isSyncing) this.customer?.seeSync();
    });
    this.app.watchSession();
    this.comeBack();
    await restoreMachines({ machine, machineActions });
    const host = startMachines({ machine, machineActions });
    for (const [name, running] of host.machines) {
      saveSnapshot(name, running.state());
      running.onTransition((state) => saveSnapshot(name, state));
    }
    this.app.useCmsConfigStore.getState().setContext(expressHours());
    await this.settle();
  }

  private kill() {
    this.isAlive = false;
    mockDevice.end();
    this.clock.clear();
    this.onReachability.clear();
    this.onReturn.clear();
    this.network.cutOff();
    this.disk.onWrite = () => {};
  }

  /** What the app does at its start and whenever it returns to the foreground. */
  comeBack() {
    this.app.reconcileCart(this.cart.getState().syncingOrderForm);
  }

  /** Closes the app and opens it again, after what happens `meanwhile`. */
  async restart(meanwhile?: () => Promise<void>) {
    await this.settle();
    this.kill();
    await this.settle();
    await meanwhile?.();
    await this.openApp();
  }

  /** Signs out. The app then opens the main store's home, which opens a cart. */
  async signOut() {
    const { forgetCustomer, stateMachines } = this.app;
    stateMachines.send('authentication', 'LOGOUT');
    await this.finish(forgetCustomer());
    stateMachines.send('geoManager', 'RESET');
    stateMachines.send('settingsStore', 'SWITCH_STORE', { norvanta: true });
    await this.settle();
  }

  setOnline(isOnline: boolean) {
    const isBack = isOnline && !this.network.isOnline;
    this.network.isOnline = isOnline;
    if (!isOnline) this.network.cutOff();
    for (const listener of this.onReachability) listener(isOnline);
    if (isBack) for (const listener of this.onReturn) listener();
  }

  /** Runs everything that is due without the clock moving on. */
  async settle() {
    for (let quiet = 0; quiet < 4; quiet++) {
      await turn();
      if (this.network.exchanges > 0 || this.clock.runNext(this.clock.now)) quiet = -1;
    }
    if (this.network.fault) throw this.network.fault;
  }

  async pass(ms: number) {
    const until = this.clock.now + ms;
    await this.settle();
    while (this.clock.runNext(until)) await this.settle();
    this.clock.now = until;
  }

  /** Waits for the work, and gives its result; nothing if the app is closed before that. */
  async finish<Result>(work: Promise<Result>): Promise<Result | undefined> {
    let isDone = false;
    work.finally(() => (isDone = true));
    await this.settle();
    while (!isDone && this.isAlive) await this.pass(100);
    return isDone ? work : undefined;
  }

  /** Chooses a service without waiting for the answer, so that the customer can go on meanwhile. */
  chooseService(uniqueId: string, service: string | undefined) {
    this.cart.getState().chooseOffering(uniqueId, service, (change) => {
      const line = `${change.orderFormId}/items/${change.positionProduct}`;
      const what = change.isWanted ? '' : `/${change.offeringId}/remove`;
      return this.post(`${line}/offerings${what}`, { id: change.offeringId });
    });
  }

  /** Writes a note about the order, which the app sends once the customer has paused. */
  writeNote(text: string) {
    const useObservationOrder = async ({ env, value }: any) => {
      const sent = await this.post(`${env.orderFormId}/attachments/openTextField`, { value });
      return sent.came === 'answer' ? { useObservationOrder: sent.answer } : null;
    };
    this.app.writeNote(text, { useObservationOrder });
  }

  /** Changes a cart as the hooks of screens do. */
  private post(path: string, body: object) {
    const { ask, commerceConfig, httpRequest, readJson } = this.app;
    return ask(async (signal) => {
      const answer = await httpRequest(
        `${commerceConfig.variables.domain}/api/checkout/pub/orderForm/${path}`,
        {
          method: 'POST',
          headers: { 'Content-Type': 'application/json' },
          body: JSON.stringify(body),
          signal,
        },
      );
      return readJson(answer);
    });
  }

  /** Changes stores, unless the system closes the app before. */
  switchStore(writes?: number) {
    return this.closeAfter(writes, () => this.app.changeStore(!this.app.isExpressActive(), {}));
  }

  /** Does something. The system closes the app after so many writes, if it isn't done before, and it is opened again. */
  async closeAfter(writes = Infinity, work: () => Promise<unknown>) {
    this.disk.onWrite = () => {
      if (--writes === 0) this.kill();
    };
    await this.finish(work());
    this.disk.onWrite = () => {};
    if (this.isAlive) return;
    this.note('the app was closed');
    this.customer?.missNotice();
    await this.settle();
    await this.openApp();
  }
}
