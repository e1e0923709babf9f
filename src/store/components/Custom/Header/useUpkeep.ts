import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { onAppStateChange } from '@/device/appState';
import { useCommons } from '@/framework/commerce/useCommons';
import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import { navigation } from '@/framework/navigation/linkTo';
import { useHasBeenSeen } from '@/framework/screens/FirstSight';
import { logMarketingEvent } from '@/framework/telemetry/logMarketingEvent';
import { useCartStore } from '@/state/cart/useCartStore';
import { registerContact } from '@/state/customer/registerContact';
import { signedInUser } from '@/state/session/signedInUser';
import { useCustomerInfoHook } from '@/state/customer/useCustomerInfoHook';
import { activeHome, expressHome } from '@/state/store/activeSalesChannel';
import { isExpressSelling, isInCoverage } from '@/state/store/admitToExpress';
import { useTokenCheck } from '@/state/token/useTokenCheck';

/** Where the homes lie, by their routes. The screen of a placed order has the header too, and is none. */
const homes: Record<string, string> = { home: '/home', home_vrumo: expressHome };

/** How long the upkeep waits: by then the customer has before them what they came for, also on a slow phone. */
const productsFirst = 1000;

/**
 * What the home sees to. None of it keeps the customer waiting, or tells them that it has failed: the next visit tries
 * again. Nobody is asked for what is known already, so the list runs whenever something of it may have changed.
 *
 * The blocks of both homes import the hooks that its steps run, and that of the placed order those for customers. A
 * step without its hook does nothing, and nobody hears of it.
 */
export function useUpkeep(): { isLoadingAddress: boolean } {
  const { Navigation, StateMachine } = useCommons();
  const customer = useCustomerInfoHook();
  const { handlerModalRating } = customer;
  const user = signedInUser(StateMachine);
  /** This home, and the one of the store that the customer is in. */
  const home = homes[Navigation.route()?.name ?? ''];
  const wanted = activeHome(StateMachine);
  const orderFormId = useCartStore((cart) => cart.orderFormId);
  const isSelling = useCmsConfigStore(isExpressSelling);
  const isOutside = wanted === expressHome && !isInCoverage(StateMachine);
  const isFocused = useIsFocused();
  const hasBeenSeen = useHasBeenSeen();

  useTokenCheck();

  const seeToAll = useEffectEvent(async () => {
    if (user) {
      registerContact();
      customer.renewProfile();
      customer.getAmbrelClient();
      customer.checkEmployee();
    }

    if (!home) return;
    await customer.handleFocus();
    if (home !== activeHome()) {
      // A customer who has changed stores to open something there is on the way to it already.
      const isShown = homes[navigation.getCurrentRoute()?.name ?? ''] === home;
      if (isShown) Navigation.linkTo(activeHome(), { replace: true });
      return;
    }
    await customer.customerAddress();
    await customer.validateVrumoAvailability();
  });

  useEffect(() => {
    if (!isFocused) return undefined;
    let timer: ReturnType<typeof setTimeout>;
    const start = (pause: number) => {
      clearTimeout(timer);
      timer = setTimeout(
        () => seeToAll().catch((error) => console.warn('Error en el focus effect:', error)),
        pause,
      );
    };
    start(home && home !== wanted ? 0 : productsFirst);
    // Overnight the express store closes under a home that was left open.
    const end = onAppStateChange((state) => state === 'active' && start(0));
    return () => {
      clearTimeout(timer);
      end();
    };
  }, [isFocused, isSelling, isOutside, home, wanted, orderFormId, user?.id, user?.document]);

  useEffect(() => {
    if (isFocused) logMarketingEvent('af_tab_home_click_v3', {}, clickNotes);
  }, [isFocused]);

  useEffect(() => {
    if (hasBeenSeen) handlerModalRating();
  }, [hasBeenSeen, handlerModalRating]);

  return { isLoadingAddress: customer.isLoading };
}

const clickNotes = {
  sent: 'Evento de CLICK HOME registrado:',
  failed: 'Error registrando evento de CLICK HOME:',
};
