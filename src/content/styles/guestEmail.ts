/*
 * Styles the sheet that asks a guest for an e-mail address, and the form in it. In both, the
 * content may grow to fill the sheet and an automatic top margin takes up the free height, which
 * pushes the buttons to the bottom. Without `flexGrow: 1` on the content, they would stand right
 * below the text.
 */
import { sheetPanel, texts, touchSize } from '@/theme/looks';

import { button, buttonText, otherButton, otherButtonText } from './noticeBox';
import { closeButton } from './shared';
import { signInStep } from './signIn';

/**
 * Its minimum height matches that of `guestBack`, so the two buttons look alike in size.
 */
const wideButton = { ...button, minHeight: touchSize + 4 };

/** The question for a guest's e-mail address, for the sheets of the cart's summary. */
export const guestEmailCard = {
  guest: {
    flexGrow: 0,
    ...sheetPanel,
  },
  guestContent: { flexGrow: 1, paddingTop: 28, paddingHorizontal: 16 },
  guestClose: closeButton,
  guestTitle: { ...texts.screenTitle, lineHeight: 24, marginBottom: 16, textAlign: 'center' },
  guestText: { ...texts.body, lineHeight: 22, marginBottom: 28, textAlign: 'center' },
  guestSignIn: { ...wideButton, marginTop: 'auto' },
  guestSignInText: buttonText,
  guestBack: { ...otherButton, minHeight: touchSize + 4, marginTop: 12 },
  guestBackText: otherButtonText,
};

/** The form in that question. */
export const guestEmail = {
  'styles.validate-guest-email': {
    ...signInStep,
    form: { flexGrow: 1 },
    button: { ...signInStep.button, marginTop: 'auto' },
  },
};
