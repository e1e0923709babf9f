import { colours, corners, texts } from '@/theme/looks';

import { chip, chipText, spacedRow } from './shared';

/** The strip of the express store's home with the orders that are on their way. */
export const currentOrders = {
  'styles.current-order-status': {
    containerCurrentOrders: { marginTop: 16 },
    containerTop: { ...spacedRow, gap: 12, marginBottom: 4, marginHorizontal: 18 },
    orderTitle: {
      ...texts.body,
      fontFamily: '{fonts.primary.extraBold}',
      color: colours.choice,
    },
    orderSubTitle: { ...texts.secondary, fontFamily: '{fonts.primary.semiBold}' },
    textLink: {
      ...texts.secondary,
      fontFamily: '{fonts.primary.extraBold}',
      color: colours.choice,
    },
    containerCurrentOrderCard: {
      gap: 4,
      padding: 12,
      borderWidth: 1,
      borderColor: colours.line,
      borderRadius: corners.card,
      backgroundColor: colours.ground,
    },
    textOrderId: { ...texts.secondary, fontFamily: '{fonts.primary.bold}', color: colours.text },
    textOrderStatus: texts.strong,
    followButton: chip,
    followTextButton: chipText,
  },
};
