import { colours, corners, texts, touchSize } from '@/theme/looks';

import { centred, row } from './shared';

/** The place at the foot of a card, which the button and the stepper take in turn. */
export const cardControl = {
  width: '100%',
  height: touchSize,
  marginTop: 8,
  borderRadius: corners.button,
};

/** One unit more or less, on a card or on a line of the cart. */
export const stepButton = {
  ...centred,
  width: touchSize,
  height: touchSize,
  borderRadius: corners.button,
  backgroundColor: colours.choice,
};

export const stepGlyph = {
  fontFamily: '{fonts.primary.bold}',
  fontSize: '{fontSize[7]}',
  lineHeight: 26,
  color: colours.ground,
};

/** The steppers that change how much of a product the cart holds. */
export const cartControls = {
  'styles.default-list-mode': {
    containerQuantityDetail: {
      ...cardControl,
      ...row,
      backgroundColor: colours.grouped,
    },
    buttonQuantityDetail: stepButton,
    buttonQuantityDetailDisabled: { ...stepButton, backgroundColor: colours.line },
    textDecrement: stepGlyph,
    textIncrement: stepGlyph,
    textIncrementDisabled: { ...stepGlyph, color: colours.quiet },
    containerQuantity: { ...centred, flex: 1 },
    textQuantityDetail: texts.sectionTitle,
    textQuantityDetailDisabled: { ...texts.sectionTitle, color: colours.quiet },
  },
};
