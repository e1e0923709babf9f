import { useEffect, useEffectEvent } from 'react';

import { useCommons } from '@/framework/commerce/useCommons';
import { useIsSignedIn } from '@/framework/navigation/useIsSignedIn';
import { useExtension } from '@/framework/screens/ExtensionProvider';

import { getAmbrelClient } from '../customer/getAmbrelClient';

/** Whether who has signed in is a member of the loyalty programme; undefined while nobody knows. */
export function useIsMember(): boolean | undefined {
  const isSignedIn = useIsSignedIn();
  const user = useCommons().StateMachine.getData('authentication')?.context.user;
  const { hooks } = useExtension();
  // They may have joined since it was last looked up.
  const lookUp = useEffectEvent(() => getAmbrelClient(hooks));
  useEffect(() => {
    if (isSignedIn) lookUp();
  }, [isSignedIn]);
  return isSignedIn ? user?.isAmbrel : false;
}
