import { mainButton } from '@/theme/looks';

import { notice, otherButton, otherButtonText } from './noticeBox';
import { row } from './shared';

/** One order, and the question before it is cancelled. */
export const orderDetail = {
  'styles.modalConfirmationOrder': {
    containerModal: notice.overlay,
    contentModal: notice.modalContainer,
    title: notice.title,
    description: notice.contentText,
    containerButtons: { ...row, alignSelf: 'stretch', gap: 12 },
    buttonAceptar: { ...mainButton, flex: 1, paddingHorizontal: 8 },
    textAceptar: notice.textAceptButton,
    buttonEliminar: { ...otherButton, flex: 1, paddingHorizontal: 8 },
    textEliminar: otherButtonText,
  },
};
