/*
 * Styles a low strip of rounded category chips, and a collapsed state in which the strip takes no
 * height.
 */
import { centred, row } from './shared';

/**
 * The two chips made from this differ in their radius, 20 or 17, and in whether they clip what
 * overflows.
 */
const chip = {
  fontSize: '{fontSize[1]}',
  color: '{palette.secondary.button}',
  fontWeight: 700,
  textAlign: 'center',
  borderColor: '{palette.secondary.button}',
  borderWidth: 1,
  padding: 8,
};

/**
 * The strip is 60 high; the vertical padding takes 10 and leaves 50 for the chips. `containerNull`
 * also hides its overflow, because children can be drawn outside a box that has no height.
 */
export const categories = {
  'styles.plp-categories-list-slider': {
    containerScroll: {
      height: 60,
      flex: 0,
      flexGrow: 0,
      flexShrink: 0,
      // Browsers would take "flex: 0" for no height at all.
      flexBasis: 'auto',
      paddingVertical: 5,
    },
    containerNull: { overflow: 'hidden', height: 0, flexGrow: 0 },
    container: { ...row, backgroundColor: '{palette.gray.50}' },
    containerSlider: { ...centred, ...row, marginLeft: 5 },
    containerItem: {
      alignItems: 'center',
      marginHorizontal: 2,
      borderRadius: 20,
      borderColor: '{palette.secondary.button}',
    },
    categoryName: { ...chip, borderRadius: 20 },
    textSubcategorySlider: { ...chip, overflow: 'hidden', borderRadius: 17 },
  },
};
