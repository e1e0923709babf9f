import { colours, corners, texts, touchSize } from '@/theme/looks';

import { centred, row } from './shared';
import { searchBars } from './searchBars';

/** The search bar on white: one sees its field, which takes the whole width, as nothing stands beside it. */
const onWhite = {
  containerSearch: { ...row, paddingHorizontal: 16, paddingVertical: 8 },
  containerGlobal: {
    ...row,
    flexGrow: 1,
    flexShrink: 1,
    alignItems: 'center',
    height: touchSize,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderColor: colours.line,
    borderRadius: corners.button,
    backgroundColor: colours.grouped,
  },
};

const main = { ...searchBars['styles.header-search'], ...onWhite };
const express = { ...searchBars['styles.header-search-vrumo'], ...onWhite };

const price = { ...texts.sectionTitle, flexShrink: 0 };

export const searchFields = {
  'styles.input-search-plp': main,
  'styles.categories-search': main,
  'styles.plp-search-vrumo': express,
  'styles.categories-search-vrumo': express,

  'styles.chips-items': {
    containerChips: {
      ...centred,
      minWidth: touchSize,
      maxWidth: '100%',
      minHeight: touchSize,
      marginLeft: 10,
      marginBottom: 10,
      paddingHorizontal: 16,
      borderWidth: 1,
      borderColor: colours.line,
      borderRadius: corners.button,
      backgroundColor: colours.ground,
    },
    chipText: { ...texts.body, color: colours.choice },
  },

  'styles.search-input-styles': {
    containerCard: {
      paddingVertical: 12,
      borderBottomWidth: 1,
      borderColor: colours.line,
    },
    card: { ...row, gap: 12 },
    containerImage: { width: 90, height: 90 },
    imageSearch: { borderRadius: corners.card },
    containerDiscount: {},
    containerDescription: { flex: 1, gap: 4 },
    containerNameProduct: {},
    titleProduct: texts.body,
    containerSku: { ...row, flexWrap: 'wrap' },
    textBrandProduct: texts.secondary,
    containerPrice: { gap: 4 },
    productPriceUnit: texts.secondary,
    containerPrices: { ...row, flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
    productTcPriceContainer: { ...row, alignItems: 'center', gap: 4, width: '100%' },
    producPrice: price,
    productPriceTc: { ...price, color: colours.action },
    imageSearchTc: {},
    productPricePrevious: { ...texts.secondary, textDecorationLine: 'line-through' },
    textPum: texts.secondary,
    badgePayXGetYSearh: {
      ...row,
      alignSelf: 'flex-start',
      alignItems: 'center',
      gap: 4,
      paddingHorizontal: 8,
      paddingVertical: 4,
      borderRadius: corners.card,
      backgroundColor: '{palette.secondary.flag}',
    },
    textBadgePayXGetY: { ...texts.secondary, flexShrink: 1, color: colours.text },
  },
};
