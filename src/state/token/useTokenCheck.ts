import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

import { useCommons } from '@/framework/commerce/useCommons';

import { useTokenManagement } from './useTokenManagement';

/** Checks the sign-in of a customer whenever the screen comes to the front, and right after they signed in. */
export function useTokenCheck(): void {
  const { StateMachine } = useCommons();
  const isAuthorized = StateMachine.getData('authentication')?.value === 'authorized';
  const { validateOAuthToken } = useTokenManagement();
  const check = useRef(validateOAuthToken);
  // eslint-disable-next-line react-hooks/refs -- it is read in effects alone
  check.current = validateOAuthToken;

  useFocusEffect(
    useCallback(() => {
      if (!isAuthorized) return;
      check.current().catch((error) => console.warn('The sign-in could not be checked', error));
    }, [isAuthorized]),
  );
}
