import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useCommons } from '@/framework/commerce/useCommons';

import { isSignedIn } from '../session/isSignedIn';
import { useTokenManagement } from './useTokenManagement';

/** Checks the sign-in of a customer whenever the screen comes to the front, and right after they signed in. */
export function useTokenCheck(): void {
  const { StateMachine } = useCommons();
  const isCustomer = isSignedIn(StateMachine);
  const { validateOAuthToken } = useTokenManagement();

  useFocusEffect(
    useCallback(() => {
      if (!isCustomer) return;
      validateOAuthToken().catch((error) =>
        console.warn('The sign-in could not be checked', error),
      );
    }, [isCustomer, validateOAuthToken]),
  );
}
