import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useCommons } from '@/framework/commerce/useCommons';

import { useTokenManagement } from './useTokenManagement';

/** Checks the sign-in of a customer whenever the screen comes to the front, and right after they signed in. */
export function useTokenCheck(): void {
  const { StateMachine } = useCommons();
  const isAuthorized = StateMachine.getData('authentication')?.value === 'authorized';
  const { validateOAuthToken } = useTokenManagement();

  useFocusEffect(
    useCallback(() => {
      if (!isAuthorized) return;
      validateOAuthToken().catch((error) =>
        console.warn('The sign-in could not be checked', error),
      );
    }, [isAuthorized, validateOAuthToken]),
  );
}
