import type { OpenRule, OpenType } from './types';

/**
 * The moment that a document names, or else NaN, which is neither before nor after any other. One without an offset is
 * meant by Colombia's clocks, wherever the phone is.
 */
function momentOf(text = ''): number {
  const [, day, time = '00:00'] = /^(\d{4}-\d\d-\d\d)(?:[T ]([\d:.]+))?$/.exec(text) ?? [];
  return Date.parse(day ? `${day}T${time}-05:00` : text);
}

/** Whether the rule of a pop-up lets it open now. */
export function checkOpen(openWith?: OpenRule | null, typeOpen?: OpenType): boolean {
  const { active, afterDate, beforeDate } = openWith ?? {};
  const now = Date.now();
  switch (typeOpen) {
    case 'active':
      return !!active;
    case 'afterDate':
      return momentOf(afterDate) <= now;
    case 'beforeDate':
      return momentOf(beforeDate) >= now;
    default:
      return false;
  }
}
