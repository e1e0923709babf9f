import { colours, corners, shadow, texts } from '@/theme/looks';

import { absolute, centred, spacedRow } from './shared';

/** The room beside the titles, as on the shelves between which they stand. */
const side = 18;

const line = { height: 1, backgroundColor: colours.line };
const divider = (place: object) => ({ containerDividerLine: { ...line, ...place } });

export const homeBlocks = {
  'styles.home-container': {
    gridContainer: { backgroundColor: colours.ground },
    // What comes last can be scrolled out from under the button that floats above.
    scrollContentContainerStyle: { paddingBottom: 88 },
  },
  'styles.home-banner-container': { gridContainer: { marginBottom: 8 } },
  'styles.home-slider-main-container': { gridContainer: { marginBottom: 4 } },
  'styles.home-slider-main-container-secondary': { gridContainer: { marginTop: 16 } },
  'styles.home-slider-main-info': {
    containerText: { ...spacedRow, marginHorizontal: side },
    text: {
      color: colours.choice,
      fontFamily: '{fonts.primary.extraBold}',
      fontSize: '{fontSize[3]}',
    },
    textDescription: { ...texts.secondary, fontFamily: '{fonts.primary.semiBold}' },
    link: {
      text: {
        color: colours.choice,
        fontFamily: '{fonts.primary.extraBold}',
        fontSize: '{fontSize[2]}',
      },
    },
    separatorText: { ...line, marginHorizontal: side, marginTop: 4, marginBottom: 12 },
  },
  'styles.whatsapp-chat': {
    container: {
      ...centred,
      ...absolute,
      // On the left, because the assistant is on the right.
      left: 16,
      bottom: 16,
      zIndex: 1,
      width: 48,
      height: 48,
      borderRadius: corners.button,
      // The colour of its picture, which may load late.
      backgroundColor: '#25A556',
      boxShadow: shadow,
    },
  },
  'styles.close-modal-styles': {
    containerCloseIcon: { ...centred, alignSelf: 'flex-end', width: 44, height: 44 },
  },

  /** The express store says its name in its colour, a size above its shelves. */
  'styles.title-vrumo-store': {
    title: { ...texts.screenTitle, color: colours.choice, marginTop: 16, marginHorizontal: side },
    description: { ...texts.secondary, marginHorizontal: side },
  },
  'styles.divider-vrumo-store': divider({ marginHorizontal: side, marginTop: 12 }),
  'styles.divider-norvanta-store': divider({ marginVertical: 12 }),
  'styles.divider-modal-promo': divider({ marginVertical: 16 }),
  'styles.divider-informationModal': divider({ marginVertical: 12 }),
  'styles.divider-user-data': divider({ marginVertical: 12 }),
  'styles.divider-user-verify': divider({ marginVertical: 16 }),
  'styles.divider-points-cqp': divider({ marginVertical: 8 }),
  'styles.divider-cqp-filters': divider({ marginVertical: 16 }),
  'styles.divider-raffles-detail-horizontal': divider({ marginHorizontal: 16, marginVertical: 16 }),
  'styles.divider-raffles-detail-vertical': divider({
    width: 1,
    height: 'auto',
    alignSelf: 'stretch',
    marginHorizontal: 12,
  }),
};
