import { useCommons } from '@/framework/commerce/useCommons';

import { validateActive } from './validateActive';

/** Whether the customer shops in the express store now. */
export function useIsExpress(): boolean {
  const { StateMachine } = useCommons();
  return !!validateActive(StateMachine.getData('settingsStore')?.context.settings);
}
