import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { NavigationState, ParamListBase, RouteProp } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType, ReactNode } from 'react';
import { enableFreeze, enableScreens, screensEnabled } from 'react-native-screens';

import type { JsonRecord } from '../documents';
import { NavigatorType } from './NavigatorType';

// A browser has them off by default, and would keep the screens of left tabs in the page's layout.
if (!screensEnabled()) enableScreens();
// On a phone, what lies below the uppermost two screens stays as it is and draws nothing until it comes up again.
enableFreeze();

export interface Navigator {
  Navigator: ComponentType<{
    initialRouteName?: string;
    screenOptions?: (screen: { route: RouteProp<ParamListBase> }) => JsonRecord;
    layout?: (navigator: { state: NavigationState; children: ReactNode }) => ReactNode;
    tabBar?: (bar: BottomTabBarProps) => ReactNode;
    children: ReactNode;
  }>;
  Screen: ComponentType<{
    name: string;
    options?: JsonRecord;
    /** What tells two screens of one name apart. */
    getId?: (route: { params?: object }) => string;
    listeners?: { tabPress(event: { preventDefault(): void }): void };
    component: ComponentType<any>;
  }>;
}

/** A navigator of the kind; whatever isn't tabs is a stack. */
export const getNavigator = (type: string) =>
  (type === NavigatorType.tab
    ? createBottomTabNavigator()
    : createNativeStackNavigator()) as unknown as Navigator;
