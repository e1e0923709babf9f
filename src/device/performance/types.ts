export interface PerformanceTrace {
  putAttribute(name: string, value: string): void;
  putMetric(name: string, value: number): void;
  incrementMetric(name: string, by: number): void;
  start(): Promise<void>;
  stop(): Promise<void>;
}
