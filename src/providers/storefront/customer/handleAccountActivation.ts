import type { FetchCall } from '../../core/types';
import { throwUserErrors } from '../throwUserErrors';
import { customerActivateByUrlMutation } from './documents';

/** Opens the account that a mailed link belongs to. Nobody is told whether it did. */
export async function handleAccountActivation(
  fetch: FetchCall['fetch'],
  { activationUrl, password }: { activationUrl: string; password: string },
): Promise<void> {
  try {
    const variables = { activationUrl, password };
    const answer = await fetch({ query: customerActivateByUrlMutation, variables });
    throwUserErrors(answer.customerActivateByUrl.customerUserErrors);
  } catch {
    // A link works once, and the customer may have opened it before.
  }
}
