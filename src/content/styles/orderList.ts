import { colours, corners, frameless, mainButton, mainButtonText, texts } from '@/theme/looks';

import { dayFilter, field, kindFilter } from './filters';
import { otherButton, otherButtonText } from './noticeBox';
import { centred, spacedRow } from './shared';

const place = { ...centred, gap: 12, paddingVertical: 32, paddingHorizontal: 32 };

const card = {
  justifyContent: 'space-between',
  gap: 12,
  paddingVertical: 20,
  paddingHorizontal: 16,
  borderWidth: 1,
  borderColor: colours.line,
  borderRadius: corners.card,
  backgroundColor: colours.ground,
};
const small = { fontSize: '{fontSize[2]}' };

/** The customer's orders, and what they can be searched by. */
export const orderList = {
  'styles.order-list': {
    containerMain: { flex: 1, backgroundColor: colours.grouped },
    containerFlatList: { paddingBottom: 4 },

    filters: {
      gap: 12,
      marginBottom: 12,
      paddingVertical: 12,
      paddingHorizontal: 16,
      backgroundColor: colours.ground,
    },
    searchContainer: { ...field, borderRadius: corners.button, paddingLeft: 16 },
    searchInput: {
      ...texts.body,
      flex: 1,
      alignSelf: 'stretch',
      minWidth: 0,
      paddingVertical: 0,
      ...frameless,
    },
    ...dayFilter,
    ...kindFilter,

    rowCard: { paddingHorizontal: 16, paddingBottom: 12 },
    card: { ...card, minHeight: 255 },
    cardWithChat: { ...card, minHeight: 320 },
    awaitedCard: { ...card, height: 255, borderWidth: 0, backgroundColor: colours.awaited },
    headCard: { ...spacedRow, alignItems: 'flex-start', gap: 12 },
    startCard: { flexShrink: 1, gap: 8 },
    // A number that broke in two couldn't be read out: what stands beside it takes another line.
    endCard: { maxWidth: '70%', alignItems: 'flex-end', gap: 8 },
    labelCard: texts.secondary,
    valueCard: texts.strong,
    valueCardSmall: { ...texts.body, ...small, fontFamily: '{fonts.primary.bold}' },
    totalCard: { ...texts.sectionTitle, textAlign: 'right' },
    totalCardSmall: { ...texts.sectionTitle, fontSize: texts.body.fontSize, textAlign: 'right' },
    badgeCard: { paddingVertical: 6, paddingHorizontal: 8, borderRadius: 4 },
    textBadgeCard: { ...texts.secondary, fontFamily: '{fonts.primary.bold}', color: '#000' },
    divider: { height: 1, backgroundColor: colours.line },
    buttonsCard: { gap: 12 },
    buttonCard: otherButton,
    textButtonCard: otherButtonText,
    buttonChat: {
      ...mainButton,
      ...spacedRow,
      gap: 8,
      paddingHorizontal: 16,
      backgroundColor: colours.choice,
    },
    textButtonChat: { ...mainButtonText, flex: 1 },

    containerEmptyFilter: place,
    contarinerEmptyState: { ...place, flex: 1, backgroundColor: colours.ground },
    titleEmptyState: { ...texts.screenTitle, textAlign: 'center' },
    descriptionEmptyState: {
      ...texts.body,
      lineHeight: 20,
      textAlign: 'center',
      color: colours.quiet,
    },
    buttonEmptyState: { ...mainButton, marginTop: 8 },
    textButtonEmptyState: mainButtonText,
    activityIndicator: { color: colours.choice },
  },
};
