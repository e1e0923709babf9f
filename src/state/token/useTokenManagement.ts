import { useCallback } from 'react';

import { useCommons } from '@/framework/commerce/useCommons';
import { useExtension } from '@/framework/screens/ExtensionProvider';

import { validateOAuthToken } from './validateOAuthToken';

/** The check of the sign-in, for screens that come to the front while a customer is signed in. */
export function useTokenManagement(): { validateOAuthToken(): Promise<null | undefined> } {
  const { hooks } = useExtension();
  const { StateMachine, Navigation } = useCommons();
  return {
    validateOAuthToken: useCallback(
      () => validateOAuthToken({ hooks, StateMachine, linkTo: Navigation.linkTo }),
      [hooks, StateMachine, Navigation],
    ),
  };
}
