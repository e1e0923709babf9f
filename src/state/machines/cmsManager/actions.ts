import type { MachineAction } from '@/framework/documents';

import { cardLogos } from './content/cardLogos';
import { normalizeFlagsFiltered } from './normalizeFlagsFiltered';
import type { CmsManagerContext } from './types';

const actions: Record<string, MachineAction> = {
  /** Only what marks products; the rest of the configuration stays. */
  reset(context: CmsManagerContext) {
    context.tCardPromotionFlags = { ...cardLogos };
    context.customFlags = [];
    context.flagsFiltered = normalizeFlagsFiltered();
  },

  'filter-data'(context: CmsManagerContext) {
    context.flagsFiltered = normalizeFlagsFiltered(context.customFlags);
  },
};

export default actions;
