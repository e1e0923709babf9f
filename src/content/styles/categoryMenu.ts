/*
 * Styles the category cards, the row of subcategory links above them and the small carousels of
 * categories. Large and small cards share one object, as do both carousels, so giving one of a
 * pair its own look means copying the object first.
 */
import { colours, corners, texts } from '@/theme/looks';

import { centred } from './shared';

/**
 * The height is a minimum, so that long names can make the card grow. An image of 72, the gap of 8
 * and the vertical padding of 24 make 104, which leaves 40 for the name before that happens.
 */
const card = {
  ...centred,
  gap: 8,
  minHeight: 144,
  paddingVertical: 12,
  paddingHorizontal: 8,
  borderRadius: corners.card,
  backgroundColor: colours.grouped,
};

/**
 * A text of at most 98 in an item 100 wide leaves 1 free on both sides, so neighbouring names
 * don't touch.
 */
const carousel = {
  containerGralCarousel: { marginTop: 8, marginBottom: 16, marginLeft: 12 },
  containerItem: { ...centred, gap: 4, width: 100 },
  imageCarousel: { width: 64, height: 64, borderRadius: corners.card },
  textCarousel: { ...texts.secondary, color: colours.text, fontSize: 11, maxWidth: 98 },
};

export const categoryMenu = {
  'styles.category-list': {
    container: { flex: 1, backgroundColor: colours.ground },
    containerCategories: { flex: 1 },
    containerMinSliderSubCategories: { gap: 8, paddingHorizontal: 16, paddingTop: 8 },
    itemMinSliderSubCategories: {
      ...texts.secondary,
      color: colours.choice,
      paddingHorizontal: 16,
      paddingVertical: 8,
      borderWidth: 1,
      borderColor: colours.choice,
      borderRadius: corners.button,
    },
    containerCard: card,
    containerSmallCard: card,
    image: { width: 72, height: 72 },
    textCard: { ...texts.body, textAlign: 'center' },
  },
  'styles.category-slider': carousel,
  'styles.category-slider-vrumo': carousel,
};
