import { AccessibilityInfo } from 'react-native';

import type { speak as onOtherSystems } from './speak';

/** What a press opens is read first, and would cut off anything that is said before it. */
const moment = 500;

/** What several places say at once is said once. */
const justSaid = new Set<string>();

export const speak: typeof onOtherSystems = (text) => {
  // A toast may have its lines broken where a field doesn't.
  const words = text.replace(/\s+/g, ' ');
  const timer = setTimeout(() => {
    if (justSaid.has(words)) return;
    justSaid.add(words);
    setTimeout(() => justSaid.delete(words), moment);
    AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: true });
  }, moment);
  return () => clearTimeout(timer);
};
