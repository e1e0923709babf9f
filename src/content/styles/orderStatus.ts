import { colours, corners, mainButton, mainButtonText, shadow, texts } from '@/theme/looks';

import { otherButton, otherButtonText } from './noticeBox';
import { absolute, centred, row, spacedRow } from './shared';

const bold = { fontFamily: '{fonts.primary.bold}' };
const line = { ...texts.body, lineHeight: 20 };
const card = { gap: 8, padding: 16, borderRadius: corners.card, backgroundColor: colours.ground };

/** An order that somebody follows, on the screens of both stores. */
export const orderStatus = {
  'styles.orderStatusNorvanta': {
    mainContainerStatus: { flex: 1, backgroundColor: colours.grouped },

    containerTextInfoChat: { ...card, backgroundColor: '#E5EFF7' },
    textInfoChat: line,
    purchageAgainButton: mainButton,
    purchageAgainButtonText: mainButtonText,
    buttonContainerSecondary: otherButton,
    buttonTextSecondary: otherButtonText,

    containerOrderInfo: card,
    containerOrderStatus: { ...spacedRow, gap: 12 },
    textOrderTitleInfo: { ...texts.secondary, lineHeight: 20 },
    textOrderInfo: { ...line, ...bold },
    textOrderTime: { ...texts.sectionTitle, ...bold },
    orderStatusChip: { paddingVertical: 4, paddingHorizontal: 12, borderRadius: corners.button },
    // White can't be read on these colours.
    textOrderStatus: { ...texts.secondary, ...bold, color: '#000' },
    dividerOrderInfo: { height: 1, backgroundColor: colours.line },
    followShipmentButton: { ...otherButton, ...row, gap: 8, paddingHorizontal: 12 },
    followShipmentText: { ...otherButtonText, flexShrink: 1 },

    sectionTitleText: texts.sectionTitle,
    infoCustomerText: line,
    containerOrderItems: { ...spacedRow, gap: 12 },
    paymentSystemText: { ...line, ...bold },
    paymentSystemInstallments: { ...line, color: colours.quiet },
    shippingInfoText: line,
    shippingInfoBoldText: texts.sectionTitle,
    sellerByNorvantaText: { ...texts.secondary, textAlign: 'center' },

    // Over the map.
    mainShippingTimeContainer: { ...absolute, ...centred, top: 12, left: 16, right: 16 },
    shippingTimeContainer: {
      ...centred,
      gap: 2,
      paddingVertical: 8,
      paddingHorizontal: 16,
      borderRadius: corners.card,
      backgroundColor: colours.ground,
      boxShadow: shadow,
    },
    deliveryTimeText: texts.sectionTitle,
    deliveryTimeSubtitle: texts.secondary,
  },
};
