import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { use } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** How much of a screen's foot lies under the system's own buttons or line. Above the tabs nothing does. */
export function useFootInset(): number {
  const { bottom } = useSafeAreaInsets();
  const isAboveTabs = use(BottomTabBarHeightContext) !== undefined;
  return isAboveTabs ? 0 : bottom;
}
