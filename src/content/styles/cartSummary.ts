/*
 * Styles the bar with the cart's total and its button, together with the looks of what it opens.
 * Both sheet names point at one object, so an edit changes the two alike.
 */
import {
  colours,
  mainButton,
  mainButtonOff,
  mainButtonText,
  mainButtonTextOff,
  shadow,
  texts,
} from '@/theme/looks';

import { guestEmailCard } from './guestEmail';
import { lastCraving } from './lastCraving';
import { spacedRow } from './shared';

/**
 * `totals` may shrink while the button keeps a width of at least 144, so a long amount gives way
 * first. The spreads at the end win over any entry above that has the same name.
 */
const summary = {
  container: {
    paddingHorizontal: 16,
    paddingVertical: 12,
    gap: 8,
    backgroundColor: colours.ground,
    boxShadow: shadow,
  },
  notice: texts.secondary,
  row: { ...spacedRow, gap: 12 },
  totals: { flexShrink: 1 },
  total: texts.screenTitle,
  label: texts.secondary,
  button: { ...mainButton, minWidth: 144 },
  buttonDisabled: mainButtonOff,
  textButton: mainButtonText,
  textButtonDisabled: mainButtonTextOff,
  // What it opens
  ...guestEmailCard,
  ...lastCraving,
};

/** What the cart costs, and the button that leads to the checkout. */
export const cartSummary = {
  'styles.default-cartSummary': summary,
  'styles.vrumo-cartSummary': summary,
};
