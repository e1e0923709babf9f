import type { PerformanceTrace } from '@/device/performance';

/** Writes the metrics and stops the trace, while the caller goes on. */
export async function stopTrace(
  trace: PerformanceTrace | undefined,
  writeMetrics: (trace: PerformanceTrace) => void,
): Promise<void> {
  if (!trace) return;
  try {
    writeMetrics(trace);
    await trace.stop();
  } catch (error) {
    console.warn('[perf] Failed to stop trace', error);
  }
}
