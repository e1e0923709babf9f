import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';

import { isExpressOpen } from './openingHours';

/** Tells at any moment whether the express store is open then. The component is drawn again for other hours. */
export function useValidateVrumoByTime(): () => boolean {
  useCmsConfigStore(({ context }) => context?.pdpBenefits);
  return isExpressOpen;
}
