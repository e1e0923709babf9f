import { colours, corners, shadow, texts } from '@/theme/looks';

import { button, buttonText, otherButton, otherButtonText } from './noticeBox';
import { centred, row, spacedRow } from './shared';

const centredText = { textAlign: 'center' };
const line = { height: 1, backgroundColor: colours.line };

/** The confirmation of a purchase, and the summary of each of its orders. */
export const orderPlaced = {
  'styles.default-order-placed': {
    container: { flex: 1, backgroundColor: colours.ground },
    containerOrderPlaced: { paddingTop: 24, paddingHorizontal: 16, paddingBottom: 32 },
    // Guests have no bar below the page: it ends with their buttons.
    containerOrderPlacedUnauthorized: { flexGrow: 1 },

    gratitudeSection: { ...centred, gap: 16 },
    gratitudeContainer: centred,
    gratitudeTitleContainer: { ...centred, marginBottom: 12 },
    gratitudeTitleText: { ...texts.screenTitle, ...centredText, fontSize: '{fontSize[7]}' },
    gratitudeInfoText: { ...texts.body, ...centredText, lineHeight: 20, color: colours.quiet },
    wrapperGratitudeInfoTextMail: centred,
    gratitudeInfoTextMail: { ...texts.body, ...centredText, fontFamily: '{fonts.primary.bold}' },
    image: { alignSelf: 'center' },
    orderConfirmationCode: {
      ...texts.sectionTitle,
      ...centredText,
      overflow: 'hidden',
      paddingVertical: 10,
      paddingHorizontal: 16,
      borderRadius: corners.card,
      backgroundColor: colours.grouped,
    },
    orderConfirmationCodeState: {
      ...texts.secondary,
      ...centredText,
      fontFamily: '{fonts.primary.bold}',
      color: colours.choice,
    },

    orderDetailsSection: { gap: 16, marginTop: 16 },
    separetor: line,
    orderTitleTextInfo: texts.screenTitle,
    userInfoContainer: { gap: 4 },
    infoHeaderText: texts.strong,
    infoText: { ...texts.body, lineHeight: 20, color: colours.quiet },

    textTotal: texts.sectionTitle,
    paymentSummaryContainer: { gap: 8 },
    // With large letters an amount stands below its name.
    priceContainer: { ...spacedRow, flexWrap: 'wrap', columnGap: 12 },
    infoTextTotal: { ...texts.body, color: colours.quiet },
    infoTextTotalValue: texts.body,
    separetorTwo: line,
    totalContainer: spacedRow,
    textTotalValue: texts.sectionTitle,

    containerUnauthorized: { gap: 12, marginTop: 32 },
    buttonContainerPrimary: button,
    buttonText,
    buttonContainerSecondary: otherButton,
    buttonTextSecondary: otherButtonText,
    bottomBar: {
      ...row,
      gap: 12,
      paddingTop: 12,
      paddingHorizontal: 16,
      backgroundColor: colours.ground,
      boxShadow: shadow,
    },
    barButton: { flex: 1, paddingHorizontal: 8 },
  },
};
