import type { ownWords as onPhones } from './ownWords';

/** Browsers let screen readers pass over the label of a mere text, but not that of a picture. */
export const ownWords: typeof onPhones = { role: 'img' };
