import { tellStoreServer } from '../storeServerReports';
import type { PerformanceTrace } from './types';

export { preciseNow } from './preciseNow';
export type { PerformanceTrace } from './types';

export function newTrace(name: string): PerformanceTrace {
  const attributes: Record<string, string> = {};
  const metrics: Record<string, number> = {};
  return {
    putAttribute: (attribute, value) => void (attributes[attribute] = value),
    putMetric: (metric, value) => void (metrics[metric] = value),
    incrementMetric: (metric, by) => void (metrics[metric] = (metrics[metric] ?? 0) + by),
    async start() {},
    async stop() {
      tellStoreServer('performance', { name, attributes, metrics });
    },
  };
}
