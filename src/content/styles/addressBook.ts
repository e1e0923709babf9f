/*
 * Styles the list of saved addresses, its empty state, and the notices for deletion, missing
 * coverage and a chosen address. The cards are built from the constants below, while the notices
 * start from the shared notice styles and add or rename a few elements. Because those spreads come
 * before the added keys, an added key wins over a shared one of the same name.
 */
import { colours, corners, texts } from '@/theme/looks';

import { button, buttonText, deletionNotice, notice } from './noticeBox';
import { centred, row } from './shared';

/**
 * The base of both states of an address card. The chosen card spreads it and replaces just the two
 * colours; the border stays 1 wide, so choosing another address recolours the cards without moving
 * their content. A width or radius changed here reaches both states, but a new border or
 * background colour reaches only the card that is not chosen.
 */
const card = {
  borderWidth: 1,
  borderRadius: corners.card,
  borderColor: colours.line,
  backgroundColor: '{palette.primary.light}',
};
/**
 * Both street lines use this, the first with a bold font on top, so they keep the same height of
 * 20 and the same gap of 4 above. The lineHeight follows the spread in order to override any that
 * texts.body brings. Further down the same group, three names taken from deletionNotice point to
 * its own objects and are not copies, so a change to the notice shows under both names.
 */
const street = { ...texts.body, marginTop: 4, lineHeight: 20 };

/** The customer's addresses, and what is asked and said about them. */
export const addressBook = {
  'styles.default-domicile': {
    containerVrumo: { backgroundColor: '{palette.gray.101}' },
    containerInfoVrumo: { flex: 1 },
    containerEmpty: { flex: 1 },
    containerEmptyIn: { flex: 1, backgroundColor: '{palette.primary.light}' },
    container: { ...centred, flexGrow: 1, gap: 12, padding: 24 },
    iconContainer: { marginBottom: 12 },
    textEmpty: { ...texts.screenTitle, textAlign: 'center' },
    textDarkEmpty: { ...texts.body, lineHeight: 20, textAlign: 'center', color: colours.quiet },
    containerEmptyButtons: { padding: 16 },
    buttonEmptyAddressList: button,
    buttonRegister: { ...button, paddingHorizontal: 20 },
    buttonRegisterText: buttonText,
    scrollViewVrumo: { flex: 1 },
    containerScrollview: { gap: 12, padding: 16 },
    containerButtons: {
      paddingTop: 12,
      paddingHorizontal: 16,
      borderTopWidth: 1,
      borderColor: colours.line,
      backgroundColor: '{palette.primary.light}',
    },
    containerCreateAddressVrumo: { ...row, alignItems: 'center', gap: 8 },
    containerIconCreateAddressVrumo: centred,
    containerContentActionSheet: { flex: 1 },
    containerExitButton: { ...centred, alignSelf: 'flex-end', width: 55, height: 44 },
  },

  'styles.default-address-list': {
    containerListVrumo: card,
    isActiveAddressVrumo: {
      ...card,
      borderColor: '{palette.secondary.button}',
      backgroundColor: '#F2F8FD',
    },
    containerCardAddressVrumo: { padding: 12, paddingTop: 8 },
    textNumberAddressVrumo: { ...texts.sectionTitle, lineHeight: 20 },
    textAddressSelectedVrumo: {
      fontFamily: '{fonts.primary.bold}',
      fontSize: '{fontSize[2]}',
      lineHeight: 18,
      color: '{palette.secondary.button}',
    },
    textStreetAddressVrumo: { ...street, fontFamily: '{fonts.primary.bold}' },
    textStreetSecondaryAddress: street,
    textCityAddressVrumo: { ...texts.secondary, lineHeight: 18 },
    buttonsVrumo: { ...centred, width: 44, height: 44 },

    ...deletionNotice,
    containerButtonExitCreateList: deletionNotice.containerButtonExitCreateListCustom,
    containerTextDeleteVrumo: deletionNotice.containerTextDescription,
    textDeleteVrumo: deletionNotice.textClearConfirmation,
  },

  'styles.modal-noCoverage': {
    ...notice,
    contextTextBold: { fontFamily: '{fonts.primary.bold}' },
  },
  'styles.modal-selectedAddress': {
    ...notice,
    containerTextElectrohogar: {
      alignSelf: 'stretch',
      padding: 12,
      borderWidth: 1,
      borderRadius: corners.card,
      borderColor: '{palette.secondary.button}',
    },
    textElectrohogar: { ...texts.body, textAlign: 'center' },
    textMessage: { ...texts.secondary, textAlign: 'center' },
  },
};
