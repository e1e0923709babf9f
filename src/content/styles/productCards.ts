import { colours, corners, texts } from '@/theme/looks';

import { absolute, row } from './shared';

/** The line heights add up to what `shelfCardHeight` reserves. */
const small = { ...texts.secondary, fontSize: '{fontSize[1]}', lineHeight: 14 };
const price = { ...texts.sectionTitle, lineHeight: 22 };

const flags = {
  flagsContainer: { ...absolute, top: 0, right: 0, bottom: 0, left: 0 },
  flagTopLeft: { ...absolute, top: 0, left: 0, gap: 4 },
  flagTopRigth: { ...absolute, top: 0, right: 0, gap: 4, alignItems: 'flex-end' },
  flagBottomLeft: { ...absolute, bottom: 0, left: 0, gap: 4 },
  flagBottomRigth: { ...absolute, bottom: 0, right: 0, gap: 4, alignItems: 'flex-end' },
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
    color: '{palette.primary.darkButton}',
  },
};

const card = {
  ...flags,
  containerProduct: { paddingVertical: 8, backgroundColor: colours.ground },
  imageProductContainer: { alignSelf: 'center' },
  containerTexts: { minHeight: 62, marginTop: 8 },
  productBrand: {
    ...small,
    lineHeight: 16,
    fontFamily: '{fonts.primary.bold}',
    textTransform: 'uppercase',
  },
  textDescription: { ...texts.body, fontSize: '{fontSize[2]}', lineHeight: 16 },
  textPum: small,
  sellerInfoContainer: { height: 14 },
  sellerInfoLabel: small,
  sellerLabel: { ...small, fontFamily: '{fonts.primary.bold}' },

  containerPrices: { minHeight: 60 },
  productPrice: { ...texts.secondary, lineHeight: 16, minHeight: 16 },
  productPricePrevious: price,
  productTcPriceContainer: { ...row, alignItems: 'center', gap: 6 },
  productTcPrice: { ...price, color: colours.action },
  tcProductPricePrevious: { ...texts.body, lineHeight: 22 },
  textProductPricePrevious: { ...small, lineHeight: 11 },
};

export const productCards = {
  'styles.home-product-list-slider': {
    ...card,
    productContainer: { width: 154, paddingHorizontal: 12 },
  },
  'styles.plp-product-list': card,
  'styles.plp-product-list-vrumo': card,
};
