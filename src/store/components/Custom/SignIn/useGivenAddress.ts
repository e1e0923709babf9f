import { useEffect } from 'react';

import { useCommons } from '@/framework/commerce/useCommons';
import { useLastingScreen } from '@/framework/screens/useCurrentBlock';

/**
 * The e-mail address that a code was sent to. Who has come by a link has given none: no code would be right, so they are
 * led to `first`, the step that asks for it.
 */
export function useGivenAddress(first: string): string {
  useLastingScreen();
  const { StateMachine, Navigation } = useCommons();
  const email = StateMachine.getData('authentication')?.context.user?.email ?? '';
  const isMissing = !email;
  useEffect(() => {
    if (isMissing) Navigation.linkTo(first, { replace: true });
  }, [isMissing, first, Navigation]);
  return email;
}
