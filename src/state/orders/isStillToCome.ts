import { statusOption } from './filterOptions';
import { isOver, meansCancelled } from './statusLabels';

/**
 * Whether an order can still be followed, by the platform's word for it and the chain's number. The platform may call it
 * invoiced long before it comes, so that counts only where the chain says nothing.
 */
export function isStillToCome(status: string, statusId?: number): boolean {
  if (meansCancelled(status)) return false;
  const said = statusOption(statusId)?.option;
  return said ? !isOver(said) : status !== 'invoiced';
}
