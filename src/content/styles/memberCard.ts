import { colours, corners, texts } from '@/theme/looks';

import { button, buttonText } from './noticeBox';
import { centred, closeButton } from './shared';

/** The loyalty card. Its ground stays white, whatever else changes: scanners read it. */
export const memberCard = {
  'styles.modal-QR': {
    overlayQR: { flex: 1, backgroundColor: '{palette.black.dark50}' },

    contentInfoQR: {
      alignItems: 'center',
      paddingBottom: 16,
      borderRadius: corners.sheet,
      backgroundColor: '#FFFFFF',
    },
    containerQR: centred,
    containerBarCode: { ...centred, height: 80 },
    containerBarcodeTextButton: { alignItems: 'center', gap: 4, paddingTop: 16 },
    infoTextName: { ...texts.sectionTitle, textAlign: 'center' },
    infoClientCirel: {
      ...texts.body,
      fontFamily: '{fonts.primary.semiBold}',
      textAlign: 'center',
      color: colours.choice,
    },
    infoText: { ...texts.secondary, lineHeight: 16, textAlign: 'center' },
    exitButton: { ...button, marginTop: 12, paddingHorizontal: 12 },
    exitText: { ...buttonText, textAlign: 'center' },

    nonAmbrelContainer: {
      overflow: 'hidden',
      borderRadius: corners.sheet,
      backgroundColor: colours.ground,
    },
    nonAmbrelBackgroundImage: { width: '100%' },
    nonAmbrelContent: { gap: 12, paddingTop: '52%', paddingBottom: 24, paddingHorizontal: 24 },
    exitButtonNonAmbrelClient: closeButton,
    nonAmbrelTitleText: { ...texts.screenTitle, lineHeight: 24, textAlign: 'center' },
    nonAmbrelInfoText: { ...texts.body, lineHeight: 20, textAlign: 'center' },
    boldText: { fontFamily: '{fonts.primary.bold}' },
  },
};
