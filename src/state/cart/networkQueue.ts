import { clock, type Clock } from '@/device/clock';

export type Work<Result> = (signal: AbortSignal) => Promise<Result>;

interface Job {
  work: Work<unknown>;
  resolve(result: any): void;
  reject(error: unknown): void;
  attempts: number;
  abort: AbortController;
}

/** Runs the cart's requests one at a time, in their order, and repeats one that fails. */
export class NetworkQueue {
  queue: Job[] = [];
  running = false;
  /** 0 holds the waiting jobs back. */
  concurrency: 0 | 1 = 1;
  readonly maxAttempts = 3;
  readonly baseRetryMs = 500;

  constructor(private readonly clock: Clock) {}

  /** Runs the work when its turn comes. Gives its result, or the error of its last attempt. */
  enqueue<Result>(work: Work<Result>): Promise<Result> {
    return new Promise((resolve, reject) => {
      this.queue.push({ work, resolve, reject, attempts: 0, abort: new AbortController() });
      this.run();
    });
  }

  async run(): Promise<void> {
    if (this.running) return;
    this.running = true;
    while (this.concurrency > 0 && this.queue.length > 0) await this.execute(this.queue.shift()!);
    this.running = false;
  }

  private async execute(job: Job): Promise<void> {
    job.attempts++;
    try {
      job.resolve(await job.work(job.abort.signal));
    } catch (error) {
      if (job.attempts >= this.maxAttempts) {
        job.reject(error);
        return;
      }
      const pause = this.baseRetryMs * job.attempts;
      await new Promise<void>((resolve) => this.clock.setTimeout(resolve, pause));
      this.queue.push(job);
    }
  }

  /** Drops what waits, whose callers get the error "aborted"; what runs goes on. */
  cancelAll(): void {
    for (const job of this.queue.splice(0)) {
      job.abort.abort();
      job.reject(new Error('aborted'));
    }
  }
}

/** The queue of the customer's cart. */
export const networkQueue = new NetworkQueue(clock);
export default networkQueue;
