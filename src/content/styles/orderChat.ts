import { colours, corners, sheetPanel, texts } from '@/theme/looks';

import { centred, row } from './shared';

/** Who works on an order, and the way to write to them. */
export const orderChat = {
  'styles.chat-picker': {
    mainContainer: {
      padding: 12,
      borderRadius: corners.card,
      backgroundColor: colours.ground,
    },
    containerCard: { ...row, alignItems: 'center', gap: 12 },
    containerImage: {
      ...centred,
      width: 48,
      height: 48,
      overflow: 'hidden',
      borderRadius: 24,
      backgroundColor: colours.grouped,
    },
    imageStyles: { width: 48, height: 48 },
    pickerNameText: texts.strong,
    textDescription: texts.secondary,
  },
  'styles.chat-delivery': {
    actionSheetBackground: { backgroundColor: 'rgba(0, 0, 0, 0.4)' },
    actionSheetContainer: { ...sheetPanel, flexShrink: 1, alignItems: 'center' },
  },
};
