import type { StateMachineAccess } from '@/framework/machines/stateMachineAccess';
import type { ToastOptions } from '@/framework/toasts/types';

import { GeoManagerMachineConfig } from '../machines/geoManager/GeoManagerMachineConfig';
import { parseJwt } from '../session/parseJwt';
import { validateSC } from '../session/validateSC';

/**
 * Shows for some seconds what the sellers of the customer's region offer, and tells the address machine.
 * `token` is a segment newer than the cookie's. Rejects when there is no readable segment.
 */
export async function onLoad(
  setBanner: (banner: { show: boolean; value: string }) => void,
  showToast: (options: ToastOptions) => void,
  machines: Pick<StateMachineAccess, 'send'>,
  setFlag: (isShown: boolean) => void,
  token?: string,
): Promise<void> {
  const { regionId } = token ? parseJwt(token) : await validateSC();
  // Such as "SW#seller1sfs;seller2sfs"; a customer without an address has no region.
  const name = atob(regionId ?? '');
  const onlyAppliances = name.split(';').every((seller) => seller.trim().endsWith('sfs'));
  const value = onlyAppliances ? 'ElectroHogar' : 'Todos';

  setBanner({ show: true, value });
  showToast({
    type: 'hiden',
    visibilityTime: onlyAppliances ? 10_000 : 5000,
    onHide() {
      setBanner({ show: false, value: '' });
      setFlag(false);
    },
  });
  machines.send(GeoManagerMachineConfig.machineName, 'WHITELABEL', { whitelabel: { name, value } });
}
