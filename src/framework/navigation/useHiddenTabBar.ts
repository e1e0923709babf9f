import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

/** The options of a tab that its bar reads beside those that the library knows. */
export interface BarOptions {
  hidesTabBar?: boolean;
}

/** Hides the bar below the screen, as long as that is wanted and the component is there. */
export function useHiddenTabBar(isHidden: boolean): void {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    if (!isHidden) return undefined;
    const hide = (hidesTabBar: boolean) =>
      navigation.setOptions({ hidesTabBar } satisfies BarOptions as object);
    hide(true);
    return () => hide(false);
  }, [isHidden, navigation]);
}
