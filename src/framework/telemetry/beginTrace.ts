import { newTrace } from '@/device/performance';

/** Measures until the function that it gives is called, once or more often. A failure never stands in the way. */
export function beginTrace(name: string, attributes: Record<string, string> = {}): () => void {
  const warn = (what: 'start' | 'stop') => (error: unknown) =>
    console.warn(`[perf] Failed to ${what} ${name} trace`, error);
  try {
    const trace = newTrace(name);
    for (const [attribute, value] of Object.entries(attributes)) {
      trace.putAttribute(attribute, value);
    }
    trace.start().catch(warn('start'));
    let runs = true;
    return () => {
      if (runs) trace.stop().catch(warn('stop'));
      runs = false;
    };
  } catch (error) {
    warn('start')(error);
    return () => {};
  }
}
