import { PixelRatio } from 'react-native';

/** Texts on cards grow with the customer's settings up to here: shelves must know how high a card is. */
export const maxFontSizeMultiplier = 1.2;

const picture = 146;
const texts = 138;

/** Of the cards on sideways shelves, whatever they show. */
export const shelfCardHeight = Math.ceil(
  picture + texts * Math.min(PixelRatio.getFontScale(), maxFontSizeMultiplier),
);
