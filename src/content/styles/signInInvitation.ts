import { sheetPanel, texts } from '@/theme/looks';

import { button, buttonText } from './noticeBox';
import { centred, closeButton } from './shared';

export const signInInvitation = {
  'styles.modal-recommendation-login': {
    containerOverlay: {
      flex: 1,
      justifyContent: 'flex-end',
      backgroundColor: '{palette.black.dark50}',
    },
    containerClose: sheetPanel,
    closeButton,
    containerContent: { alignItems: 'center', gap: 16, paddingVertical: 24, paddingHorizontal: 16 },
    containerIcon: {
      ...centred,
      width: 56,
      height: 56,
      borderRadius: 28,
      backgroundColor: '{palette.gray.101}',
    },
    title: { ...texts.screenTitle, lineHeight: 24, paddingHorizontal: 24, textAlign: 'center' },
    button,
    buttonText,
  },
};
