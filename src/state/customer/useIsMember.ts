import { useCommons } from '@/framework/commerce/useCommons';
import { useIsSignedIn } from '@/framework/navigation/useIsSignedIn';
import { usePolling } from '@/framework/navigation/usePolling';
import { useExtension } from '@/framework/screens/ExtensionProvider';

import { getAmbrelClient } from './getAmbrelClient';

/** Whether the signed-in customer is a member of the loyalty programme; undefined while that isn't known. */
export function useIsMember(): boolean | undefined {
  const isSignedIn = useIsSignedIn();
  const user = useCommons().StateMachine.getData('authentication')?.context.user;
  const { hooks } = useExtension();
  const isMember = isSignedIn ? user?.isAmbrel : false;
  // They may have joined since it was last looked up.
  usePolling({
    about: isSignedIn ? 'membership' : undefined,
    every: isMember === undefined ? 15_000 : undefined,
    ask: () => getAmbrelClient(hooks),
  });
  return isMember;
}
