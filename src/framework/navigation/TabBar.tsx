/*
 * Draws the bar of a tab navigator from the navigator's state and the options of its screens. The
 * open tab's options decide whether there is a bar and how it looks, while each tab's own options
 * shape its icon and label. A press goes from `Tab` to `press`, which first lets listeners cancel
 * it and then asks this navigator to move. The bar reads the safe area itself, so its props can
 * stay equal between draws and `memo` can skip them.
 */
import type { BottomTabBarProps, BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { CommonActions, NavigationProvider } from '@react-navigation/native';
import { memo } from 'react';
import { Pressable, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { BarOptions } from './useHiddenTabBar';

type TabBarProps = Pick<BottomTabBarProps, 'state' | 'descriptors' | 'navigation'>;

/** The bar of a tab navigator. The library's own draws each icon twice, so that it can fade. */
export const TabBar = memo(function TabBar({ state, descriptors, navigation }: TabBarProps) {
  const { bottom } = useSafeAreaInsets();
  const open = state.routes[state.index]!;
  const options: BottomTabNavigationOptions & BarOptions = descriptors[open.key]!.options;
  if (options.hidesTabBar) return null;

  // The height is taken out of the style so that the inset can be added: 60 with an inset of 34
  // gives 94, of which 34 is padding. Without a height the content sets it.
  const { height, ...look } = (options.tabBarStyle ?? {}) as { height?: number } & ViewStyle;
  // The given height is that of the tabs; the phone's own bar or line lies below them.
  const room = { height: height && height + bottom, paddingBottom: bottom };

  const press = ({ key, name, params }: typeof open) => {
    // Sent for the open tab as well, so its listeners hear the press although nothing is opened.
    const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (key === open.key || event.defaultPrevented) return;
    // The target keeps the action in this navigator; a screen of the same name elsewhere can't
    // take it.
    navigation.dispatch({ ...CommonActions.navigate(name, params), target: state.key });
  };

  return (
    // A tab that draws itself sees which one is open.
    <NavigationProvider route={open} navigation={descriptors[open.key]!.navigation}>
      <View role="tablist" style={[styles.bar, look, room]}>
        {state.routes.map((route) => (
          <Tab
            key={route.key}
            name={route.name}
            focused={route === open}
            options={descriptors[route.key]!.options}
            press={() => press(route)}
          />
        ))}
      </View>
    </NavigationProvider>
  );
});

interface TabProps {
  name: string;
  focused: boolean;
  options: BottomTabNavigationOptions;
  press: () => void;
}

function Tab({ name, focused, options, press }: TabProps) {
  const { tabBarButton, tabBarIcon, tabBarLabel, title = name } = options;
  const style = [styles.tab, options.tabBarItemStyle];
  // Such a button gets no `onPress` from here and has to handle its own presses.
  if (tabBarButton) return <View style={style}>{tabBarButton({ children: null })}</View>;

  const tint = focused ? options.tabBarActiveTintColor : options.tabBarInactiveTintColor;
  const color = tint ?? '#000';
  return (
    <Pressable
      role="tab"
      aria-selected={focused}
      aria-label={options.tabBarAccessibilityLabel}
      android_ripple={{ borderless: true }}
      style={style}
      onPress={press}
    >
      <View style={styles.icon}>{tabBarIcon?.({ focused, color, size: 25 })}</View>
      {typeof tabBarLabel === 'function' ? (
        tabBarLabel({ focused, color, position: 'below-icon', children: title })
      ) : (
        <Text style={[options.tabBarLabelStyle, { color }]}>{title}</Text>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  tab: { flex: 1, alignItems: 'center' },
  icon: { height: 28, marginTop: 5, justifyContent: 'center' },
});
