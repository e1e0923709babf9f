import { colours } from '@/theme/looks';

import { absolute } from './shared';

const dots = {
  indicator: { ...absolute, left: 0, right: 0, bottom: 8 },
  indicatorActive: { backgroundColor: colours.choice },
  indicatorInactive: { backgroundColor: '{palette.gray.D200}' },
  // Under the banners, not on them.
  indicatorOutside: { position: 'relative', bottom: 0, marginVertical: 12 },
};

/** Banners that don't fill the width are cards. They begin where the titles of the sections do. */
const strip = { containerFlatMargin: { paddingLeft: 16 }, ...dots };

export const sliders = {
  'styles.home-slider-main': strip,
  'styles.home-slider-main-wincha': strip,
  'styles.home-slider-main-plp': strip,
};
