import { stateMachines } from '@/framework/machines/stateMachines';
import { linkTo } from '@/framework/navigation/linkTo';

import { chosenAddress } from './chosenAddress';

/** Whether the customer has chosen a delivery address. If not, opens the screen of their addresses. */
export function ensureAddress(): boolean {
  if (chosenAddress()) return true;
  stateMachines.send('geoManager', 'REGISTERED-ADDRESS');
  linkTo('/geo/address');
  return false;
}
