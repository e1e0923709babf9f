import { colours, texts } from '@/theme/looks';

import { signInStep } from '../signIn';

/** Asks for a list's name. */
export const nameForm = {
  // Clear of the button that closes the sheet.
  containerHeaderCreateList: { gap: 8, marginBottom: 20, paddingRight: 32 },
  textHeaderCreateList: texts.screenTitle,
  textAlertCongratsCreateList: { ...texts.body, lineHeight: 20, color: colours.quiet },
  labelInputCreateList: signInStep.labelText,
  containerInputCreateList: signInStep.inputContainer,
  containerInputCreateListWrong: signInStep.wrongContainer,
  inputCreateList: signInStep.input,
  textErrorCreateList: signInStep.textError,
  buttonSaveCreateList: signInStep.button,
  buttonSaveCreateListDisabled: signInStep.buttonDisabled,
  textButtonSaveCreateList: signInStep.textButton,
  textDisabledButtonSaveCreateList: signInStep.textButtonDisabled,
};
