import { absolute, centred } from './shared';

const button = { ...centred, height: 52, borderRadius: 10, marginVertical: 10 };
const buttonText = { fontFamily: '{fonts.primary.bold}', fontSize: '{fontSize[3]}' };

export const walkthrough = {
  'styles.walkthrough-buttons': {
    walkthroughContainer: { flex: 1 },
    wrapper: { ...centred, flex: 1, flexDirection: 'column-reverse' },
    signupLink: { ...button, backgroundColor: '{palette.primary.light}' },
    signupLinkText: { ...buttonText, color: '{palette.secondary.button}' },
    continueLink: { ...button, backgroundColor: '{palette.secondary.button}' },
    continueLinkText: { ...buttonText, color: '{palette.primary.light}' },
    guestLink: { ...centred, height: 52, marginBottom: 20, marginTop: 10 },
    guestLinkText: { ...buttonText, color: '{palette.primary.light}' },
    overlay: { ...absolute, top: 0, left: 0, right: 0, bottom: 0 },
    containerTitle: { justifyContent: 'center', alignItems: 'flex-start' },
    textTitle: {
      fontSize: '{fontSize[9]}',
      color: '{palette.primary.light}',
      fontFamily: '{fonts.primary.extraBold}',
      marginTop: 10,
    },
    textDescription: {
      fontSize: '{fontSize[3]}',
      color: '{palette.primary.light}',
      fontFamily: 'Montserrat-SemiBold',
      marginTop: '{spacing[2]}',
    },
    containerButtons: { flex: 1, justifyContent: 'flex-end' },
    backgroundImage: { ...centred, flex: 1, backgroundColor: 'transparent' },
  },

  'styles.walkthrough-container': {
    gridContainer: {
      backgroundColor: '{palette.primary.background}',
      padding: 20,
      paddingTop: 95,
      flex: 1,
      flexDirection: 'column',
      justifyContent: 'flex-start',
      alignItems: 'flex-start',
    },
  },
  'styles.walkthrough-container-logo': { gridItem: { width: 54, height: 54 } },
  'styles.walkthrough-title': {
    text: {
      color: '{palette.gray.800}',
      fontFamily: '{fonts.primary.black}',
      fontSize: '{fontSize[10]}',
      fontStyle: 'normal',
      lineHeight: 36,
      textTransform: 'uppercase',
      paddingTop: 25,
    },
  },
  'styles.walkthrough-description': {
    text: {
      color: '{palette.gray.800}',
      fontFamily: '{fonts.main.regular}',
      fontSize: '{fontSize[5]}',
      fontStyle: 'normal',
      lineHeight: 25,
      paddingTop: 14,
    },
  },
  'styles.walkthrough-container-buttons': {
    gridItem: { ...absolute, width: '111%', bottom: '13%' },
  },
  'styles.walkthrough-guest-button-link-text': {
    text: {
      textAlign: 'center',
      fontFamily: '{fonts.main.medium}',
      fontWeight: 600,
      fontSize: '{fontSize[4]}',
      color: '{palette.gray.800}',
      textTransform: 'uppercase',
      paddingTop: 18,
    },
  },
};
