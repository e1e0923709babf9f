import { useNavigation } from '@react-navigation/native';

import { useCommons } from '@/framework/commerce/useCommons';
import { activeHome, expressHome } from '@/state/store/activeSalesChannel';

import type { HeaderProps } from './HeaderProps';

/** What the way back means on the screen that the header stands on. */
export function useBack({ iconLeftLogicGoBack, logicBack }: HeaderProps) {
  const navigation = useNavigation();
  const { Navigation, StateMachine } = useCommons();

  return function handleBack() {
    const { name, params } = Navigation.route() ?? {};
    // The view outlives the screen that chose it: elsewhere it means nothing.
    const isAddingAddress = () =>
      name === 'address' &&
      StateMachine.getData('geoManager')?.context.selectedView === 'register-address';

    if (iconLeftLogicGoBack && logicBack) logicBack();
    else if (name === 'order-placed') Navigation.linkTo(activeHome(StateMachine));
    // Whoever changed to the express store on a product's page.
    else if (params?.from === 'norvanta') Navigation.linkTo(expressHome);
    else if (iconLeftLogicGoBack && isAddingAddress()) {
      StateMachine.send('geoManager', 'REGISTERED-ADDRESS');
    } else if (navigation.canGoBack()) navigation.goBack();
    // Whoever came by a link has nothing behind them.
    else Navigation.linkTo(activeHome(StateMachine));
  };
}
