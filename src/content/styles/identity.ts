/*
 * Style sheets for the access code a customer types in, and for the two dialogs around it: leaving
 * the verification and failing it. Most looks are borrowed from the sign-in step, the address form
 * and the common notice box, so changes there show here as well. In the access code sheet the
 * order matters: `signInStep` is spread in the middle, so it replaces entries of the same name
 * above it, while those below it, such as `input`, replace its own.
 */
import { colours, sheetPanel, texts, touchSize } from '@/theme/looks';

import { addressForm } from './addressForm';
import { notice, otherButton, otherButtonText } from './noticeBox';
import { centred, closeButton, row } from './shared';
import { signInStep } from './signIn';

/**
 * Lends the drop-down of the access code sheet its box, search input, icon, options and
 * placeholder, so that it looks like the one of the address form. The text of a chosen value comes
 * from `signInStep.labelText` instead.
 */
const select = addressForm['styles.default-register-address'];
/**
 * Sets the font family and nothing else, so it has to come after `texts.body` in a spread; the
 * size stays that of the body text.
 */
const bold = { fontFamily: '{fonts.primary.bold}' };

/**
 * What both dialogs share. Each spreads it first and adds its own buttons: two for leaving, one
 * for a failure.
 */
const question = {
  overlay: notice.overlay,
  content: notice.modalContainer,
  closeContainer: closeButton,
  close: { ...centred, width: touchSize, height: touchSize },
  title: notice.title,
  description: notice.contentText,
};

/** How customers prove who they are. */
export const identity = {
  'styles.access-code-styles': {
    overlayModalAccessCode: {},
    contentModalAccessCode: {
      // Shrinks when the keyboard opens.
      flexShrink: 1,
      marginTop: 16,
      ...sheetPanel,
    },
    head: { ...row, alignItems: 'center', minHeight: touchSize, paddingHorizontal: 4 },
    back: { ...row, alignItems: 'center', minHeight: touchSize, paddingRight: 12 },
    backText: { ...texts.body, ...bold, color: colours.choice },
    close: { ...centred, width: touchSize, height: touchSize, marginLeft: 'auto' },
    scroll: { flexShrink: 1, flexGrow: 1 },
    scrollContent: { paddingHorizontal: 16, paddingBottom: 8 },
    title: texts.screenTitle,
    text: { ...texts.body, lineHeight: 20, marginTop: 4, color: colours.quiet },

    ...signInStep,
    input: { ...signInStep.input, fontFamily: '{fonts.primary.semiBold}' },
    emptyInput: { ...signInStep.input, color: colours.quiet },
    containerDropDown: {},
    addressFieldText: signInStep.labelText,
    addressFieldPlaceholder: select.addressFieldPlaceholder,
    containerSelect: select.containerSelect,
    inputSearchDropdown: select.inputSearchDropdown,
    iconWrapper: select.iconWrapper,
    containerOptions: select.containerOptions,
    textOption: select.textOption,

    sentTo: { ...texts.body, lineHeight: 20, marginTop: 16 },
    bold,
    resend: { justifyContent: 'center', minHeight: touchSize },
    resendText: { ...texts.body, ...bold, color: colours.choice },
    waitText: { ...texts.body, color: colours.quiet, fontVariant: ['tabular-nums'] },
    attempts: { ...texts.body, marginBottom: 8 },

    foot: {
      gap: 8,
      paddingVertical: 12,
      paddingHorizontal: 16,
      borderTopWidth: 1,
      borderColor: colours.line,
    },
    message: { ...texts.body, lineHeight: 20, color: '{palette.secondary.red}' },
  },
  'styles.exitVerificationModal': {
    ...question,
    iconContainer: centred,
    firstButton: notice.buttonAcept,
    firstButtonText: notice.textAceptButton,
    secondButton: otherButton,
    secondButtonText: otherButtonText,
  },
  'styles.failedVerificationModal': {
    ...question,
    bold: { ...bold, color: colours.text },
    button: notice.buttonAcept,
    buttonText: notice.textAceptButton,
  },
};
