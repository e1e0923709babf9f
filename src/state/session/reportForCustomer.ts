import { stateMachines } from '@/framework/machines/stateMachines';
import { type ErrorReport, reportError } from '@/framework/telemetry/reportError';

/** Records a failure together with the customer whom it has met. */
export function reportForCustomer({ attributes, ...report }: ErrorReport): Promise<void> {
  const user = stateMachines.getData('authentication')?.context.user;
  return reportError({
    ...report,
    attributes: { ...attributes, email: user?.email, user_id: user?.id },
  });
}
