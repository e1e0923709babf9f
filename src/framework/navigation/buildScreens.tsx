import type { ParamListBase, RouteProp } from '@react-navigation/native';
import { memo, useCallback, type ComponentType, type ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { JsonRecord, RouteEntry, SharedComponents } from '../documents';
import { ExtensionComponent, type ExtensionComponentProps } from '../screens/ExtensionComponent';
import { getConfig } from './getConfig';
import { getNavigator } from './getNavigator';
import { NavigatorType } from './NavigatorType';

type Surroundings = Pick<SharedComponents, 'icons' | 'ui'> & { isAuth: boolean };

const { Screen } = getNavigator(NavigatorType.stack);

const cancelPress = { tabPress: (event: { preventDefault(): void }) => event.preventDefault() };

/** The screens of a navigator. Each run makes new components, so that every screen is mounted anew. */
export function buildScreens(
  { screens = {} }: Pick<RouteEntry, 'screens'>,
  surroundings: Surroundings,
): ReactElement[] {
  return Object.entries(screens).flatMap(([name, entry], position) =>
    surroundings.isAuth && entry.unMountIfIsAuthenticated
      ? []
      : [
          <Screen
            key={`${name}-${position}`}
            name={name}
            options={{ ...entry.options }}
            listeners={entry.options?.preventDefault ? cancelPress : undefined}
            component={
              entry.type === NavigatorType.component
                ? blockScreen(entry)
                : nestedNavigator(entry, surroundings)
            }
          />,
        ],
  );
}

function blockScreen(entry: RouteEntry): ComponentType<any> {
  return function BlockScreen(props: Omit<ExtensionComponentProps, 'screenProps'>) {
    return <ExtensionComponent {...props} screenProps={entry} />;
  };
}

function nestedNavigator(entry: RouteEntry, surroundings: Surroundings): ComponentType<any> {
  const { Navigator } = getNavigator(entry.type);
  const screens = buildScreens(entry, surroundings);
  const options = Object.fromEntries(
    Object.keys(entry.screens ?? {}).map((name) => [
      name,
      // The screens of a tab that was left stay as they are, but don't draw.
      { freezeOnBlur: true, ...getConfig(entry, { name }, surroundings.icons, surroundings.ui) },
    ]),
  );

  return memo(
    function ChildrenStack() {
      const { bottom } = useSafeAreaInsets();
      const screenOptions = useCallback(
        ({ route }: { route: RouteProp<ParamListBase> }) =>
          withRoomBelow(options[route.name]!, bottom),
        [bottom],
      );
      return (
        <Navigator initialRouteName={entry.initialRouteName} screenOptions={screenOptions}>
          {screens}
        </Navigator>
      );
    },
    // What it draws doesn't depend on its own route.
    () => true,
  );
}

/** The given height of a tab bar is that of its tabs; the phone's own bar or line lies below them. */
function withRoomBelow(options: JsonRecord, inset: number): JsonRecord {
  const { height } = StyleSheet.flatten(options.tabBarStyle as { height?: number }) ?? {};
  return height === undefined
    ? options
    : { ...options, tabBarStyle: [options.tabBarStyle, { height: height + inset }] };
}
