import { stateMachines } from '@/framework/machines/stateMachines';
import { linkTo } from '@/framework/navigation/linkTo';

/** Leads a customer whose orders go nowhere yet to their addresses. */
export function askForAddress(): void {
  stateMachines.send('geoManager', 'REGISTERED-ADDRESS');
  linkTo('/geo/address');
}
