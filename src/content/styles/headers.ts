import { colours, texts, touchSize } from '@/theme/looks';

import { absolute, centred, row } from './shared';

const white = { color: colours.ground };
const expressBlue = '{palette.secondary.button}';

/** How many units the cart holds, on its corner. */
const bubble = {
  ...centred,
  ...absolute,
  top: 2,
  right: 0,
  minWidth: 20,
  height: 20,
  paddingHorizontal: 4,
  borderRadius: 10,
};
const count = { fontFamily: '{fonts.primary.bold}', fontSize: '{fontSize[1]}' };

const button = { ...centred, width: touchSize, height: touchSize };

/** White on the colour of the store. */
const ofStore = {
  containerHeader: { height: 60, backgroundColor: '{palette.primary.button}' },
  containerHeaderVrumo: { height: 60, backgroundColor: expressBlue },
  containerBackButtom: button,
  textHeader: { ...texts.screenTitle, ...white },
  textSubTitle: { ...texts.secondary, ...white },
  containerRightButtom: { ...row, alignItems: 'center' },
  containerIconDelete: button,
  containerIconRight: button,
  containerIconRightVrumo: { ...button, opacity: 0.6 },
  containerIconRightVrumoAvailable: button,
  containerCart: button,
  colorIcon: { ...white, width: 25, height: 25 },
  containerCartBadge: { ...bubble, backgroundColor: colours.ground },
  cartBadgeCount: { ...count, color: colours.text },
  cartBadgeCountNinetyNine: { ...count, color: colours.text },
};

export const headers = {
  'styles.header-custom-mainText': ofStore,
  'styles.header-custom-my-lists': ofStore,
  'styles.header-custom-cart': ofStore,
  'styles.header-plp': ofStore,
  // The days of a raffle take a long line.
  'styles.header-raffles': {
    ...ofStore,
    textSubTitle: { ...ofStore.textSubTitle, fontSize: '{fontSize[1]}' },
  },
  // Dark on white, so that nothing competes with the product.
  'styles.header-pdp': {
    ...ofStore,
    containerHeader: { height: 60 },
    containerHeaderVrumo: { height: 60 },
    textHeader: texts.sectionTitle,
    textSubTitle: texts.secondary,
    colorIcon: { ...ofStore.colorIcon, color: colours.choice },
    containerCartBadge: { ...bubble, backgroundColor: colours.action },
    cartBadgeCount: { ...count, ...white },
    cartBadgeCountNinetyNine: { ...count, ...white },
  },

  'styles.tab-bar-cart': {
    // As large as a thumb, yet it takes no more room than its drawing.
    container: { padding: 10, margin: -10 },
    wrapper: { ...bubble, zIndex: 1, backgroundColor: colours.ground },
    wrapperVrumo: {},
    numberCart: { ...count, color: colours.text },
    numberCartVrumo: { color: expressBlue },
  },
};
