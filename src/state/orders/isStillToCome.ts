import { statusOption } from './filterOptions';
import { isOver, meansCancelled } from './statusLabels';

/**
 * Whether an order hasn't been delivered or cancelled yet. The platform may call it invoiced long before it is
 * delivered, so that counts only when the chain's number is missing.
 */
export function isStillToCome(status: string, statusId?: number): boolean {
  if (meansCancelled(status)) return false;
  const said = statusOption(statusId)?.option;
  return said ? !isOver(said) : status !== 'invoiced';
}
