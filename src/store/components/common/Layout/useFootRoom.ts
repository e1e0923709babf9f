import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { use } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** The lengths that make room below, in points. */
type Lengths = Partial<Record<'padding' | 'paddingVertical' | 'paddingBottom' | 'height', number>>;

/** The style of a thing that reaches down to the foot of a screen, with room below for what the system draws there. */
export function useFootRoom(style?: StyleProp<ViewStyle>): StyleProp<ViewStyle> {
  const inset = useFootInset();
  if (inset === 0) return style;
  const { height, ...own } = (StyleSheet.flatten(style) ?? {}) as Lengths;
  const { padding = 0, paddingVertical = padding, paddingBottom = paddingVertical } = own;
  return [style, { paddingBottom: paddingBottom + inset, height: height && height + inset }];
}

/** How high the system's own buttons or line lie over the foot of a screen. Above the tabs they don't. */
export function useFootInset(): number {
  const { bottom } = useSafeAreaInsets();
  const isAboveTabs = use(BottomTabBarHeightContext) !== undefined;
  return isAboveTabs ? 0 : bottom;
}
