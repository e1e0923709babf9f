import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { useCommons } from '@/framework/commerce/useCommons';
import { patience } from '@/framework/requests/ask';
import { atMost } from '@/framework/requests/atMost';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { logMarketingEvent } from '@/framework/telemetry/logMarketingEvent';
import { checkEmployee } from '@/state/customer/checkEmployee';
import { getAmbrelClient } from '@/state/customer/getAmbrelClient';
import { repairCustomer } from '@/state/customer/repairCustomer';
import { isSignedIn } from '@/state/session/isSignedIn';
import { validateSession } from '@/state/session/validateSession';
import { useTokenCheck } from '@/state/token/useTokenCheck';

/**
 * What the account sees to whenever it comes to the front. Only the customer's name is worth waiting for: `isLoading`
 * says that it may still come, `retry` starts anew.
 */
export function useAccountUpkeep() {
  const { hooks } = useExtension();
  const { StateMachine } = useCommons();
  const isFocused = useIsFocused();
  const record = StateMachine.getData('authentication')?.context.user;
  const isCustomer = isSignedIn(StateMachine);
  const [isLoading, setLoading] = useState(true);
  const [attempt, setAttempt] = useState(0);

  useTokenCheck();

  const checkSession = useEffectEvent(() => validateSession(hooks, 'ProfileCustomer'));
  useEffect(() => {
    if (isFocused) checkSession();
  }, [isFocused]);

  const repair = useEffectEvent(() => atMost(patience, repairCustomer(hooks), undefined));
  const lookUp = useEffectEvent(() => Promise.all([getAmbrelClient(hooks), checkEmployee(hooks)]));
  useEffect(() => {
    if (!isFocused || !isCustomer) return;
    repair()
      .finally(() => setLoading(false))
      .then(lookUp)
      .catch((error) => console.warn('The customer could not be looked up', error));
  }, [isFocused, isCustomer, attempt]);

  useEffect(() => {
    if (isFocused) logMarketingEvent('af_tab_myaccount_click_v3', {}, clickNotes);
  }, [isFocused, record]);

  function retry() {
    setLoading(true);
    setAttempt(attempt + 1);
  }
  return { isLoading, retry };
}

const clickNotes = { failed: 'Error registrando evento de CLICK myaccount:' };
