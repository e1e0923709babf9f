import { readTime } from '../orders/times';
import type { OpenRule, OpenType } from './types';

/** The moment that a document names. One without an offset is meant by Colombia's clocks, wherever the phone is. */
function readMoment(text = ''): number | undefined {
  const [, day, time = '00:00'] = /^(\d{4}-\d\d-\d\d)(?:[T ]([\d:.]+))?$/.exec(text) ?? [];
  return readTime(day ? `${day}T${time}-05:00` : text)?.getTime();
}

/** Whether the rule of a pop-up lets it open now. */
export function checkOpen(openWith: OpenRule = {}, typeOpen?: OpenType): boolean {
  const { active = false, afterDate, beforeDate } = openWith;
  const now = Date.now();
  switch (typeOpen) {
    case 'active':
      return active;
    case 'afterDate':
      return (readMoment(afterDate) ?? Infinity) <= now;
    case 'beforeDate':
      return (readMoment(beforeDate) ?? -Infinity) >= now;
    default:
      return false;
  }
}
