import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useLayoutEffect } from 'react';

import { onBackPress } from '@/device/backButton';
import { useCommons } from '@/framework/commerce/useCommons';
import { activeHome } from '@/state/store/activeSalesChannel';

import type { HeaderProps } from './HeaderProps';

/** What the way back means on the screen that the header stands on. */
export function useBack({ iconLeftLogicGoBack, logicBack }: HeaderProps) {
  const navigation = useNavigation();
  const { Navigation, StateMachine } = useCommons();

  const goHome = () => Navigation.linkTo(activeHome(StateMachine));
  // The customer has changed stores to open a product: the screens behind it belong to the other store.
  const hasChangedStore = Navigation.route()?.params?.from === 'norvanta';
  const leaveOtherStore = useCallback(
    () => Navigation.linkTo(activeHome(StateMachine), { replace: true }),
    [Navigation, StateMachine],
  );
  // An iPhone's swipe would lead to those screens, and can't be made to lead elsewhere.
  useLayoutEffect(() => {
    if (hasChangedStore) navigation.setOptions({ gestureEnabled: false });
  }, [hasChangedStore, navigation]);
  useFocusEffect(
    useCallback(
      () => (hasChangedStore ? onBackPress(leaveOtherStore) : undefined),
      [hasChangedStore, leaveOtherStore],
    ),
  );

  return function handleBack() {
    const { name } = Navigation.route() ?? {};
    // `selectedView` stays set after the address screen is left, and counts only there.
    const isAddingAddress = () =>
      name === 'address' &&
      StateMachine.getData('geoManager')?.context.selectedView === 'register-address';

    if (iconLeftLogicGoBack && logicBack) logicBack();
    else if (hasChangedStore) leaveOtherStore();
    else if (name === 'order-placed') goHome();
    else if (iconLeftLogicGoBack && isAddingAddress()) {
      StateMachine.send('geoManager', 'REGISTERED-ADDRESS');
    } else if (navigation.canGoBack()) navigation.goBack();
    // Whoever came by a link has nothing behind them.
    else goHome();
  };
}
