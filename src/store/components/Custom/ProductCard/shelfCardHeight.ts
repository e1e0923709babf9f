import { PixelRatio } from 'react-native';

/** How much texts on cards grow at most with the phone's text size, so that shelves can reserve the room. */
export const maxFontSizeMultiplier = 1.2;

/** How high the lines of a card are in its sheets. */
export const cardLines = { brand: 16, name: 16, small: 14, before: 16, price: 22 };

/** The button that leads to the express store. */
export const expressButton = { height: 32, marginTop: 8 };

/** The lines of a product with a lower price for a credit card. Others can use the room for a longer name. */
const { brand, name, small, before, price } = cardLines;
const lines = [brand, name, name, small, before, price, price];

/** The picture, the button or its stepper, and what lies between them and the texts. */
const pictureAndControls = 130 + 52 + 28;

/**
 * The height that a sideways shelf reserves until it has its cards. It grows for the few cards that need more. Each
 * line is rounded up, as phones may do.
 */
export const shelfCardHeight = lines.reduce((sum, line) => {
  const scale = Math.min(PixelRatio.getFontScale(), maxFontSizeMultiplier);
  return sum + Math.ceil(line * scale);
}, pictureAndControls);

/** The height that a shelf reserves if its cards also have the button to the express store. */
export const heightBesideExpress = shelfCardHeight + expressButton.marginTop + expressButton.height;
