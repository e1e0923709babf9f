import { useCommons } from '@/framework/commerce/useCommons';

import { isExpressActive } from './activeSalesChannel';

/** Whether the customer shops in the express store now. */
export const useIsExpress = (): boolean => isExpressActive(useCommons().StateMachine);
