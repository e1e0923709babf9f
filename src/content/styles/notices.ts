import { hangingCard } from '@/store/components/common/Toast/hangingCard';
import { shadow } from '@/theme/looks';

import { notice } from './noticeBox';
import { absolute, centred, row } from './shared';

/** What the app says over its screens: that it's offline, and what a push message brings. */
export const notices = {
  // Drawn without `useStyles`, which puts the theme's values in the place of tokens: literal values only.
  'styles.view-offline': {
    viewContainer: { ...centred, flex: 1, gap: 24, padding: 32, backgroundColor: '#E30613' },
    textOffline: {
      fontFamily: 'Montserrat-SemiBold',
      fontSize: 16,
      lineHeight: 24,
      textAlign: 'center',
      color: '#fff',
    },
  },
  'styles.default-notify-on-message': {
    toast: {
      ...absolute,
      left: '{spacing[3]}',
      right: '{spacing[3]}',
      borderRadius: 8,
      backgroundColor: '{palette.primary.light}',
      boxShadow: shadow,
    },
    toastWrapper: { ...row, gap: 12, padding: 12, paddingRight: 48 },
    containerImage: { justifyContent: 'center' },
    toastImage: { width: 40, height: 40, borderRadius: 8 },
    containerText: { flex: 1, gap: 2 },
    containerToastTitle: row,
    toastTitle: {
      flex: 1,
      fontFamily: '{fonts.primary.bold}',
      fontSize: '{fontSize[3]}',
      color: '{palette.secondary.dark}',
    },
    toastText: {
      fontFamily: '{fonts.primary.medium}',
      fontSize: '{fontSize[2]}',
      color: '{palette.gray.C300}',
    },
    toastButtonClose: { ...centred, ...absolute, top: 0, right: 0, width: 44, height: 44 },
  },
  'styles.validate-session': {
    overlay: notice.overlay,
    modalContainer: notice.modalContainer,
    containerTextIcon: { ...row, alignItems: 'center', alignSelf: 'stretch', gap: 12 },
    textTitleModal: { ...notice.title, flex: 1, textAlign: 'left' },
    containerButtonsModal: { alignSelf: 'stretch' },
    buttonSignIn: notice.buttonAcept,
    textSignInButton: notice.textAceptButton,
  },
  // The toasts of the screens that draw their own. They look like those of the app.
  'styles.toast-default': {
    success: {
      mainContainer: {
        ...hangingCard,
        gap: 12,
        paddingHorizontal: 12,
      },
      containerIconError: centred,
      containerText: { flex: 1 },
      text2: {
        fontFamily: '{fonts.primary.semiBold}',
        fontSize: 13,
        color: '{palette.secondary.dark}',
      },
      containerIcon: centred,
      toasHidden: { display: 'none' },
    },
  },
};
