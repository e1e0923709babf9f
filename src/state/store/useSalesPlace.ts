import { useCommons } from '@/framework/commerce/useCommons';

import { useIsExpress } from './useIsExpress';
import { useShopChanges } from './useShopChanges';

/** A text that is another one for each store, address and change of shops, as these can have other goods. */
export function useSalesPlace(): string {
  const isExpress = useIsExpress();
  const { reload, ...address } =
    useCommons().StateMachine.getData('geoManager')?.context.addAddressForm ?? {};
  return JSON.stringify([isExpress, address, useShopChanges()]);
}
