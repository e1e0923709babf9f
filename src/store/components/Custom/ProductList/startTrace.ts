import { newTrace } from '@/device/performance';

const warn = (error: unknown) => console.warn('[perf] A trace failed', error);

/** Measures until the function that it gives is called, once or more often. */
export function startTrace(name: string): () => void {
  try {
    const trace = newTrace(name);
    trace.start().catch(warn);
    let runs = true;
    return () => {
      if (runs) trace.stop().catch(warn);
      runs = false;
    };
  } catch (error) {
    warn(error);
    return () => {};
  }
}
