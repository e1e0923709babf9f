import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { View } from 'react-native';

import { systemName } from '@/device/platform';
import { windowSize } from '@/device/window';
import { useCommons } from '@/framework/commerce/useCommons';
import { drawAhead } from '@/framework/navigation/linkTo';
import { afterFrame } from '@/framework/screens/afterFrame';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { useStatusStrip } from '@/framework/screens/statusStrip';
import { useLastingScreen } from '@/framework/screens/useCurrentBlock';
import { useStyles } from '@/framework/styles/useStyles';
import { isSignedIn } from '@/state/session/isSignedIn';
import { codeScreen } from '@/state/signIn/codeScreen';
import { activeHome } from '@/state/store/activeSalesChannel';
import { loadAppSettings } from '@/state/store/loadAppSettings';
import { useTokenCheck } from '@/state/token/useTokenCheck';

import { SplashPicture } from './SplashPicture';

/**
 * The screen where every launch begins: it leads customers home, and everybody else to the walkthrough. Who waits for a
 * code finds the screen that takes it above that.
 */
function Splash() {
  const { StateMachine, Navigation } = useCommons();
  const { hooks } = useExtension();
  const { container, image } = useStyles('splash-screen');
  const [isCustomer] = useState(() => isSignedIn(StateMachine));
  const isLong = systemName === 'ios';
  useStatusStrip(container?.backgroundColor);
  useTokenCheck();
  useLastingScreen();

  useFocusEffect(
    useCallback(() => {
      loadAppSettings(hooks);
      const endAhead = isLong && isCustomer ? drawHomeAhead() : undefined;
      const timer = setTimeout(
        () => {
          Navigation.linkTo(isCustomer ? activeHome() : '/walkthrough', { replace: true });
          const screen = isCustomer ? undefined : codeScreen();
          if (screen) Navigation.linkTo(screen);
        },
        isLong ? 2500 : 100,
      );
      return () => {
        clearTimeout(timer);
        endAhead?.();
      };
    }, [hooks, Navigation, isCustomer, isLong]),
  );

  // This screen begins below the status bar, but the sign stays where the system has drawn it in the whole window.
  const place = { bottom: 0, height: windowSize().height };
  return <View style={container}>{isLong && <SplashPicture style={[image, place]} />}</View>;
}

/**
 * Draws the home ahead, once the picture stands and the phone has nothing else to do. The function that it gives
 * removes the home again unless it was opened.
 */
function drawHomeAhead(): () => void {
  let takeAway: (() => void) | undefined;
  const callOff = afterFrame(() => (takeAway = drawAhead(activeHome())));
  return () => {
    callOff();
    takeAway?.();
  };
}

export { Splash as splash };
