import { colours, mainButtonOff, mainButtonTextOff, texts, touchSize } from '@/theme/looks';

import { fields } from './fields';
import { button, buttonText, notice, otherButton, otherButtonText } from './noticeBox';
import { centred, checkBox, checkedBox } from './shared';

const field = fields['styles.form-field'];
/** Where the text beside a box to tick begins. */
const besideBox = checkBox.width + 12;

/** A step into an account: its fields one under the other, and the button that leads on. */
export const signInStep = {
  labelContainer: {},
  labelText: field.placeholder,
  inputContainer: field.inputContainer,
  wrongContainer: { borderColor: '{palette.error.main}' },
  containerIcon: {
    ...centred,
    width: 32,
    height: 32,
    marginLeft: 8,
    borderRadius: 8,
    backgroundColor: colours.grouped,
  },
  input: field.input,
  textError: field.validation,
  button: { ...button, minHeight: touchSize + 4, marginTop: 8 },
  buttonDisabled: mainButtonOff,
  textButton: buttonText,
  textButtonDisabled: mainButtonTextOff,
};

export const signIn = {
  'styles.sign-in-page': {
    gridContainer: { flex: 1, backgroundColor: colours.ground },
    scrollContentContainerStyle: { gap: 16, paddingVertical: 24, paddingHorizontal: 16 },
  },
  'styles.sign-in-text': { text: { ...texts.body, lineHeight: 20 } },
  'styles.sign-in-link': {
    container: { ...centred, minHeight: touchSize },
    text: {
      ...texts.strong,
      textAlign: 'center',
      color: colours.choice,
    },
  },
  'styles.sign-in-step': signInStep,
  'styles.sign-up-consent': {
    ...field,
    itemContainer: { gap: 12 },
    circle: checkBox,
    circleSelected: checkedBox,
    isSelectedStyle: { backgroundColor: 'transparent' },
    // Takes no room without an error, so that the link to the page stands right below the box.
    validation: { ...field.validation, minHeight: 0, marginVertical: 0, marginLeft: besideBox },
  },
  'styles.sign-up-consent-page': {
    container: {
      minHeight: touchSize,
      justifyContent: 'center',
      marginBottom: 8,
      marginLeft: besideBox,
    },
    text: { ...texts.strong, color: colours.choice },
  },
  'styles.sign-in-error': {
    container: {},
    text: field.validation,
    backgroundModal: notice.overlay,
    modalContainer: notice.modalContainer,
    titleModal: notice.title,
    textModal: notice.contentText,
    buttonContainerMain: { alignSelf: 'stretch' },
    buttonContainer: notice.buttonAcept,
    buttonText: notice.textAceptButton,
    buttonContainerMainExitModal: { alignSelf: 'stretch' },
    buttonContainerExitModal: otherButton,
    buttonTextExitModal: otherButtonText,
  },
};
