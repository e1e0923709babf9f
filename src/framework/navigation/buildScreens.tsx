import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import type { NavigationState } from '@react-navigation/native';
import {
  createContext,
  memo,
  use,
  type ComponentType,
  type ReactElement,
  type ReactNode,
} from 'react';

import type { RouteEntry, RouteTree, SharedComponents } from '../documents';
import { ExtensionComponent, type ExtensionComponentProps } from '../screens/ExtensionComponent';
import { FirstSight } from '../screens/FirstSight';
import { getConfig } from './getConfig';
import { getNavigator } from './getNavigator';
import { NavigatorType } from './NavigatorType';
import { TabBar } from './TabBar';

type Surroundings = Pick<SharedComponents, 'icons' | 'ui'> & { isAuth: boolean };

const { Screen } = getNavigator(NavigatorType.stack);

const cancelPress = { tabPress: (event: { preventDefault(): void }) => event.preventDefault() };

/** The screens of a navigator. Each run makes new components, so that every screen is mounted anew. */
export function buildScreens(
  navigator: RouteTree | RouteEntry,
  surroundings: Surroundings,
): ReactElement[] {
  const { screens = {} } = navigator;
  const { isAuth, icons, ui } = surroundings;
  const type = 'rootType' in navigator ? navigator.rootType : navigator.type;
  return Object.entries(screens).flatMap(([name, entry], position) => {
    if (isAuth && entry.unMountIfIsAuthenticated) return [];
    const isScreen = entry.type === NavigatorType.component;
    const options = isScreen ? getConfig(entry, { name }, icons, ui) : { ...entry.options };
    // A tab that is unmounted when it is left is mounted only once it is opened.
    if (options.unmountOnBlur) options.lazy = true;
    return (
      <Screen
        key={`${name}-${position}`}
        name={name}
        options={options}
        getId={type === NavigatorType.stack && entry.path?.includes(':') ? placeOf : undefined}
        listeners={entry.options?.preventDefault ? cancelPress : undefined}
        component={isScreen ? blockScreen(entry) : nestedNavigator(entry, surroundings)}
      />
    );
  });
}

/**
 * What a screen shows, in whatever order. A list that is opened from another one stands on it, and the way back
 * leads to the first; a link to what is open already reaches the open screen.
 */
const placeOf = ({ params = {} }: { params?: object }): string =>
  JSON.stringify(
    Object.entries(params)
      .filter(([name, value]) => name !== 'orderBy' && value && typeof value !== 'object')
      .sort(),
  );

/** Key of the open one of the tabs around a screen. A screen that covers the tabs doesn't change it. */
const OpenTab = createContext<string | undefined>(undefined);

const offerOpenTab = ({ state, children }: { state: NavigationState; children: ReactNode }) => (
  <OpenTab value={state.type === 'tab' ? state.routes[state.index]?.key : undefined}>
    {children}
  </OpenTab>
);

function blockScreen(entry: RouteEntry): ComponentType<any> {
  return function BlockScreen(props: Omit<ExtensionComponentProps, 'screenProps'>) {
    const openTab = entry.options?.unmountOnBlur ? use(OpenTab) : undefined;
    if (openTab && openTab !== props.route.key) return null;
    return (
      <FirstSight>
        <ExtensionComponent {...props} screenProps={entry} />
      </FirstSight>
    );
  };
}

/** Without the insets, which are new at each draw. */
const drawTabBar = ({ insets, ...bar }: BottomTabBarProps) => <TabBar {...bar} />;

function nestedNavigator(entry: RouteEntry, surroundings: Surroundings): ComponentType<any> {
  const { Navigator } = getNavigator(entry.type);
  const screens = buildScreens(entry, surroundings);
  const options = Object.fromEntries(
    Object.entries(entry.screens ?? {}).map(([name, { options }]) => [
      name,
      {
        // The screen of a tab that was left stays as it is, but doesn't draw; a frozen one couldn't end.
        freezeOnBlur: !options?.unmountOnBlur,
        ...getConfig(entry, { name }, surroundings.icons, surroundings.ui),
      },
    ]),
  );

  return memo(
    function ChildrenStack() {
      return (
        <Navigator
          initialRouteName={entry.initialRouteName}
          screenOptions={({ route }) => options[route.name]!}
          layout={offerOpenTab}
          tabBar={drawTabBar}
        >
          {screens}
        </Navigator>
      );
    },
    // What it draws doesn't depend on its own route.
    () => true,
  );
}
