import { cardLines, expressButton } from '@/store/components/Custom/ProductCard/shelfCardHeight';
import { colours, corners, texts, touchSize } from '@/theme/looks';

import { cardControl, stepButton, stepGlyph } from './cartControls';
import { installations } from './installations';
import { absolute, centred, row } from './shared';

const small = { ...texts.secondary, fontSize: '{fontSize[1]}', lineHeight: cardLines.small };
const price = { ...texts.sectionTitle, lineHeight: cardLines.price };

const flags = {
  flagsContainer: { ...absolute, top: 0, right: 0, bottom: 0, left: 0 },
  flagTopLeft: { ...absolute, top: 0, left: 0, gap: 4 },
  flagTopRigth: { ...absolute, top: 0, right: 0, gap: 4, alignItems: 'flex-end' },
  flagBottomLeft: { ...absolute, bottom: 16, left: 0, gap: 4 },
  flagBottomRigth: { ...absolute, bottom: 16, right: 0, gap: 4, alignItems: 'flex-end' },
  discountWrapper: row,
  discountContainer: {
    ...row,
    alignItems: 'center',
    height: 22,
    paddingHorizontal: 6,
    borderRadius: corners.card,
    backgroundColor: colours.action,
  },
  tcDiscountContainer: { paddingRight: 3 },
  discount: { ...texts.secondary, fontFamily: '{fonts.primary.bold}', color: colours.ground },
  separatorTcDiscount: {
    width: 1,
    height: 12,
    marginHorizontal: 4,
    backgroundColor: '#FFFFFF80',
  },
  badgePayXGetYSearh: {
    paddingVertical: 3,
    paddingHorizontal: 6,
    borderRadius: corners.card,
    backgroundColor: '{palette.secondary.flag}',
  },
  textPayX: { ...small, lineHeight: 12, color: colours.text },
  textGetY: {
    ...small,
    lineHeight: 12,
    fontFamily: '{fonts.primary.bold}',
    color: '{palette.gray.E500}',
  },
};

const card = {
  ...flags,
  containerProduct: { paddingVertical: 4, backgroundColor: colours.ground },
  imageProductContainer: { alignSelf: 'center' },
  containerTexts: { marginTop: 8 },
  productBrand: {
    ...small,
    lineHeight: cardLines.brand,
    fontFamily: '{fonts.primary.bold}',
  },
  textDescription: { ...texts.body, fontSize: '{fontSize[2]}', lineHeight: cardLines.name },
  productSku: small,
  textPum: small,
  sellerInfoLabel: small,
  sellerLabel: { ...small, fontFamily: '{fonts.primary.bold}' },

  containerPrices: { marginTop: 4 },
  productPrice: { ...texts.secondary, lineHeight: cardLines.before },
  productPricePrevious: price,
  productTcPriceContainer: { ...row, alignItems: 'center', gap: 6 },
  productTcPrice: { ...price, color: colours.action },
  tcProductPricePrevious: { ...texts.body, lineHeight: cardLines.price },
  textProductPricePrevious: { ...small, lineHeight: cardLines.price / 2 },

  // As quiet as a mark, and with the room around it as large as a thumb.
  buttonVrumo: {
    ...centred,
    ...row,
    height: expressButton.height,
    marginTop: expressButton.marginTop,
    borderRadius: corners.button,
    backgroundColor: '#E6EFF7',
  },
  containerIconVrumo: { marginRight: 4 },
  textButtonVrumo: {
    ...texts.secondary,
    fontFamily: '{fonts.primary.bold}',
    color: colours.choice,
  },

  // Beside the brand.
  containerButtonLists: { ...absolute, top: -4, right: 0 },
  buttonLists: { ...centred, width: touchSize, height: touchSize },

  // Many stand on a screen: only outlined, they leave the prices the boldest.
  buttonStyle: { ...cardControl, ...centred, borderWidth: 1.5, borderColor: colours.choice },
  buttonStyleDisabled: { ...cardControl, ...centred, backgroundColor: colours.line },
  textButton: { ...texts.strong, color: colours.choice },
};

/** A card in lists of two columns, which may stand side by side without a gap. */
export const listCard = {
  ...card,
  containerProduct: { ...card.containerProduct, paddingHorizontal: 8 },
};

export const cartLine = {
  // Between the products: what belongs to one stands below it without a line.
  productContainer: { borderTopWidth: 1, borderTopColor: colours.line },
  containerWarranty: {
    ...row,
    gap: 12,
    marginHorizontal: 16,
    marginBottom: 12,
    padding: 12,
    paddingBottom: 0,
    borderRadius: corners.card,
    backgroundColor: colours.grouped,
  },
  textsWarranty: { flex: 1 },
  titleWarranty: texts.strong,
  productWarranty: texts.secondary,
  footWarranty: {
    ...row,
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  quantityWarranty: { marginBottom: 12 },
  removeWarranty: { ...centred, minHeight: touchSize },
  textRemoveWarranty: {
    ...texts.strong,
    color: colours.choice,
  },
  containerCard: { paddingVertical: 12, paddingHorizontal: 16 },
  /** The box around a line that can't be delivered. */
  containerCardMain: {
    padding: 12,
    borderWidth: 1,
    borderColor: colours.line,
    borderRadius: corners.card,
  },
  containerCardMainZoom: { padding: 8 },
  card: { ...row, alignItems: 'flex-start', gap: 12 },
  containerImage: { width: 100 },
  containerDescription: { flex: 1, gap: 4 },
  containerPrice: { gap: 2 },
  containerPrices: { ...row, flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  productPriceUnit: texts.secondary,
  productPricePrevious: { ...texts.secondary, textDecorationLine: 'line-through' },
  producPrice: texts.sectionTitle,
  titleProduct: texts.body,
  titleProductZoom: { fontSize: '{fontSize[2]}' },
  textPum: texts.secondary,
  containerSku: row,
  textBrandProduct: texts.secondary,
  textBrandProductZoom: { fontSize: '{fontSize[1]}' },
  containerQuantitySelectorCart: {
    ...row,
    alignItems: 'center',
    marginTop: 4,
    borderRadius: corners.button,
    backgroundColor: colours.grouped,
  },
  containerTouchable: stepButton,
  textDecrement: stepGlyph,
  textIncrement: stepGlyph,
  containerQuantityCart: { ...centred, minWidth: 48 },
  quantity: texts.sectionTitle,
  // Its picture stands under that of the header, and the texts get what room it leaves.
  removeButtonWrapper: {
    ...centred,
    width: touchSize,
    height: touchSize,
    marginLeft: -8,
    marginRight: -12,
  },
  alertUnavailableProduct: {
    ...texts.secondary,
    overflow: 'hidden',
    marginTop: 12,
    padding: 8,
    borderRadius: corners.card,
    backgroundColor: '#FFF4DC',
    color: colours.text,
  },
  alertUnavailableProductZoom: { marginTop: 8 },
  containerMaximumQuantity: {
    ...row,
    alignItems: 'center',
    gap: 12,
    marginTop: 12,
    padding: 12,
    borderRadius: corners.card,
    backgroundColor: '#FFF4DC',
  },
  containerTextMaximumQuantity: { flex: 1 },
  textMaximumQuantity: { ...texts.secondary, color: colours.text },
  ...installations,
};

const shelfCard = {
  ...card,
  productContainer: { width: 156, paddingHorizontal: 8 },
  containerProduct: { ...card.containerProduct, paddingBottom: 12 },
  // In the room beside the card, so that the heart stands as near to its edge as in lists.
  containerButtonLists: { ...card.containerButtonLists, right: -8 },
};

export const productCards = {
  'styles.home-product-list-slider': shelfCard,
  /** On the grey ground of a product's page one sees where a card ends. */
  'styles.related-products': {
    ...shelfCard,
    containerProduct: { ...shelfCard.containerProduct, paddingHorizontal: 8 },
  },
  'styles.plp-product-list': listCard,
  'styles.plp-product-list-vrumo': { ...listCard, containerBenefitsVrumo: { marginTop: 8 } },
};
