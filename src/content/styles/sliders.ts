import { colours, corners } from '@/theme/looks';

import { absolute } from './shared';

const dots = {
  indicator: { ...absolute, left: 0, right: 0, bottom: 8 },
  indicatorActive: { backgroundColor: colours.choice },
  indicatorInactive: { backgroundColor: '{palette.gray.D200}' },
  // Under the banners, not on them.
  indicatorOutside: { position: 'relative', bottom: 0, marginTop: 12 },
};

/** Fills the width; narrower banners are cards, which begin where the titles of the sections do. */
const main = {
  containerFlatMargin: { paddingLeft: 16 },
  imageSlider: { borderRadius: 0 },
  ...dots,
};

export const sliders = {
  'styles.home-slider-main': main,
  'styles.home-slider-main-wincha': main,
  'styles.home-slider-main-plp': {
    ...main,
    imageSlider: { borderRadius: corners.card },
  },
};
