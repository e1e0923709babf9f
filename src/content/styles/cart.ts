/*
 * Gathers the looks of the cart's list and of the dialogs that belong to it, keyed by sheet name.
 * Three dialogs start from the same `removal` object and then add or replace entries; the gift
 * dialog has entry names of its own but takes its overlay, box and title from the same sources.
 * Spreads are shallow and the later one wins, so an entry named again after `...removal` replaces
 * the whole earlier entry, not just the properties it mentions. In the same way, `screen` wins
 * over `cartLine` wherever both have a name.
 */
import {
  colours,
  corners,
  mainButtonOff,
  mainButtonTextOff,
  texts,
  touchSize,
} from '@/theme/looks';

import { button, buttonText, notice, otherButton, otherButtonText } from './noticeBox';
import { cartLine } from './productCards';
import { centred, closeButton, row } from './shared';

/**
 * Spread after a text style, so that this family replaces whatever family the style has.
 */
const bold = { fontFamily: '{fonts.primary.bold}' };

/** What stands around the lines: the notices above them, the note below, and what is there when there are none. */
const screen = {
  cardVrumo: {
    ...row,
    alignItems: 'center',
    gap: 12,
    margin: 12,
    padding: 12,
    borderRadius: corners.card,
    backgroundColor: '#E6EFF7',
  },
  giftButton: {
    ...centred,
    minHeight: touchSize,
    marginTop: 12,
    marginHorizontal: 16,
    borderWidth: 1.5,
    borderColor: colours.choice,
    borderRadius: corners.button,
  },
  textGiftButton: { ...texts.body, ...bold, color: colours.choice },

  containerObservation: {
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: colours.line,
    backgroundColor: colours.ground,
  },
  headerObservation: { justifyContent: 'center', minHeight: touchSize, paddingVertical: 8, gap: 2 },
  titleObservation: { ...texts.body, ...bold },
  textObservation: texts.secondary,
  inputObservation: {
    ...texts.body,
    height: 72,
    marginBottom: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: '{palette.gray.C300}',
    borderRadius: corners.card,
    textAlignVertical: 'top',
  },

  containerEmptyState: { padding: 32, gap: 8 },
  containerEmptyStateVrumo: { padding: 32, gap: 8 },
  containerEmptyImage: { marginBottom: 16 },
  emptyStateIcon: { color: colours.choice },
  title: { ...texts.screenTitle, textAlign: 'center' },
  subtitle: { ...texts.body, color: colours.quiet, textAlign: 'center' },
  emptyButton: { ...button, alignSelf: 'center', marginTop: 16 },
  emptyTextButton: buttonText,
};

/** Leaves room above for the button that closes the box. */
const title = { ...notice.title, marginTop: 24 };
/**
 * Lets two buttons share a row equally: in a row 300 wide with the gap of 12, both get 144, and a
 * lone button gets the full 300. It is spread after the button's style so that its horizontal
 * padding of 12 wins.
 */
const side = { flex: 1, paddingHorizontal: 12 };

/**
 * A change here reaches three dialogs, except where they name an entry again. `perhapsPaid` does
 * so for the button row and the affirmative button: its buttons stand one above the other, where
 * `flex: 1` would act on their height instead of their width.
 */
const removal = {
  overlayModalRemoveProducts: notice.overlay,
  contentModalRemoveProducts: notice.modalContainer,
  exitButtonRemoveProducts: closeButton,
  titleModalRemoveProducts: title,
  containerButtonsModalRemoveProducts: { ...row, alignSelf: 'stretch', gap: 12 },
  affirmativeButtonsModalRemoveProducts: { ...button, ...side },
  textAffirmativeButtonsModalRemoveProducts: buttonText,
};

/**
 * The dialogs' lists have `flexGrow: 0` and a maximum height, so a short list is as high as its
 * items and a long one stops at 200, 260 or 300. `cardGiftSelected` has just colours and relies on
 * `cardGift` for the border's width, so a chosen card keeps its size.
 */
export const cart = {
  'styles.product-list-cart': { ...cartLine, ...screen },
  'styles.modal-removeProducts': {
    ...removal,
    descriptionModalRemoveProducts: notice.contentText,
    negativeButtonsModalRemoveProducts: { ...otherButton, ...side },
    textNegativeButtonsModalRemoveProducts: otherButtonText,
  },
  'styles.modal-removeUnavailableProducts': {
    ...removal,
    descriptionModalRemoveProducts: notice.contentText,
    listModalRemoveProducts: { alignSelf: 'stretch', flexGrow: 0, maxHeight: 260 },
  },
  'styles.modal-perhapsPaid': {
    ...removal,
    descriptionModalRemoveProducts: notice.contentText,
    listModalRemoveProducts: { alignSelf: 'stretch', flexGrow: 0, maxHeight: 200 },
    containerButtonsModalRemoveProducts: { alignSelf: 'stretch', gap: 8 },
    affirmativeButtonsModalRemoveProducts: button,
    negativeButtonsModalRemoveProducts: otherButton,
    textNegativeButtonsModalRemoveProducts: otherButtonText,
  },
  'styles.modal-cardUnavailableProducts': {
    card: { ...row, alignItems: 'center', gap: 12, paddingVertical: 8 },
    imageContainer: { width: 56 },
    image: {},
    textContainer: { flex: 1 },
    name: texts.body,
  },
  'styles.modal-selectableGifts': {
    overlayModalGifts: notice.overlay,
    contentModalGifts: notice.modalContainer,
    exitButtonGifts: closeButton,
    titleModalGifts: title,
    listGifts: { alignSelf: 'stretch', flexGrow: 0, maxHeight: 300 },
    cardGift: {
      ...row,
      alignItems: 'center',
      gap: 12,
      marginBottom: 8,
      padding: 8,
      borderWidth: 1.5,
      borderColor: colours.line,
      borderRadius: corners.card,
    },
    cardGiftSelected: { borderColor: colours.choice, backgroundColor: '#E6EFF7' },
    nameGift: { ...texts.body, flex: 1 },
    saveButtonGifts: button,
    saveButtonGiftsDisabled: mainButtonOff,
    textSaveButtonGifts: buttonText,
    textSaveButtonGiftsDisabled: mainButtonTextOff,
  },
};
