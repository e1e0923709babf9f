import { colours, corners, texts } from '@/theme/looks';

import { button, buttonText } from './noticeBox';
import { centred } from './shared';

/** What the programme's screens have in common. */
export const loyalty = {
  'styles.empty-screen-transactions': {
    emptyContainer: { ...centred, gap: 8, paddingHorizontal: 24 },
    emptyTitle: { ...texts.screenTitle, textAlign: 'center', color: colours.choice },
    emptyDescription: { ...texts.body, lineHeight: 20, textAlign: 'center', color: colours.quiet },
  },
  'styles.qp-events-styles': {
    mainContainer: { flex: 1, backgroundColor: colours.grouped },
    pointsContainer: { ...centred, paddingVertical: 16, paddingHorizontal: 16 },
    totalPointsText: {
      fontFamily: '{fonts.primary.bold}',
      fontSize: 24,
      textAlign: 'center',
      color: colours.choice,
    },
    descriptionPointsText: { ...texts.body, color: colours.text },
    awaitedPoints: { width: 200, height: 30, borderRadius: 4, backgroundColor: colours.awaited },
    failedPoints: { paddingVertical: 8, paddingHorizontal: 16 },
    cardContainer: { paddingHorizontal: 16, paddingBottom: 16 },
    cardStyles: {
      overflow: 'hidden',
      paddingBottom: 16,
      borderWidth: 1,
      borderColor: colours.line,
      borderRadius: corners.card,
      backgroundColor: colours.ground,
    },
    imageStyles: { width: '100%', height: 'auto', aspectRatio: 2, borderRadius: 0 },
    awaitedCard: { height: 380, borderRadius: corners.card, backgroundColor: colours.awaited },
    eventTitle: { ...texts.sectionTitle, paddingTop: 12, paddingHorizontal: 16 },
    eventFinalDate: { ...texts.secondary, paddingTop: 4, paddingHorizontal: 16 },
    containerDividerLine: {
      height: 1,
      marginVertical: 12,
      marginHorizontal: 16,
      backgroundColor: colours.line,
    },
    eventDescriptionContainer: { paddingHorizontal: 16 },
    eventDescription: { ...texts.body, lineHeight: 20 },
    containerTermsButton: {
      ...button,
      marginTop: 16,
      marginHorizontal: 16,
      backgroundColor: colours.choice,
    },
    buttonText,
  },
};
