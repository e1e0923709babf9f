import {
  colours,
  corners,
  mainButton,
  mainButtonText,
  noticeBox,
  texts,
  touchSize,
} from '@/theme/looks';

import { centred, spacedRow } from './shared';

export const button = { ...mainButton, alignSelf: 'stretch' };
export const buttonText = mainButtonText;
/** The button beside the main one. */
export const otherButton = {
  ...button,
  borderWidth: 1.5,
  borderColor: '{palette.secondary.button}',
  backgroundColor: '{palette.primary.light}',
};
export const otherButtonText = { ...buttonText, color: '{palette.secondary.button}' };

/** A box in the middle of the darkened screen. */
export const notice = {
  overlay: { ...centred, flex: 1, padding: 24, backgroundColor: '{palette.black.dark50}' },
  modalContainer: noticeBox,
  containerText: { gap: 8 },
  title: { ...texts.screenTitle, textAlign: 'center' },
  contentText: { ...texts.body, lineHeight: 20, textAlign: 'center', color: colours.quiet },
  buttonAcept: button,
  textAceptButton: buttonText,
};

/** A box in the middle of the darkened screen, with a picture that fills its upper end. */
export const pictureBox = {
  width: '100%',
  maxWidth: 360,
  maxHeight: '94%',
  borderRadius: corners.sheet,
  overflow: 'hidden',
  backgroundColor: colours.ground,
};

/** The question whether something is really to be deleted. */
export const deletionNotice = {
  overlay: notice.overlay,
  modalContainerDelete: { ...notice.modalContainer, paddingTop: 8 },
  containerButtonExitCreateListCustom: {
    // Above the question that reaches up to it.
    zIndex: 1,
    alignSelf: 'flex-end',
    marginRight: -12,
    marginBottom: -16,
  },
  buttonExitCreateList: { ...centred, width: touchSize, height: touchSize },
  textModal: notice.title,
  containerTextDescription: { alignSelf: 'stretch' },
  textClearConfirmation: notice.contentText,
  containerButtonsDelete: { ...spacedRow, alignSelf: 'stretch', gap: 12 },
  buttonCancel: { ...otherButton, flex: 1 },
  textButtonCancel: otherButtonText,
  buttonAcept: { ...mainButton, flex: 1 },
  textAceptButton: buttonText,
};
