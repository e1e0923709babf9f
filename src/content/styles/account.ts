/*
 * Holds the looks of the account menu, its questions, the sign-out button and two banners as one
 * table of plain objects, filled once when the module loads. The outer key names a group and the
 * inner key names an element within it. Pieces used more than once are built first as constants
 * and then spread or referenced in the table, with theme values and the notice box's buttons and
 * texts coming in through the imports. In a spread the later key wins, so the order inside an
 * object matters.
 */
import { colours, corners, texts, touchSize } from '@/theme/looks';

import { button, buttonText, notice, otherButton, otherButtonText } from './noticeBox';
import { centred, row, spacedRow } from './shared';

/**
 * A token kept as plain text, since nothing here turns it into a font. Where it goes with a text
 * style it stands after the spread of that style, so that it replaces any fontFamily found there.
 */
const bold = '{fonts.primary.bold}';
/**
 * Rules off the bottom edge alone, so that stacked headings and rows show one line between them
 * and not two. The first heading, accordContainerMyAccount, has nothing above to draw its top line
 * and adds borderTopWidth itself; borderColor is set for the whole box, so that line gets the same
 * colour.
 */
const line = { borderBottomWidth: 1, borderColor: colours.line };

/** A heading of the menu: its icon, its title, and what says where a press leads. */
const heading = { ...row, ...line, alignItems: 'center', minHeight: 56, paddingHorizontal: 16 };

/** A row that leads to a screen. */
const entries = {
  containerGlocalCard: {
    ...line,
    justifyContent: 'center',
    minHeight: 52,
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  containerGlocalCardMin: { minHeight: touchSize + 2 },
  containerItemCard: { ...row, alignItems: 'center', gap: 12 },
  titleCard: { ...texts.body, flexShrink: 1, lineHeight: 20 },
  titleCardMin: { lineHeight: 18 },
  tagContainer: {
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: colours.choice,
  },
  textTag: { ...texts.secondary, fontFamily: bold, color: colours.ground },
};

/**
 * The side margin for texts and banner parts that have no padding of their own. The headings and
 * the rows in entries write the same 16 out themselves, so a change here must be repeated there or
 * the greeting and the legal title no longer line up with the menu.
 */
const side = { paddingHorizontal: 16 };

/**
 * Elements whose names end in Min or Small hold just the values that differ, so they must be
 * applied after their full style. The 40 of sectionRows is the heading's icon, 28 wide plus 12 of
 * margin: wrapped around rows that have 16 of padding, it starts their text at 56, as 16 + 28 + 12
 * does for the heading's title. Both groups that spread entries share its objects, so an edit
 * there shows in the menu and the guest banner alike. In the last banner, the first button is
 * transparent to let the card's colour through, and the second swaps the two colours.
 */
export const account = {
  'styles.my-profile-customer-container': {
    gridContainer: { flex: 1, backgroundColor: colours.ground },
  },
  'styles.my-profile-customer': {
    containerAuthenticated: { flex: 1, backgroundColor: colours.ground },
    containerCard: { flex: 1 },
    containerAuthenticatedContenu: { paddingBottom: 24 },
    greeting: { ...texts.screenTitle, ...side, paddingVertical: 16 },

    accordContainerMyAccount: { ...heading, borderTopWidth: 1 },
    accordContainer: heading,
    iconContainer: { ...centred, width: 28, marginRight: 12 },
    accordHeader: { ...spacedRow, flex: 1, gap: 12 },
    accordTitle: { ...texts.body, flexShrink: 1, fontFamily: bold },
    iconProfileContainer: { ...centred, width: 24 },

    ...entries,
    // They begin below the title of their heading.
    sectionRows: { paddingLeft: 40 },

    switchState: texts.body,
    textStateSwitchSecond: { marginLeft: 12 },
    titleCardMinSecond: { marginLeft: 12 },
    containerModalNotificationSettings: notice.modalContainer,
    titleModalNotificationSettings: notice.title,
    messageModalNotificationSettings: notice.contentText,
    buttonModalNotificationSettings: button,
    textButtonModalNotificationSettings: buttonText,
    buttonTwoModalNotificationSettings: otherButton,
    textButtonTwoModalNotificationSettings: otherButtonText,

    containerGlobalUnauthenticated: { flex: 1 },
    legalInfoContainer: { paddingVertical: 16 },
    legalInfoTitle: { ...texts.sectionTitle, ...side, paddingVertical: 8 },

    containerVersionCMS: { ...centred, padding: 8, backgroundColor: colours.grouped },
    textVersionCMS: texts.secondary,
  },

  'styles.account-question': {
    gridContainer: { ...notice.modalContainer, flexGrow: 0, width: '88%' },
  },
  'styles.account-question-corner': {
    gridContainer: { flexGrow: 0, alignSelf: 'stretch', marginTop: -20 },
  },
  'styles.account-question-title': { text: notice.title },
  'styles.account-question-text': { text: notice.contentText },
  'styles.sign-out': { button, text: buttonText },

  'styles.banner-Guest': {
    ...entries,
    container: { margin: 16, marginBottom: 0 },
    backgroundImageGuest: { height: 150 },
    contentContainerGuest: {
      gap: 12,
      padding: 16,
      borderWidth: 1,
      borderTopWidth: 0,
      borderColor: colours.line,
      borderBottomLeftRadius: 14,
      borderBottomRightRadius: 14,
    },
    contentContainerGuestSmall: { gap: 8, padding: 12 },
    titleContainerBannerGuest: {},
    titleBannerGuest: texts.screenTitle,
    descriptionBannerGuestContainer: {},
    descriptionBannerGuest: { ...texts.body, lineHeight: 20 },
    descriptionBannerBoldText: { fontFamily: bold },
    containerButtonsGuest: { ...row, gap: 8, marginTop: 4 },
    firstButtonGuest: { ...button, flex: 1, paddingHorizontal: 8 },
    firstButtonGuestSmall: { paddingHorizontal: 4 },
    firstTextGuest: buttonText,
    secondButtonGuest: { ...otherButton, flex: 1, paddingHorizontal: 8 },
    secondButtonGuestSmall: { paddingHorizontal: 4 },
    secondTextGuest: otherButtonText,
  },

  'styles.banner-NoAmbrelclient': {
    container: {
      margin: 16,
      marginTop: 0,
      overflow: 'hidden',
      borderRadius: corners.card,
      backgroundColor: colours.choice,
    },
    backgroundImage: {},
    registerContainer: { ...spacedRow, gap: 12, minHeight: 56, ...side },
    registerText: { ...texts.body, flexShrink: 1, fontFamily: bold, color: colours.ground },
    benefitsContainer: { gap: 4, ...side, paddingBottom: 16 },
    itemsContainer: { ...row, gap: 8 },
    bulletItem: {},
    bullet: { ...texts.body, lineHeight: 20, color: colours.ground },
    textBenefit: { ...texts.body, flex: 1, lineHeight: 20, color: colours.ground },
    containerButtons: { ...row, gap: 8, marginTop: 12 },
    firstButton: {
      ...button,
      flex: 1,
      paddingHorizontal: 8,
      borderWidth: 1.5,
      borderColor: colours.ground,
      backgroundColor: 'transparent',
    },
    firstText: buttonText,
    secondButton: { ...button, flex: 1, paddingHorizontal: 8, backgroundColor: colours.ground },
    secondText: { ...buttonText, color: colours.choice },
  },
};
