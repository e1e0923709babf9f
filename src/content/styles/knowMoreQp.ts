import { colours, corners, mainButton, mainButtonText, texts } from '@/theme/looks';

import { button, buttonText } from './noticeBox';
import { absolute, centred, chip, chipText } from './shared';

/** What the loyalty programme is. */
export const knowMoreQp = {
  'styles.knowMoreQp': {
    knowMoreContainer: { flex: 1, backgroundColor: colours.ground },
    containerImage: { width: '100%', aspectRatio: 1 / 0.5625 },
    knowMoreImage: { width: '100%', height: '100%' },
    containerBackIcon: { ...absolute, ...centred, top: 4, left: 8, width: 48, height: 48 },
    // It must be seen on any picture.
    backDisc: {
      ...centred,
      width: 36,
      height: 36,
      borderRadius: 18,
      backgroundColor: colours.ground,
      boxShadow: '0 1px 4px rgba(0, 0, 0, 0.3)',
    },
    storeIcons: { name: 'BackIcon', color: colours.text },

    containerButtonsKnowMore: { gap: 8, paddingVertical: 12, paddingHorizontal: 16 },
    knowMoreButtonInfo: { ...chip, backgroundColor: colours.ground },
    selectedButtonInfo: { backgroundColor: colours.choice },
    knowMoreButtonText: chipText,
    selectedButtonText: { color: colours.ground },

    containerKnowMoreInfo: { flex: 1, backgroundColor: colours.grouped },
    containerInfoDescription: {
      paddingTop: 12,
      paddingBottom: 24,
      paddingHorizontal: 24,
      backgroundColor: colours.ground,
    },
    infoDescriptionTitle: { ...texts.sectionTitle, textAlign: 'center' },
    infoDescriptionText: {
      marginTop: 16,
      fontFamily: '{fonts.primary.medium}',
      fontSize: '{fontSize[2]}',
      lineHeight: 18,
      textAlign: 'center',
      color: colours.text,
    },

    titleEventsQp: {
      ...texts.sectionTitle,
      paddingTop: 24,
      paddingBottom: 12,
      paddingHorizontal: 16,
      textAlign: 'center',
    },
    containerOpions: { backgroundColor: colours.ground },
    containerBorderBottomLine: { height: 2 },
    containerEventImage: { alignSelf: 'center', width: '80%', marginTop: 16, marginBottom: 20 },
    eventImage: { width: '100%', height: 'auto', aspectRatio: 2, borderRadius: corners.card },
    buttonTermsAndCond: { ...button, marginTop: 12, backgroundColor: colours.choice },
    textTermsAndCond: buttonText,
    awaitedEvent: { backgroundColor: colours.awaited },
    emptyEventsContainer: { ...centred, gap: 8, paddingVertical: 40, paddingHorizontal: 24 },
    emptyEventsTitle: { ...texts.sectionTitle, textAlign: 'center', color: colours.choice },
    emptyEventsText: { ...texts.body, textAlign: 'center', color: colours.quiet },

    textRemaind: {
      ...texts.secondary,
      lineHeight: 18,
      paddingVertical: 24,
      paddingHorizontal: 24,
      textAlign: 'center',
    },
    boldRemaind: { fontFamily: '{fonts.primary.bold}' },
    containerRegisterButton: {
      paddingTop: 12,
      paddingHorizontal: 16,
      borderTopWidth: 1,
      borderColor: colours.line,
      backgroundColor: colours.ground,
    },
    registerButton: mainButton,
    registerButtonText: mainButtonText,
  },
};
