/*
 * Style sheets for the assistant's chat and for the products it suggests, from their prices and
 * options to the buttons that put them in the cart. The main sheet merges three groups, of which
 * the later wins on a shared name: conversation, suggested products, opinion. The cart buttons
 * take the controls of the list mode but the button looks of the list card, and the detail sheet
 * is the `purchase` object of the product page itself, so edits there reach the chat too.
 */
import { colours, mainButton, mainButtonText, texts } from '@/theme/looks';

import { cardControl, cartControls } from './cartControls';
import { chatOpinion } from './chatOpinion';
import { nuaConversation } from './nuaConversation';
import { listCard } from './productCards';
import { purchase } from './productDetail/purchase';
import { centred, chip, chipText, row } from './shared';

/**
 * Kept as numbers because `rowStyles` calculates with them; a theme token is a string and would
 * give `NaN`.
 */
const separator = { width: 1, gap: 8 };

/**
 * A price comes with a separator before it, and the row is pulled left by 1 + 8 = 9. The first
 * separator of a line thus lies from -9 to -8, where `overflow: 'hidden'` on
 * `containerProductPrices` cuts it off, and its price starts at 0. This also holds for lines that
 * wrap. Between two prices on one line there are 8 + 1 + 8 = 17. In `showMoreButton`, `width:
 * 'auto'` and `flex: 1` must follow `cardControl` to replace its values.
 */
const suggestedProducts = {
  containerProducts: { marginTop: 8 },
  productsNote: { marginTop: 8 },
  productsNoteText: { ...texts.body, color: colours.quiet },

  productsContainer: { ...row, gap: 12 },
  productImageContainer: { width: 88, height: 88 },
  productImage: { width: 88, height: 88 },
  infoProductContainer: { flex: 1, gap: 4 },

  containerProductPrices: { minHeight: 38, justifyContent: 'center', overflow: 'hidden' },
  productInitialPrice: { ...texts.secondary, textDecorationLine: 'line-through' },
  rowStyles: {
    ...row,
    flexWrap: 'wrap',
    columnGap: separator.gap,
    marginLeft: -separator.width - separator.gap,
  },
  priceWithSeparator: { ...row, alignItems: 'center', gap: separator.gap },
  priceSeparator: {
    width: separator.width,
    height: 10,
    marginVertical: 8,
    backgroundColor: '#CECECE',
  },
  productCurrentPrice: texts.sectionTitle,
  productTCNPrice: { ...texts.sectionTitle, color: colours.action },
  TCNCard: {},

  productName: texts.body,
  productBrand: texts.secondary,

  buttonsContainer: { ...row, gap: 8 },
  chatActionsContainer: { flex: 1 },
  showMoreButton: { ...cardControl, ...centred, width: 'auto', flex: 1 },
  showMoreButtonText: { ...texts.strong, color: colours.choice },

  showMoreProducts: { ...chip, alignSelf: 'center', marginTop: 4 },
  showMoreProductsText: chipText,
  proceedToPaymentButton: { ...mainButton, marginTop: 12 },
  proceedToPaymentButtonText: mainButtonText,
};

/** The shopping assistant: its avatar, the conversation, and the products in it. */
export const nuaChat = {
  'styles.nua-chat': { ...nuaConversation, ...suggestedProducts, ...chatOpinion },
  'styles.nua-suggested-product': {
    containerDividerLine: { height: 1, marginVertical: 12, backgroundColor: colours.line },
    mainContainerSku: { marginTop: 8 },
    containerSku: {},
    titleSkuDisplayName: { ...texts.secondary, fontFamily: '{fonts.primary.bold}' },
    containerItemsOptions: { ...purchase.containerItemsOptions, marginTop: 5, marginBottom: 5 },
    containerItemsOptionsSelected: purchase.containerItemsOptionsSelected,
    containerProductUnavailable: purchase.containerProductUnavailable,
    textItem: purchase.textItem,
    textItemSelected: purchase.textItemSelected,
  },
  'styles.nua-chat-add-to-cart': {
    ...cartControls['styles.default-list-mode'],
    buttonStyle: listCard.buttonStyle,
    buttonStyleDisabled: listCard.buttonStyleDisabled,
    textButton: listCard.textButton,
  },
  'styles.nua-chat-detail-atc': purchase,
};
