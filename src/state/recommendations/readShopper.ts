import type { StateMachineAccess } from '@/framework/machines/stateMachineAccess';
import { expressStore, isExpressActive } from '@/state/store/activeSalesChannel';
import { isInCoverage } from '@/state/store/admitToExpress';

/** Who a shelf is filled for, where their orders go and in which store they are now. */
export function readShopper(machines: StateMachineAccess) {
  return {
    user: machines.getData('authentication')?.context.user,
    address: machines.getData('geoManager')?.context.addAddressForm,
    isExpress: isExpressActive(machines),
    /** The sales channel of the express store where it delivers to that address. */
    expressChannel: isInCoverage(machines) ? expressStore(machines)?.sc : undefined,
  };
}

export type Shopper = ReturnType<typeof readShopper>;
