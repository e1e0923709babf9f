import { changedCart, longestTurn } from '@/device/http/cartTurns';

import { exchange } from '../exchange';
import type { VirtualClock } from './VirtualClock';

const nameOf = (url: string, { method = 'GET', body = '' }: Parameters<typeof exchange>[1] = {}) =>
  /mutation (\w+)/.exec(body)?.[1] ?? `${method} ${url.replace(/^\w+:\/\/[^/]+/, '')}`;

/** The way from a phone to the store and back, which can be long or end anywhere. */
export class Network {
  /** How long requests and answers travel, in milliseconds. */
  travel = { there: 700, back: 700 };
  isOnline = true;
  /** How many requests that began with a connection have got an error or no answer. */
  failures = 0;
  /** How many requests the store is working on. */
  exchanges = 0;
  /**
   * Two changes of one cart were under way at once: on the real platform one undoes the other. Or the app has asked for a
   * cart that is somebody else's by now.
   */
  fault?: Error;
  /** The ids that the platform has given to the carts of others. */
  readonly givenAway = new Set<string>();
  /** When the last change of each cart left that is still under way. */
  private readonly changes = new Map<string, number>();
  private readonly cutOffs = new Set<() => void>();

  constructor(
    private readonly clock: VirtualClock,
    private readonly note: (event: string) => void,
  ) {}

  /** Whether requests or answers are on their way. */
  get isBusy(): boolean {
    return this.cutOffs.size > 0;
  }

  /** Fails all requests that are on their way. */
  cutOff() {
    for (const fail of this.cutOffs) fail();
    this.cutOffs.clear();
  }

  readonly fetch: typeof exchange = async (url, init) => {
    const { there, back } = this.travel;
    const name = nameOf(url, init);
    const hadConnection = this.isOnline;
    let outcome = 'no answer';
    this.note(`→ ${name}`);
    const sent = url + (init?.body ?? '');
    const foreign = [...this.givenAway].find((orderFormId) => sent.includes(orderFormId));
    if (foreign) this.fault ??= new Error(`${name} went to the cart of somebody else`);
    const endChange = this.beginChange(changedCart(url, init ?? {}), name);
    try {
      await this.carry(there);
      this.exchanges++;
      const answer = await exchange(url, init).finally(() => this.exchanges--);
      await this.carry(back);
      outcome = (await answer.text()).includes('"errors":') ? 'errors' : String(answer.status);
      return answer;
    } finally {
      endChange();
      this.note(`← ${name}: ${outcome}`);
      if (hadConnection && outcome !== '200') this.failures++;
    }
  };

  /** Gives the function to call when the change is answered, or lost. */
  private beginChange(orderFormId: string | undefined, name: string): () => void {
    if (!orderFormId) return () => {};
    const { now } = this.clock;
    const before = this.changes.get(orderFormId) ?? -Infinity;
    if (now < before + longestTurn) {
      this.fault ??= new Error(`${name} left before the last change of its cart was over`);
    }
    this.changes.set(orderFormId, now);
    return () => {
      if (this.changes.get(orderFormId) === now) this.changes.delete(orderFormId);
    };
  }

  private carry(ms: number): Promise<void> {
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
}
