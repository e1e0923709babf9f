export interface PerformanceTrace {
  putAttribute(name: string, value: string): void;
  putMetric(name: string, value: number): void;
  incrementMetric(name: string, by: number): void;
  start(): Promise<void>;
  stop(): Promise<void>;
}

/** A trace that hasn't started yet. May throw. */
export declare function newTrace(name: string): PerformanceTrace;
/** Milliseconds with a fraction, from a clock that never jumps. */
export declare function preciseNow(): number;
