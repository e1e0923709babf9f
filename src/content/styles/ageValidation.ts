/*
 * Styles the sheet that asks for a buyer's age: a scrolling part with the fields and terms, and a
 * foot with the failure text and two buttons. Fields come from the general form field, and the
 * pickers from the address form, which is itself derived from that field. In the card, sheetPanel
 * is spread last, so its values win over the two written before it.
 */
import { colours, sheetPanel, texts, touchSize } from '@/theme/looks';

import { addressForm } from './addressForm';
import { fields } from './fields';
import { button, buttonText, otherButton, otherButtonText } from './noticeBox';
import { centred, checkBox, checkedBox, closeButton, row } from './shared';

/**
 * These four go into the group under their short names as the same objects, not copies. States are
 * thin layers to apply on top: waitingBox changes just the background, and error adds 8 of space
 * below the message.
 */
const { inputContainer: box, input, placeholder: label, validation } = fields['styles.form-field'];
/**
 * Borrows the address form's picker, so changes to its input, icon or list of options show here
 * too. The list's margins are replaced: the form pulls its list up by 12 into the 16 below its
 * select, leaving 4, while the select here adds no such 16, so the list simply takes 4 above.
 */
const select = addressForm['styles.default-register-address'];

/** The question for the age of who buys goods for adults. */
export const ageValidation = {
  'styles.modal-validation-age': {
    card: {
      // Shrinks when the keyboard opens.
      flexShrink: 1,
      marginTop: 16,
      ...sheetPanel,
    },
    close: closeButton,
    scroll: { flexGrow: 0 },
    content: { padding: 16, paddingTop: 20, paddingBottom: 4 },
    title: { ...texts.screenTitle, lineHeight: 24, paddingRight: 32 },
    text: { ...texts.secondary, lineHeight: 18, marginTop: 8 },
    divider: { height: 1, marginVertical: 16, backgroundColor: colours.line },
    subtitle: { ...texts.sectionTitle, marginBottom: 12 },

    label,
    box,
    waitingBox: { backgroundColor: colours.grouped },
    input,
    placeholder: { color: colours.quiet },
    error: { ...validation, marginBottom: 8 },

    containerSelect: box,
    inputSearchDropdown: select.inputSearchDropdown,
    addressFieldPlaceholder: select.addressFieldPlaceholder,
    iconWrapper: select.iconWrapper,
    options: { ...select.containerOptions, marginTop: 4, marginBottom: 0 },
    option: { justifyContent: 'center', minHeight: touchSize, paddingHorizontal: 12 },
    optionText: texts.body,
    chosenOptionText: { ...texts.strong, color: colours.choice },

    date: fields['styles.form-field'].containerPlaceholderBox,
    dateText: texts.body,
    datePlaceholder: { ...texts.body, color: colours.quiet },

    terms: { ...row, marginTop: 4 },
    checkArea: { ...centred, width: touchSize, height: touchSize, marginLeft: -10 },
    checkBox,
    checkedBox,
    termsText: { ...texts.body, flex: 1, lineHeight: 20, paddingTop: 12 },
    termsLink: { color: colours.choice, textDecorationLine: 'underline' },

    foot: {
      gap: 8,
      paddingVertical: 12,
      paddingHorizontal: 16,
      borderTopWidth: 1,
      borderColor: colours.line,
    },
    failure: { ...texts.body, lineHeight: 20, color: '{palette.secondary.red}' },
    buttons: { ...row, gap: 12 },
    cancel: { ...otherButton, flex: 1, paddingHorizontal: 8 },
    cancelText: otherButtonText,
    confirm: { ...button, flex: 1, paddingHorizontal: 8 },
    confirmText: buttonText,
  },
};
