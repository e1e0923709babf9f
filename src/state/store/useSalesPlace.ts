import { useCommons } from '@/framework/commerce/useCommons';

import { useIsExpress } from './useIsExpress';

/** Tells one place where the customer buys from another: the other store has other goods, and so may another address. */
export function useSalesPlace(): string {
  const isExpress = useIsExpress();
  const { reload, ...address } =
    useCommons().StateMachine.getData('geoManager')?.context.addAddressForm ?? {};
  return JSON.stringify([isExpress, address]);
}
