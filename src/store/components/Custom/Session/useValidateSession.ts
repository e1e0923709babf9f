import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useId, useState } from 'react';

import { useCommons } from '@/framework/commerce/useCommons';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { useStyles } from '@/framework/styles/useStyles';
import { getCurrentDate } from '@/framework/utilities/getCurrentDate';
import { isSignedIn } from '@/state/session/isSignedIn';
import { useSessionNotice } from '@/state/token/sessionNotice';
import { signOutUnasked } from '@/state/token/signOutUnasked';

export type ValidateSessionProps = {
  /** The hook that signs out. */
  context: string;
  style?: string;
};

export function useValidateSession({ context, style }: ValidateSessionProps) {
  const styles = useStyles(style);
  const { hooks } = useExtension();
  const { StateMachine, Navigation } = useCommons();

  const isCustomer = isSignedIn(StateMachine);
  const [hasExpired] = useState(() => {
    const expiry = StateMachine.getData('authentication')?.context.user?.expiresIn;
    return !!expiry && getCurrentDate() > expiry;
  });
  const revalidate = useEffectEvent(() => hooks.useRevalidateToken?.({ hooks }));
  useEffect(() => {
    // This only tells the platform. `useTokenCheck` finds out whether the session has ended.
    if (hasExpired && isCustomer) revalidate();
  }, [hasExpired, isCustomer]);

  async function onPress() {
    await signOutUnasked(() => hooks[context]?.({ hooks }));
    Navigation.linkTo('/auth/signin/classic', { over: '/walkthrough' });
  }

  return { styles, showModal: useIsTelling(), onPress };
}

/** Whether this screen is to tell that the session has ended. It offers to do so while it is in front. */
function useIsTelling(): boolean {
  const screen = useId();
  useFocusEffect(
    useCallback(() => {
      useSessionNotice.setState({ inFront: screen });
      return () => withdraw('inFront', screen);
    }, [screen]),
  );
  useEffect(() => () => withdraw('telling', screen), [screen]);
  return useSessionNotice(({ telling }) => telling === screen);
}

/** Gives up the screen's place, unless the next screen has taken it already. */
function withdraw(place: 'inFront' | 'telling', screen: string): void {
  if (useSessionNotice.getState()[place] === screen) {
    useSessionNotice.setState({ [place]: undefined });
  }
}
