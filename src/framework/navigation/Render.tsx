import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useEffect, useMemo } from 'react';

import { passOverGone } from '@/device/backButton';

import { useStateMachines } from '../machines/useStateMachines';
import { useEngine } from '../screens/EngineProvider';
import { useStyleguide } from '../styles/StyleguideProvider';
import { buildScreens } from './buildScreens';
import { createLinking } from './createLinking';
import { getNavigator } from './getNavigator';
import { hasLaunchLink } from './launchLink';
import { placeOfLink, placeOfPage } from './leadLinks';
import { actionForLink, isGone, navigation, onNavigationReady } from './linkTo';
import { useIsSignedIn } from './useIsSignedIn';

const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: '#FFFFFF' },
};

/** The page keeps the app's name as its title. */
const documentTitle = { enabled: false };

passOverGone(isGone);

/** Whether navigation has started in this run of the app: the address that launched it counts once. */
let hasStarted = false;

/** The navigation container with the navigators of the route tree. */
export function Render() {
  const { routes } = useEngine();
  const { icons, ui } = useStyleguide().sharedComponents;
  const isAuth = useIsSignedIn();
  useEffect(() => console.log('Authorized:', isAuth), [isAuth]);
  const { read } = useStateMachines();

  const linking = useMemo(
    () => ({
      ...createLinking(routes, placeOfLink, placeOfPage),
      getActionFromState: actionForLink(routes.initialRouteName),
    }),
    [routes],
  );
  const navigators = useMemo(() => {
    const { Navigator } = getNavigator(routes.rootType);
    return (
      <Navigator initialRouteName={routes.initialRouteName}>
        {buildScreens(routes, { isAuth, icons, ui })}
      </Navigator>
    );
  }, [routes, isAuth, icons, ui]);

  return (
    <NavigationContainer
      // Signing in or out starts again at the first route: only a new container forgets where it was.
      key={String(isAuth)}
      ref={navigation}
      linking={linking}
      initialState={
        hasStarted && !hasLaunchLink() ? { routes: [{ name: routes.initialRouteName }] } : undefined
      }
      onReady={() => {
        hasStarted = true;
        onNavigationReady(
          linking,
          () => (read('authentication')?.value === 'authorized') === isAuth,
        );
      }}
      documentTitle={documentTitle}
      theme={theme}
    >
      {navigators}
    </NavigationContainer>
  );
}
