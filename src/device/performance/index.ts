/* eslint-disable @typescript-eslint/no-require-imports -- Loaded only where it is linked. */
import { settings } from '../settings';
import type { PerformanceTrace } from './types';

export { preciseNow } from './preciseNow';
export type { PerformanceTrace } from './types';

const vendor = (): typeof import('@react-native-firebase/perf') =>
  require('@react-native-firebase/perf');

const idleTrace: PerformanceTrace = {
  putAttribute() {},
  putMetric() {},
  incrementMetric() {},
  async start() {},
  async stop() {},
};

/** A trace that hasn't started yet. May throw. */
export function newTrace(name: string): PerformanceTrace {
  if (!settings.NORVANTA_FIREBASE) return idleTrace;
  const { getPerformance, trace: create } = vendor();
  const trace = create(getPerformance(), name);
  return {
    putAttribute: (attribute, value) => trace.putAttribute(attribute, value),
    putMetric: (metric, value) => trace.putMetric(metric, value),
    incrementMetric: (metric, by) => trace.incrementMetric(metric, by),
    start: async () => trace.start(),
    stop: async () => trace.stop(),
  };
}
