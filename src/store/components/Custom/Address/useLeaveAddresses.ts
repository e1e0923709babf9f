import { useNavigation } from '@react-navigation/native';

import { useCommons } from '@/framework/commerce/useCommons';
import { activeSalesChannel, expressChannel } from '@/state/store/activeSalesChannel';
import { GeoManagerMachineConfig } from '@/state/store/GeoManagerMachineConfig';

/** Leads from the address screen to where an address was needed: in the express store to its home. */
export function useLeaveAddresses() {
  const navigation = useNavigation();
  const { Navigation, StateMachine } = useCommons();

  function goOn() {
    if (activeSalesChannel(StateMachine) === expressChannel) {
      Navigation.linkTo('/vrumo/home_vrumo', { replace: true });
    } else if (navigation.canGoBack()) navigation.goBack();
    else Navigation.linkTo('/home');
  }

  return function leave() {
    // A push message may have led the customer elsewhere already.
    if (navigation.isFocused()) goOn();
    StateMachine.send(GeoManagerMachineConfig.machineName, 'REGISTERED-ADDRESS');
  };
}
