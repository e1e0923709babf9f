import type { StateMachineAccess } from '@/framework/commerce/types';
import type { AuthenticationContext } from '@/state/machines/authentication/definition';
import type { GeoManagerContext } from '@/state/machines/geoManager/definition';
import type { SettingsStoreContext } from '@/state/store/types';
import { validateActive } from '@/state/store/validateActive';

/** Who a shelf is filled for, where their orders go and in which store they are now. */
export function readShopper({ getData }: StateMachineAccess) {
  const user: AuthenticationContext['user'] | undefined = getData('authentication')?.context.user;
  const geoManager: GeoManagerContext | undefined = getData('geoManager')?.context;
  const stores: SettingsStoreContext | undefined = getData('settingsStore')?.context;
  return {
    user,
    address: geoManager?.addAddressForm,
    isExpress: !!validateActive(stores?.settings),
    /** The sales channel of the express store where it delivers to that address. */
    expressChannel: stores?.availableVrumo ? stores.settings[1]?.sc : undefined,
  };
}

export type Shopper = ReturnType<typeof readShopper>;
