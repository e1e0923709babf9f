import { readTime } from '../orders/times';
import type { OpenRule, OpenType } from './types';

/** Whether the rule of a pop-up lets it open now. */
export function checkOpen(openWith: OpenRule = {}, typeOpen?: OpenType): boolean {
  const { active = false, afterDate, beforeDate } = openWith;
  const now = Date.now();
  switch (typeOpen) {
    case 'active':
      return active;
    case 'afterDate':
      return (readTime(afterDate)?.getTime() ?? Infinity) <= now;
    case 'beforeDate':
      return (readTime(beforeDate)?.getTime() ?? -Infinity) >= now;
    default:
      return false;
  }
}
