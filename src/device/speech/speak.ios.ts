import { AccessibilityInfo } from 'react-native';

import type { speak as onOtherSystems } from './speak';

/**
 * Waits this long, because the screen reader first reads what a press has opened, and cuts off anything said before.
 */
const moment = 500;

/** Texts said a moment ago: when several components say the same at once, it is said once. */
const justSaid = new Set<string>();

export const speak: typeof onOtherSystems = (text) => {
  // The same words may have their line ends elsewhere.
  const words = text.replace(/\s+/g, ' ');
  const timer = setTimeout(() => {
    if (justSaid.has(words)) return;
    justSaid.add(words);
    setTimeout(() => justSaid.delete(words), moment);
    AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: true });
  }, moment);
  return () => clearTimeout(timer);
};
