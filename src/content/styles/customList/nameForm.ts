import { colours, sheetPanel, texts, touchSize } from '@/theme/looks';

import { absolute, centred } from '../shared';
import { signInStep } from '../signIn';

/** The form that asks for a list's name. */
export const nameForm = {
  // Leaves room on the right for the button that closes the sheet.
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

const edgeMark = {
  alignSelf: 'center',
  width: 40,
  height: 4,
  borderRadius: 2,
  backgroundColor: colours.line,
};

/** The sheet in which that form stands when nothing else is open. */
export const nameSheet = {
  ModalCreateList: { ...sheetPanel, flexShrink: 1 },
  dashModalTopEditName: { ...edgeMark, marginTop: 8 },
  dashModalDownEditName: { ...edgeMark, marginBottom: 8 },
  scrollCreateList: { flexGrow: 0, flexShrink: 1 },
  containerCreateList: { padding: 16 },
  containerButtonExitCreateList: { ...absolute, top: 4, right: 4 },
  buttonExitCreateList: { ...centred, width: touchSize, height: touchSize },
};
