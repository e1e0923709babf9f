import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { onAppStateChange } from '@/device/appState';
import { useCommons } from '@/framework/commerce/useCommons';

import { isSignedIn } from '../session/isSignedIn';
import { useTokenManagement } from './useTokenManagement';

/**
 * Checks the sign-in of a customer whenever the screen comes to the front, alone or with the app, and right after they
 * signed in. Overnight it can run out under a screen that was left open.
 */
export function useTokenCheck(): void {
  const { StateMachine } = useCommons();
  const isCustomer = isSignedIn(StateMachine);
  const { validateOAuthToken } = useTokenManagement();

  useFocusEffect(
    useCallback(() => {
      if (!isCustomer) return undefined;
      const check = () =>
        void validateOAuthToken().catch((error) =>
          console.warn('The sign-in could not be checked', error),
        );
      check();
      return onAppStateChange((state) => state === 'active' && check());
    }, [isCustomer, validateOAuthToken]),
  );
}
