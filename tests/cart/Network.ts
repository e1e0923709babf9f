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
  private readonly cutOffs = new Set<() => void>();

  constructor(
    private readonly clock: VirtualClock,
    private readonly note: (event: string) => void,
  ) {}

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
    try {
      await this.carry(there);
      this.exchanges++;
      const answer = await exchange(url, init).finally(() => this.exchanges--);
      await this.carry(back);
      outcome = (await answer.text()).includes('"errors":') ? 'errors' : String(answer.status);
      return answer;
    } finally {
      this.note(`← ${name}: ${outcome}`);
      if (hadConnection && outcome !== '200') this.failures++;
    }
  };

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
