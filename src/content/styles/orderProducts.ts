import { colours, corners, texts } from '@/theme/looks';

import { notice } from './noticeBox';
import { centred, row } from './shared';

const title = { ...texts.screenTitle, paddingHorizontal: 16 };

/** The products of an order in a list. */
export const orderProducts = {
  'styles.modal-products-list': {
    overlayModalProductsList: notice.overlay,
    modalContainerProductsList: {
      width: '100%',
      maxWidth: 400,
      maxHeight: '90%',
      paddingBottom: 8,
      borderRadius: corners.sheet,
      backgroundColor: colours.ground,
    },
    // Above the title that reaches up to it.
    containerButtonExitProductsList: { zIndex: 1, alignSelf: 'flex-end', marginBottom: -12 },
    buttonExitProductsList: { ...centred, width: 48, height: 48 },
    titleText: title,
    subTitleText: { ...texts.secondary, marginTop: 4, marginBottom: 12, paddingHorizontal: 16 },
    containerDividerLine: { height: 1, backgroundColor: colours.line },
    cardProductList: { ...row, alignItems: 'center', gap: 12, paddingHorizontal: 16 },
    cardImageProduct: { borderRadius: corners.card },
    containerTextModal: { flex: 1, gap: 2 },
    priceModal: texts.sectionTitle,
    productNameModal: { ...texts.body, lineHeight: 18 },
    productUnitesModal: texts.secondary,
  },
};
