import { colours, corners, texts, touchSize } from '@/theme/looks';

import { dayFilter, kindFilter } from './filters';
import { notice, pictureBox } from './noticeBox';
import { closeButton, row } from './shared';

const white = { color: colours.ground };
const pointsCard = { flex: 1, minHeight: 105, borderRadius: corners.card };
const awaited = {
  marginHorizontal: 16,
  borderRadius: corners.card,
  backgroundColor: colours.awaited,
};
// So small that two of them fit side by side on the narrowest phone.
const label = { ...texts.secondary, fontSize: 11 };
const value = { ...texts.strong, color: '#454545' };

/** The screen of a member's points. */
export const points = {
  'styles.qp-points': {
    screen: { flex: 1, backgroundColor: colours.grouped },
    questionIconContainer: {
      ...row,
      alignItems: 'center',
      alignSelf: 'flex-start',
      maxWidth: '100%',
      gap: 8,
      minHeight: touchSize,
      paddingHorizontal: 16,
    },
    questionText: { ...texts.strong, flexShrink: 1, color: colours.choice },
    questionIcon: { borderRadius: 10, boxShadow: '0 1px 4px rgba(0, 0, 0, 0.3)' },
    cards: { ...row, gap: 12, padding: 16, paddingTop: 0 },
    awaitedPoints: { ...pointsCard, backgroundColor: colours.awaited },
    failedPoints: { paddingVertical: 8, paddingHorizontal: 16 },
    filters: { paddingHorizontal: 16, paddingBottom: 16 },
    failedFilter: { paddingTop: 8 },
    awaitedFilters: { ...awaited, height: 147, marginBottom: 16 },
    awaitedMovement: { ...awaited, height: 173, marginBottom: 12 },
    infoBottomContainer: { paddingTop: 4, paddingBottom: 24, paddingHorizontal: 16 },
    footnote: { ...texts.secondary, lineHeight: 18 },
    footnoteBold: { fontFamily: '{fonts.primary.bold}' },
  },
  'styles.card-points': {
    cardPointsContainer: { ...pointsCard, padding: 12 },
    // A number that has no room beside the icon stands under it: broken in two it would be another one.
    head: { ...row, flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
    pointsText: { ...texts.screenTitle, ...white },
    titleText: { ...texts.secondary, ...white },
    dateText: { ...label, ...white },
    titleDateText: { ...texts.secondary, ...white, fontSize: 10 },
  },
  'styles.filter-date-transactions': {
    ...dayFilter,
    filterTitle: {
      ...texts.secondary,
      fontFamily: '{fonts.primary.extraBold}',
      color: value.color,
    },
    dateText: { ...texts.body, fontSize: 11 },
    smallText: { fontSize: 9 },
  },
  'styles.filter-options-transactions': {
    ...kindFilter,
    filterText: { ...kindFilter.filterText, fontSize: 13 },
    filterButtonText: { ...kindFilter.filterButtonText, fontSize: 13 },
    optionText: { fontSize: '{fontSize[2]}' },
    smallText: { fontSize: 11 },
    smallOption: { fontSize: 10 },
  },
  'styles.transaction-info-card': {
    containerCard: {
      marginHorizontal: 16,
      marginBottom: 12,
      paddingHorizontal: 12,
      borderWidth: 1,
      borderColor: colours.line,
      borderRadius: corners.card,
      backgroundColor: colours.ground,
    },
    rowCard: { ...row, paddingVertical: 12 },
    // Under the last row it lies on the card's own edge.
    lined: { marginBottom: -1, borderBottomWidth: 1, borderBottomColor: '#EBEBEB' },
    left: { width: '45%', paddingRight: 4 },
    right: { width: '55%' },
    titleLeft: label,
    titleRight: label,
    titleLeftInfo: value,
    titleRightInfo: value,
  },
  'styles.welcome-modal-transactions': {
    centeredView: notice.overlay,
    modalView: pictureBox,
    containerImage: { height: 160 },
    image: { width: '100%', height: '100%' },
    containerExitIcon: closeButton,
    containerInfo: { gap: 12, paddingVertical: 20, paddingHorizontal: 20 },
    titleText: { ...texts.sectionTitle, textAlign: 'center' },
    descriptionText: { ...texts.body, lineHeight: 20, textAlign: 'center', color: colours.quiet },
  },
};
