import type { Clock } from '@/device/clock';

interface Timer {
  at: number;
  work: () => void;
}

/** A clock that only a test moves on. Timers run in the order of their times. */
export class VirtualClock implements Clock {
  now = 0;
  private timers = new Set<Timer>();

  setTimeout(work: () => void, ms: number): Timer {
    const timer = { at: this.now + ms, work };
    this.timers.add(timer);
    return timer;
  }

  clearTimeout(timer: unknown): void {
    this.timers.delete(timer as Timer);
  }

  /** Runs the next timer that is due until that time; false when there is none. */
  runNext(until: number): boolean {
    const [next] = [...this.timers].filter(({ at }) => at <= until).sort((a, b) => a.at - b.at);
    if (!next) return false;
    this.timers.delete(next);
    this.now = Math.max(this.now, next.at);
    next.work();
    return true;
  }

  clear(): void {
    this.timers.clear();
  }
}
