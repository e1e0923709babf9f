import type { StateMachineAccess } from '@/framework/machines/stateMachineAccess';
import { isExpressActive } from '@/state/store/activeSalesChannel';
import { isInCoverage } from '@/state/store/admitToExpress';

/** Who a shelf is filled for, where their orders go and in which store they are now. */
export function readShopper(machines: StateMachineAccess) {
  const express = machines.getData('settingsStore')?.context.settings?.[1];
  return {
    user: machines.getData('authentication')?.context.user,
    address: machines.getData('geoManager')?.context.addAddressForm,
    isExpress: isExpressActive(machines),
    /** The sales channel of the express store where it delivers to that address. */
    expressChannel: isInCoverage(machines) ? express?.sc : undefined,
  };
}

export type Shopper = ReturnType<typeof readShopper>;
