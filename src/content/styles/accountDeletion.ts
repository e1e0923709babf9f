import { colours, texts, touchSize } from '@/theme/looks';

import { notice } from './noticeBox';
import { centred } from './shared';

/** The way out of one's account: there for who looks for it, and hard to take by mistake. */
export const accountDeletion = {
  'styles.account-deletion': {
    buttonModal: { ...centred, minHeight: touchSize },
    textModal: { ...texts.body, color: colours.quiet, textDecorationLine: 'underline' },
  },
  'styles.delete-account': { container: notice.buttonAcept, text: notice.textAceptButton },
};
