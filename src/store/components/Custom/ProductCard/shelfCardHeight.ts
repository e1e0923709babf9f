import { PixelRatio } from 'react-native';

/** Texts on cards grow with the customer's settings up to here: shelves must know how high a card is. */
export const maxFontSizeMultiplier = 1.2;

const pictureAndGaps = 158;
/** Brand, name, unit price, seller and prices, at the line heights of the cards' sheets. */
const texts = 16 + 32 + 14 + 14 + 60;

/** The button that adds the product, or its stepper, and the gap above it. */
const controls = 52;

/** What a sideways shelf keeps free for its cards, whatever they show. */
export const shelfCardHeight = Math.ceil(
  pictureAndGaps + controls + texts * Math.min(PixelRatio.getFontScale(), maxFontSizeMultiplier),
);
