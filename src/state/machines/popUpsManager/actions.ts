/*
 * Stores `isActive` for one kind of pop-up or the other, as it comes, so a false replaces the
 * undecided empty text.
 */
import type { MachineAction } from '@/framework/documents';

import type { PopUpsManagerContext } from './definition';

const actions: Record<string, MachineAction> = {
  'active-UpdatePopUps'(context: PopUpsManagerContext, { isActive }) {
    context.enableUpdatePopUps = isActive;
  },

  'active-PromotionalPopUps'(context: PopUpsManagerContext, { isActive }) {
    context.enablePromotionalPopUps = isActive;
  },
};

export default actions;
