import { type ErrorReport, reportError } from '@/framework/telemetry/reportError';

import { customerRecord } from './signedInUser';

/** Records a failure together with the customer whom it has met. */
export function reportForCustomer({ attributes, ...report }: ErrorReport): Promise<void> {
  const user = customerRecord();
  return reportError({
    ...report,
    attributes: { ...attributes, email: user?.email, user_id: user?.id },
  });
}
