/*
 * Styles the bar with two buttons side by side, their disabled looks, and the notice that asks
 * about a deletion.
 */
import { colours, mainButtonOff, mainButtonTextOff, shadow } from '@/theme/looks';

import { button, buttonText, deletionNotice, otherButton, otherButtonText } from '../noticeBox';
import { row } from '../shared';

/**
 * Follows the button's style, so its padding of 8 wins, and `flex: 1` gives both buttons the same
 * width. In the disabled look `mainButtonOff` comes after it and has the last word.
 */
const half = { ...row, flex: 1, gap: 6, paddingHorizontal: 8 };
// Large letters wrap beside their drawing.
const label = { flexShrink: 1 };

/** The bar that empties a list, or buys it. */
export const buyBar = {
  containerButtonAddToCartList: {
    ...row,
    gap: 8,
    paddingTop: 12,
    paddingHorizontal: 16,
    backgroundColor: colours.ground,
  },
  elevationContainer: { boxShadow: shadow },
  buttonEmptyList: { ...otherButton, ...half },
  textEmptyListDetail: { ...otherButtonText, ...label },
  buttonAddToCartList: { ...button, ...half },
  textAddToCartList: { ...buttonText, ...label },
  buttonContainerDisabled: { ...button, ...half, ...mainButtonOff },
  textDisabled: { ...buttonText, ...label, ...mainButtonTextOff },
  ...deletionNotice,
};
