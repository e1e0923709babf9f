import { stateMachines } from '@/framework/machines/stateMachines';
import { linkTo } from '@/framework/navigation/linkTo';

import { chosenAddress } from './chosenAddress';

/** Whether it is known where orders go. A customer who hasn't said so yet is led to their addresses. */
export function ensureAddress(): boolean {
  if (chosenAddress()) return true;
  stateMachines.send('geoManager', 'REGISTERED-ADDRESS');
  linkTo('/geo/address');
  return false;
}
