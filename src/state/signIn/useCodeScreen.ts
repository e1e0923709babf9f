import { useEffect } from 'react';

import { useCommons } from '@/framework/commerce/useCommons';

import { forgetCodeScreen, heldCode, noteCode } from './codeScreen';

/**
 * Notes this screen as the one that waits for a code, until it is left. The function that it gives notes that another
 * code is mailed.
 */
export function useCodeScreen(): () => void {
  const { StateMachine, Navigation } = useCommons();
  const { value, context } = StateMachine.getData('authentication') ?? {};
  const { email, authenticationToken } = context?.user ?? {};
  // Who has gone on as a guest meanwhile waits for no code.
  const isWaiting = value !== 'unauthorized';
  const screen = Navigation.route()?.path;
  const service = authenticationToken ? 'platform' : undefined;

  useEffect(() => {
    if (!email || !screen || !isWaiting) return undefined;
    noteCode(email, { at: Date.now(), service, ...heldCode(email), screen });
    return forgetCodeScreen;
  }, [email, service, screen, isWaiting]);

  return () => {
    if (email && screen) noteCode(email, { at: Date.now(), service, screen });
  };
}
