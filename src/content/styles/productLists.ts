import {
  colours,
  corners,
  mainButton,
  mainButtonText,
  shadow,
  texts,
  touchSize,
} from '@/theme/looks';

import { centred, closeButton, row } from './shared';

const restriction = { ...row, overflow: 'hidden', borderRadius: corners.card };
const restrictionText = { ...texts.secondary, flex: 1, padding: 10, color: colours.text };

export const productLists = {
  'styles.stop-and-compare': {
    mainContainer: { ...row, alignItems: 'center', minHeight: touchSize },
    button: { ...centred, paddingHorizontal: 12 },
    buttonOpen: {
      height: 32,
      borderWidth: 1,
      borderColor: colours.choice,
      borderRadius: corners.button,
    },
    textOpen: { ...texts.secondary, color: colours.choice },
    modalOverlay: { flex: 1, backgroundColor: 'rgba(0,0,0,0.5)' },
    centeredView: { ...centred, padding: 24 },
    modalView: {
      width: '100%',
      maxWidth: 400,
      gap: 12,
      padding: 20,
      borderRadius: corners.sheet,
      backgroundColor: colours.ground,
      boxShadow: shadow,
    },
    closeButtonContainer: closeButton,
    closeButtonIcon: {},
    modalTitle: { ...texts.sectionTitle, paddingRight: 32 },
    modalText: texts.body,
    buttonClose: { ...mainButton, marginTop: 8 },
    textStyle: mainButtonText,
  },

  'styles.ageRestrictionBannerPLP': {
    container: {
      ...restriction,
      marginHorizontal: 16,
      marginVertical: 8,
      backgroundColor: '#FFF6E0',
    },
    iconContainer: { ...centred, width: 40, backgroundColor: '#FFB01C' },
    restrictedMessage: restrictionText,
  },
  'styles.ageRestrictionBannerPDP&Cart': {
    container: { ...restriction, marginVertical: 12, backgroundColor: colours.ground },
    iconContainer: { ...centred, width: 40, backgroundColor: '#E30613' },
    generalText: restrictionText,
    termsText: { color: colours.choice, textDecorationLine: 'underline' },
  },
};
