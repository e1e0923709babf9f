import { PixelRatio } from 'react-native';

/** Texts on cards grow with the customer's settings up to here: shelves must know how high a card is. */
export const maxFontSizeMultiplier = 1.2;

/** How high the lines of a card are in its sheets. */
export const cardLines = { brand: 16, name: 16, small: 14, before: 16, price: 22 };

/** The button that leads to the express store. */
export const expressButton = { height: 32, marginTop: 8 };

/** Of a product with a lower price for a card. Others have as much room for a longer name. */
const { brand, name, small, before, price } = cardLines;
const lines = [brand, name, name, small, before, price, price];

/** The picture, the button or its stepper, and what lies between them and the texts. */
const pictureAndControls = 130 + 52 + 28;

/**
 * What a sideways shelf keeps free for its cards before it has them. Few have more to say: then it grows. Phones
 * may round each line up.
 */
export const shelfCardHeight = lines.reduce((sum, line) => {
  const scale = Math.min(PixelRatio.getFontScale(), maxFontSizeMultiplier);
  return sum + Math.ceil(line * scale);
}, pictureAndControls);

/** What a shelf keeps free where its cards lead to the express store too. */
export const heightBesideExpress = shelfCardHeight + expressButton.marginTop + expressButton.height;
