/*
 * Style sheets for the cards of the home screen: the block that holds them, its title and link,
 * two sizes of card, and the text and button drawn over a card. The outer keys are sheet names,
 * which `index.ts` spreads into the one map of the app; the inner keys name the parts of a sheet.
 * Values in braces, such as `{spacing[3]}`, are plain strings here and become numbers, colours or
 * fonts only when `useStyles` puts the theme's values in their place, so they can't be used in
 * arithmetic.
 */
import { absolute } from './shared';

/**
 * The cards have fixed heights, 280 for the main one and 198 for the other, and `overflow:
 * 'hidden'` cuts their content to the rounded corners. Only the main card brings margins of its
 * own. The text container is 140 wide and the link 114, so a wider link label has 26 to grow
 * before it reaches the container's edge.
 */
export const homeCards = {
  'styles.home-card-and-title-container': {
    gridContainer: { marginVertical: 40, marginHorizontal: '{spacing[3]}' },
  },
  'styles.home-card-title-main-container': { gridContainer: { marginBottom: 24 } },
  'styles.home-card-title-main': {
    text: {
      color: '{palette.secondary.dark}',
      fontFamily: 'Montserrat-SemiBold',
      fontSize: '{fontSize[4]}',
    },
  },
  'styles.home-card-title-link': {
    text: {
      color: '{palette.secondary.main}',
      fontFamily: 'Montserrat-SemiBold',
      fontSize: '{fontSize[3]}',
    },
  },
  'styles.home-card-container-main': {
    gridContainer: {
      borderRadius: '{spacing[3]}',
      flex: null,
      height: 280,
      marginTop: '{spacing[2]}',
      marginHorizontal: '{spacing[3]}',
      overflow: 'hidden',
    },
  },
  'styles.home-card-container': {
    gridContainer: { borderRadius: '{spacing[3]}', flex: null, height: 198, overflow: 'hidden' },
  },
  'styles.home-card-text-container': {
    gridContainer: {
      ...absolute,
      bottom: '{spacing[0]}',
      flex: null,
      marginLeft: '{spacing[3]}',
      marginBottom: 24,
      width: 140,
    },
  },
  'styles.home-card-title': {
    text: {
      color: '{palette.textPrimary.dark}',
      fontFamily: '{fonts.primary.regular}',
      fontSize: '{fontSize[2]}',
    },
  },
  'styles.home-card-description': {
    text: {
      color: '{palette.textPrimary.dark}',
      fontFamily: '{fonts.primary.regular}',
      fontSize: '{fontSize[3]}',
    },
  },
  'styles.home-card-link': {
    text: {
      backgroundColor: '{palette.primary.button}',
      borderRadius: '{spacing[2]}',
      color: '{palette.textPrimary.dark}',
      fontFamily: '{fonts.primary.medium}',
      fontSize: '{fontSize[3]}',
      height: 32,
      lineHeight: '{spacing[3]}',
      marginTop: '{spacing[3]}',
      paddingVertical: '{spacing[2]}',
      textAlign: 'center',
      width: 114,
    },
  },
  'styles.home-cms-link': {
    textTitle: {
      color: '{palette.secondary.dark}',
      fontFamily: 'Montserrat-SemiBold',
      fontSize: '{fontSize[4]}',
      textAlign: 'center',
    },
    containerCmsLink: { marginHorizontal: 0 },
  },
};
