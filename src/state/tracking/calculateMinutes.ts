import { readTime } from '../orders/times';
import type { CourierStatus } from './courier';

type Step = Pick<CourierStatus, 'start_date' | 'end_date'>;

/** The whole minutes from the start of an order's first step to the end of its last. Only finished steps count. */
export function calculateMinutes(steps: Step[] | Record<string, Step>): number {
  const done = Object.values(steps).flatMap((step) => {
    const [start, end] = [readTime(step?.start_date), readTime(step?.end_date)];
    return start && end ? { start: start.getTime(), end: end.getTime() } : [];
  });
  if (!done.length) return 0;
  const start = Math.min(...done.map((step) => step.start));
  const end = Math.max(...done.map((step) => step.end));
  return Math.floor((end - start) / 60_000);
}
