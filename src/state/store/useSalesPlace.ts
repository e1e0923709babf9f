import { useCommons } from '@/framework/commerce/useCommons';

import { useIsExpress } from './useIsExpress';

/** A text that is another one for each store and address, as these can have other goods. */
export function useSalesPlace(): string {
  const isExpress = useIsExpress();
  const { reload, ...address } =
    useCommons().StateMachine.getData('geoManager')?.context.addAddressForm ?? {};
  return JSON.stringify([isExpress, address]);
}
