import {
  colours,
  corners,
  frameless,
  mainButtonOff,
  mainButtonTextOff,
  texts,
  touchSize,
} from '@/theme/looks';

import { button, buttonText, notice } from './noticeBox';
import { chip, chipText, closeButton, row } from './shared';

/** How customers say in the chat what they think of it. */
export const chatOpinion = {
  calificationsContainer: { gap: 8, paddingVertical: 8 },
  calificationsRow: { ...row, justifyContent: 'space-between', maxWidth: 340 },
  calificationItem: { borderRadius: 27 },
  calificationDisabled: { cursor: 'auto' },
  calificationIcon: { width: 54, height: 54 },
  // What comes after a mark has its place under the newest message, whose end is in sight.
  calificationsFoot: { minHeight: touchSize },
  commentCTA: { ...chip, alignSelf: 'flex-start' },
  commentCTAText: chipText,
  opinionProblem: { ...texts.secondary, color: '{palette.secondary.red}' },

  commentModalOverlay: { ...notice.overlay, padding: 16 },
  commentModalContainer: {
    flexGrow: 0,
    width: '100%',
    maxWidth: 400,
    borderRadius: corners.sheet,
    backgroundColor: colours.ground,
  },
  commentModalContent: { gap: 12, paddingVertical: 24, paddingHorizontal: 20 },
  commentModalClose: closeButton,
  commentModalTitle: { ...texts.sectionTitle, marginRight: 28 },
  commentModalSubtitle: { ...texts.body, lineHeight: 20, color: colours.quiet },
  commentInput: {
    ...texts.body,
    height: 112,
    padding: 12,
    borderWidth: 1,
    borderColor: colours.quiet,
    borderRadius: corners.card,
    textAlignVertical: 'top',
    ...frameless,
  },
  commentFoot: { ...row, gap: 12, marginTop: -8 },
  commentProblem: { flex: 1 },
  commentCounter: { ...texts.secondary, marginLeft: 'auto' },
  commentSendButton: button,
  commentSendButtonDisabled: mainButtonOff,
  commentSendButtonText: buttonText,
  commentSendButtonTextDisabled: mainButtonTextOff,
};
