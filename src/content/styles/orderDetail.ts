import { colours, corners, mainButton, shadow, texts } from '@/theme/looks';

import { button, buttonText, notice, otherButton, otherButtonText } from './noticeBox';
import { row, spacedRow } from './shared';

const dottedLine = {
  height: 2,
  marginBottom: 12,
  borderWidth: 1,
  borderStyle: 'dotted',
  borderColor: colours.line,
};

/** One order, and the question before it is cancelled. */
export const orderDetail = {
  'styles.order-detail': {
    mainContainerOrderDetail: { flex: 1, backgroundColor: colours.ground },
    contentOrderDetail: { gap: 16, padding: 16 },
    awaitedPart: { height: 72, borderRadius: corners.card, backgroundColor: colours.awaited },

    containerHeaderIdAndStatus: { ...spacedRow, flexWrap: 'wrap', columnGap: 12, rowGap: 4 },
    wrapperTextId: { ...row, flexShrink: 1, alignItems: 'center', gap: 8 },
    textIdOrder: { ...texts.sectionTitle, flexShrink: 1 },
    textIdOrderZoom: { fontSize: '{fontSize[3]}' },
    textStatusOrder: {
      ...texts.secondary,
      fontFamily: '{fonts.primary.bold}',
      color: colours.choice,
    },
    textStatusOrderZoom: { fontSize: 10 },

    containerItemsOrder: { ...spacedRow, gap: 12 },
    countOrder: { flexShrink: 1, gap: 4 },
    orderTitleText: texts.strong,
    orderSubTitleText: texts.secondary,
    containerImage: { ...row, alignItems: 'center' },
    cardImages: {
      borderWidth: 1,
      borderRadius: corners.card,
      borderColor: colours.line,
      backgroundColor: colours.ground,
    },
    textCardImages: texts.strong,

    containerDate: { gap: 4 },
    containerMethod: { gap: 8 },
    lineDottedFirst: dottedLine,
    lineDottedSecond: dottedLine,
    lineDottedThird: dottedLine,
    lineDottedFourth: dottedLine,
    lineDottedFifth: dottedLine,
    textTitleFirst: texts.strong,
    textDescriptionFirst: { ...texts.body, lineHeight: 20, color: colours.quiet },

    containerButtons: { gap: 12 },
    buttonContainerSecondary: otherButton,
    buttonTextSecondary: otherButtonText,
    containerTotalValue: { ...spacedRow, gap: 12 },
    textPriceItems: { ...texts.body, flexShrink: 1, color: colours.quiet },
    textPriceValue: texts.body,
    textTotal: texts.sectionTitle,
    textTotalValue: texts.sectionTitle,

    footOrderDetail: {
      paddingTop: 12,
      paddingHorizontal: 16,
      backgroundColor: colours.ground,
      boxShadow: shadow,
    },
    purchageAgainButton: button,
    purchageAgainButtonText: buttonText,
  },

  'styles.modalConfirmationOrder': {
    containerModal: notice.overlay,
    contentModal: notice.modalContainer,
    title: notice.title,
    description: notice.contentText,
    containerButtons: { ...row, alignSelf: 'stretch', gap: 12 },
    buttonAceptar: { ...mainButton, flex: 1, paddingHorizontal: 8 },
    textAceptar: notice.textAceptButton,
    buttonEliminar: { ...otherButton, flex: 1, paddingHorizontal: 8 },
    textEliminar: otherButtonText,
  },
};
