import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

import { onBackPress } from '@/device/backButton';
import { useCommons } from '@/framework/commerce/useCommons';
import { activeHome } from '@/state/store/activeSalesChannel';

import type { HeaderProps } from './HeaderProps';

/** What the way back means on the screen that the header stands on. */
export function useBack({ iconLeftLogicGoBack, logicBack }: HeaderProps) {
  const navigation = useNavigation();
  const { Navigation, StateMachine } = useCommons();

  const goHome = useCallback(
    () => Navigation.linkTo(activeHome(StateMachine)),
    [Navigation, StateMachine],
  );
  // Whoever changed stores for a product has screens of the other one behind them.
  const hasChangedStore = Navigation.route()?.params?.from === 'norvanta';
  useFocusEffect(
    useCallback(
      () => (hasChangedStore ? onBackPress(goHome) : undefined),
      [hasChangedStore, goHome],
    ),
  );

  return function handleBack() {
    const { name } = Navigation.route() ?? {};
    // The view outlives the screen that chose it: elsewhere it means nothing.
    const isAddingAddress = () =>
      name === 'address' &&
      StateMachine.getData('geoManager')?.context.selectedView === 'register-address';

    if (iconLeftLogicGoBack && logicBack) logicBack();
    else if (name === 'order-placed' || hasChangedStore) goHome();
    else if (iconLeftLogicGoBack && isAddingAddress()) {
      StateMachine.send('geoManager', 'REGISTERED-ADDRESS');
    } else if (navigation.canGoBack()) navigation.goBack();
    // Whoever came by a link has nothing behind them.
    else goHome();
  };
}
