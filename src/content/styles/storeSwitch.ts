import { cornerButton, corners } from '@/theme/looks';

import { button, buttonText, notice, otherButton, otherButtonText } from './noticeBox';

/** The question before a customer leaves a store and the cart that they have there. */
export const storeSwitch = {
  'styles.modal-confirm-vrumo': {
    mainContainerModal: {
      flex: 1,
      justifyContent: 'flex-end',
      backgroundColor: '{palette.black.dark50}',
    },
    containerModal: {
      paddingTop: 8,
      paddingHorizontal: 20,
      borderTopLeftRadius: corners.sheet,
      borderTopRightRadius: corners.sheet,
      backgroundColor: '{palette.primary.light}',
    },
    // Above the drawing that reaches up to it.
    buttonExit: { ...cornerButton, zIndex: 1, marginRight: -12 },
    containerInfoIcon: { alignItems: 'center', marginTop: -12 },
    containerText: { gap: 8, marginVertical: 16 },
    textTitleModal: notice.title,
    containerTextDescription: { alignItems: 'center' },
    textDescription: notice.contentText,
    textBoldDescription: { fontFamily: '{fonts.primary.bold}' },
    buttonStayStore: otherButton,
    textStayStore: otherButtonText,
    buttonChangeStore: { ...button, marginTop: 12 },
    textChangeStore: buttonText,
  },
};
