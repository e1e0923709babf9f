import { colours, corners, texts, touchSize } from '@/theme/looks';

import { centred, row } from './shared';

/** The place at the foot of a card, which the button and the stepper take in turn. */
export const cardControl = {
  width: '100%',
  height: touchSize,
  marginTop: 8,
  borderRadius: corners.button,
};

export const stepGlyph = {
  fontFamily: '{fonts.primary.bold}',
  fontSize: '{fontSize[7]}',
  lineHeight: 26,
  color: colours.choice,
};

const stepButton = {
  ...centred,
  width: touchSize,
  height: touchSize,
  borderRadius: corners.button,
};

/** The steppers that change how much of a product the cart holds. */
export const cartControls = {
  'styles.default-list-mode': {
    containerQuantityDetail: {
      ...cardControl,
      ...row,
      backgroundColor: colours.grouped,
    },
    buttonQuantityDetail: { ...stepButton, backgroundColor: colours.choice },
    buttonQuantityDetailDisabled: { ...stepButton, backgroundColor: colours.line },
    textDecrement: { ...stepGlyph, color: colours.ground },
    textIncrement: { ...stepGlyph, color: colours.ground },
    textIncrementDisabled: { ...stepGlyph, color: colours.quiet },
    containerQuantity: { ...centred, flex: 1 },
    textQuantityDetail: texts.sectionTitle,
    textQuantityDetailDisabled: { ...texts.sectionTitle, color: colours.quiet },
  },
};
